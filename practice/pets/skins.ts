// Other looks for beasts: each strengthens the whole team for as long as the player has it.
import { AttrId } from '../../src/data/attributes';
import type { AttrInfo } from '../../src/net/records';
import { beastNames, soulOf } from '../items/beasts';
import type { Goods } from '../kit';

const { ATK_RATE, HP_RATE, DEF_RATE, SPEED_RATE } = AttrId;

interface Skin {
  id: number;
  body: number;
  name: string;
  attrs: readonly AttrInfo[];
}

const FIRST = 101;
export const skins: readonly Skin[] = [
  [90007, ATK_RATE, HP_RATE],
  [90008, SPEED_RATE, HP_RATE],
  [90009, ATK_RATE, DEF_RATE],
  [90012, DEF_RATE, HP_RATE],
].map(([body, ...keys], i) => ({
  id: FIRST + i,
  body,
  name: beastNames[body],
  attrs: keys.map((key, n) => ({ key, value: 500 - 200 * n })),
}));
export const skinAt = (id: number) => skins.find((skin) => skin.id === id);

const PLUMES = 20;
export const priceOfSkin = ({ body }: Skin): Goods => ({ [soulOf(body)]: PLUMES });
