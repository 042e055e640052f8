// What souls bring to the places where heroes wear their equipment, and what they cost.
import { AttrId } from '../../src/data/attributes';
import { ItemConst } from '../../src/data/ItemConst';
import type { AttrInfo } from '../../src/net/records';
import { effectOf, knack, knackInfo } from '../fight/effects';
import type { Need } from '../heroes/stars';
import { SOUL_STONE } from '../items/growth';
import type { Goods } from '../kit';

const { ATK, HP, DEF, SPEED, BAOJI, GEDANG } = AttrId;

export const PLACES = [1, 2, 3, 4] as const;
export const HIGHEST = 10;
/** The skill gets better on every third level. */
const RISES = 3;

const skills = [
  knack('噬魂', 'strike heal', 1),
  knack('护魂', 'weakened shield', 5),
  knack('追魂', 'toSlower damage', 4),
  knack('镇魂', 'always free', 5),
];
const FIRST_ICON = 9501;
export const icons = skills.map((_, i) => FIRST_ICON + i);

const pairs = [
  [ATK, BAOJI],
  [HP, GEDANG],
  [SPEED, HP],
  [DEF, ATK],
];
const worth: Record<number, number> = { [ATK]: 320, [HP]: 3600, [DEF]: 140, [SPEED]: 12, [BAOJI]: 120, [GEDANG]: 110 };

export const valuesAt = (place: number, level: number): AttrInfo[] =>
  pairs[place - 1].map((key) => ({ key, value: worth[key] * level }));

/** For heroes of the job that the piece is made for, in percent. */
export const bonusAt = (level: number) => 8 * level;

const skillLevel = (level: number) => 1 + Math.floor(level / RISES);
export const skillAt = (place: number, level: number) =>
  knackInfo(FIRST_ICON + place - 1, skills[place - 1], skillLevel(level));
export const effectAt = (place: number, level: number) => effectOf(skills[place - 1], skillLevel(level));
/** The level on which it gets better next. */
export const nextRise = (level: number) => Math.min(HIGHEST, (Math.floor(level / RISES) + 1) * RISES);

export const priceOf = (place: number, level: number): Goods => ({
  [SOUL_STONE]: 6 + 4 * level + 2 * place,
  [ItemConst.ITEM_YINGHUN]: 800 * (level + 1),
});
/** Some levels take another hero instead: one like the hero himself. */
export const needAt = (id: number, camp: number, level: number): Need | undefined =>
  level % RISES === 2 ? { type: 1, id, camp, star: 5, cnt: 1 } : undefined;
