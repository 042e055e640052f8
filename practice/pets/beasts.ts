// The immortal beasts: who they are, how they grow, and what that costs.
import { AttrId } from '../../src/data/attributes';
import { ItemConst } from '../../src/data/ItemConst';
import type { AttrInfo } from '../../src/net/records';
import { type Effects, effectOf, joined, type Knack, knack, knackInfo, skillInfo } from '../fight/effects';
import { beastSkill } from '../fight/skills';
import { skillInWords } from '../fight/words';
import { together } from '../heroes/settled';
import { beastNames, soulOf } from '../items/beasts';
import type { Goods } from '../kit';

const { ATK, HP, DEF_SHOW, SPEED, ATK_RATE, DEF_RATE, HP_RATE, SPEED_RATE } = AttrId;
const { ITEM_GOLD, ITEM_SHOULINGDAN } = ItemConst;

/** One that is awake. */
export interface Grown {
  lv: number;
  star: number;
  /** How often it has devoured something. */
  meals: number;
}

interface Beast {
  body: number;
  skill: string;
  /** Two shares of the team's attributes that rise with its stars. */
  gifts: [number, number];
}

/** By their ids, from 1 on. */
const beasts: readonly Beast[] = [
  { body: 90000, skill: '青焰燎原', gifts: [ATK_RATE, SPEED_RATE] },
  { body: 90001, skill: '狐火迷心', gifts: [ATK_RATE, HP_RATE] },
  { body: 90002, skill: '苍龙行雨', gifts: [HP_RATE, DEF_RATE] },
  { body: 90003, skill: '狮吼震天', gifts: [DEF_RATE, ATK_RATE] },
  { body: 90004, skill: '鹤唳九霄', gifts: [SPEED_RATE, HP_RATE] },
  { body: 90005, skill: '祥瑞天罚', gifts: [HP_RATE, ATK_RATE] },
  { body: 90006, skill: '白虎裂空', gifts: [ATK_RATE, DEF_RATE] },
];
export const BEASTS = beasts.map((_, i) => i + 1);
export const beastAt = (id: number): Beast | undefined => beasts[id - 1];
export const nameOf = ({ body }: { body: number }) => beastNames[body];

/** Their passive skills, which work for all who fight beside them, and the stars that unlock them. */
const passives: readonly (Knack & { star: number })[] = [
  { ...knack('灵气护体', 'always armour', 5), star: 2 },
  { ...knack('灵犀相通', 'turn energy', 4), star: 4 },
  { ...knack('万灵之怒', 'great damage', 10), star: 7 },
  { ...knack('不灭真灵', 'fall rise', 10), star: 10 },
];
export const PASSIVE_STARS = passives.map(({ star }) => star);
export const effectsAt = ({ star }: Grown): Effects =>
  joined(...passives.map((one) => (star >= one.star ? effectOf(one) : {})));

const SKILL_LEVELS = 10;
/** How far a beast's own skill has risen. */
export const roarAt = (lv: number) => 1 + Math.floor(lv / SKILL_LEVELS);
export const skillOf = ({ body, skill: name }: Beast, lv: number) =>
  skillInfo(body, name, skillInWords(beastSkill(body, roarAt(lv)), 'beast'), roarAt(lv));
const passiveIcons = passives.map((_, i) => 90_100 + i);
export const passivesOf = ({ body }: Beast) =>
  passives.map((one, i) => knackInfo(body + 100 + i, one, 1, passiveIcons[i]));
export const skillIcons = [...beasts.map(({ body }) => body), ...passiveIcons];

// Levels

const FIRST_CAP = 40;
const CAP_STEP = 10;
const MOST_MEALS = 6;
/** At every tenth level a beast has to break through. */
const BREAK = 10;
/** So near to its cap a beast is hungry. */
const HUNGRY = 15;

export const capOf = ({ meals }: Grown) => FIRST_CAP + CAP_STEP * meals;
export const isAtBreak = ({ lv }: Grown) => lv % BREAK === 0;
export const isHungry = (grown: Grown) => grown.meals < MOST_MEALS && grown.lv >= capOf(grown) - HUNGRY;
export const MEAL = 3;

export const priceOfLevel = (grown: Grown): Goods => {
  const times = isAtBreak(grown) ? 5 : 1;
  return { [ITEM_GOLD]: times * grown.lv * 400, [ITEM_SHOULINGDAN]: times * grown.lv * 6 };
};
export const priceOfMeal = ({ meals }: Grown): Goods => ({
  [ITEM_SHOULINGDAN]: 500 * (meals + 1),
  [ITEM_GOLD]: 50_000 * (meals + 1),
});

// Stars

export const MOST_STARS = 12;
export const priceOfStar = ({ body }: Beast, { star }: Grown): Goods => ({
  [ITEM_GOLD]: 20_000 * (star + 1),
  [soulOf(body)]: 10 * (star + 1),
});

// Attributes for the whole team

const attrs = (...all: [key: number, value: number][]): AttrInfo[] => all.map(([key, value]) => ({ key, value }));

export const fromLevel = (lv: number) => attrs([ATK, 36 * lv], [HP, 310 * lv], [DEF_SHOW, 9 * lv]);
export const fromStars = ({ gifts: [first, second] }: Beast, star: number) =>
  attrs([first, 60 * star], [second, 40 * star]);
export const fromMeals = (meals: number) => attrs([ATK, 420 * meals], [SPEED, 6 * meals]);

export const attributesOf = (beast: Beast, { lv, star, meals }: Grown) =>
  together(fromLevel(lv), fromStars(beast, star), fromMeals(meals));
