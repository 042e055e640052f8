// What attributes add to the power that players read, of heroes as of all that they wear.
import { AttrId } from '../../src/data/attributes';
import type { AttrInfo } from '../../src/net/records';
import type { Given } from '../frame/wire';

/** Of a chance, for each hundredth of a percent. */
const CHANCE = 0.2;
const points: Readonly<Partial<Record<number, number>>> = {
  [AttrId.HP]: 1 / 18,
  [AttrId.ATK]: 0.5,
  [AttrId.DEF]: 1,
  [AttrId.SPEED]: 2,
  [AttrId.DEF_SHOW]: 1,
  [AttrId.WS_ATK]: 0.25,
};
export const pointsOf = (attrs: readonly Given<AttrInfo>[] = []) =>
  Math.round(attrs.reduce((sum, { key = 0, value = 0 }) => sum + value * (points[key] ?? CHANCE), 0));
