// What curios give by their stars: the first half of them are ordinary ones, the second half awakens them.
import { AttrId } from '../../src/data/attributes';
import type { AttrInfo } from '../../src/net/records';
import { CURIO_DEW, CURIO_SAND, type Curio } from '../items/hall';
import { filled } from '../items/template';
import type { Goods } from '../kit';

export const maxStarOf = ({ rare }: Curio) => (rare >= 5 ? 10 : 2 * rare);
export const isAwakening = (curio: Curio, star: number) => star >= maxStarOf(curio) / 2;

/** How often each star counts: great curios give more. */
const gains = (value: number, { rare }: Curio, stars: number) => Math.round((value * rare * stars) / 3);

/** Of every star, and of those that awaken it. */
const usual = [
  [AttrId.ATK, 40],
  [AttrId.HP, 320],
] as const;
const awakened = [
  [AttrId.DEF, 20],
  [AttrId.SPEED, 1],
] as const;

const valuesOf = (kinds: readonly (readonly [number, number])[], curio: Curio, stars: number): AttrInfo[] =>
  stars > 0 ? kinds.map(([key, value]) => ({ key, value: gains(value, curio, stars) })) : [];

export const bonusAt = (curio: Curio, star: number) => [
  ...valuesOf(usual, curio, star),
  ...valuesOf(awakened, curio, star - maxStarOf(curio) / 2),
];
/** What the first awakening will add. */
export const bonusToCome = (curio: Curio, star: number) =>
  star > maxStarOf(curio) / 2 ? [] : valuesOf(awakened, curio, 1);

/** Hundredths of a percent for each star; of room, places. */
const chance = 100;
const places = 2;
export const perksAt = ({ perk }: Curio, star: number): AttrInfo[] =>
  perk ? [{ key: perk, value: star * (perk === AttrId.QIWU_SPECIAL_ATTR_34 ? places : chance) }] : [];

/** What it teaches the hero whose it is. */
const skills = [
  { needStar: 1, key: AttrId.BAOJI, value: 300, desc: '暴击提高{1}%。' },
  { needStar: 3, key: AttrId.GEDANG, value: 300, desc: '格挡提高{1}%。' },
  { needStar: 6, key: AttrId.BAOJI, value: 500, desc: '觉醒：暴击再提高{1}%。' },
  { needStar: 9, key: AttrId.GEDANG, value: 600, desc: '觉醒：格挡再提高{1}%。' },
] as const;
export const skillsAt = (star: number): AttrInfo[] => skills.filter(({ needStar }) => star >= needStar);
export const skillLinesAt = (star: number) =>
  skills.map(({ needStar, desc, value }) => ({
    needStar,
    skillDesc: filled(desc, value / 100),
    isActive: Number(star >= needStar),
  }));

/** Copies of the curio itself, and what else the next star takes. */
export const copiesFor = (star: number) => (star % 2 ? 1 : 0);
export const materialsFor = (curio: Curio, star: number): Goods => ({
  ...(isAwakening(curio, star) && { [CURIO_DEW]: 4 + 2 * star }),
  [CURIO_SAND]: curio.rare * (2 + star),
});
