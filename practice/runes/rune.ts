// What one rune is: its attributes, its skills, and what they are worth.
import { AttrId } from '../../src/data/attributes';
import type { AttrInfo, FuwenInfo, FuwenSkillInfo, ItemInfo } from '../../src/net/records';
import { pointsOf } from '../heroes/points';
import { catalogue, itemInfo } from '../items/catalogue';
import type { Given } from '../kit';
import { skillPoints, skills, toldAgain } from './skills';

type Skill = Given<FuwenSkillInfo>;
/** What is cast anew. */
export interface Cast {
  attrs: readonly AttrInfo[];
  skills: readonly Skill[];
}

export interface Rune extends Partial<Cast> {
  id: number;
  lv?: number;
  /** How often it has broken through. */
  steps?: number;
  /** It waits until the player keeps it or casts the rune again. */
  recast?: Cast;
  /** Since the last lucky one. */
  casts?: number;
}

const STEP = 5;
const TOP_LEVEL = 30;
const templateOf = ({ id }: Rune) => catalogue.get(id)!.fuwen![0];
export const rarityOf = ({ id }: Rune) => catalogue.get(id)!.rare;
const firstLevel = (rune: Rune) => templateOf(rune).lv ?? 1;
export const levelOf = (rune: Rune) => rune.lv ?? firstLevel(rune);
const stepsOf = (rune: Rune) => rune.steps ?? Math.floor(firstLevel(rune) / STEP);

/** It can be levelled, it has to break through, or it has come to its end. */
export const Growth = { LEVEL: 1, STEP: 2, NONE: 3 } as const;
export function growthOf(rune: Rune) {
  const lv = levelOf(rune);
  if (lv >= TOP_LEVEL) return Growth.NONE;
  return lv >= STEP * (stepsOf(rune) + 1) ? Growth.STEP : Growth.LEVEL;
}
export const raised = (rune: Rune): Rune => ({ ...rune, lv: levelOf(rune) + 1 });
export const brokenThrough = (rune: Rune): Rune => ({ ...rune, steps: stepsOf(rune) + 1 });

const castOf = (rune: Rune): Cast => ({
  attrs: rune.attrs ?? (templateOf(rune).attrs as AttrInfo[]),
  skills: (rune.skills ?? templateOf(rune).skills ?? []).map(toldAgain),
});
/** Rare attributes don't grow. */
const isRare = ({ key }: AttrInfo) => key > AttrId.SPEED;
const grown = (attrs: readonly AttrInfo[], levels: number) =>
  attrs.map((one) => (isRare(one) ? one : { ...one, value: Math.round(one.value * (1 + 0.08 * levels)) }));
export const attributesOf = (rune: Rune) => grown(castOf(rune).attrs, levelOf(rune) - firstLevel(rune));
export const skillsOf = (rune: Rune) => castOf(rune).skills;
export const powerOf = (rune: Rune) => pointsOf(attributesOf(rune)) + skillPoints(skillsOf(rune));

/** Instead of a place in the bag. */
export const WORN = -1;
export function fuwenInfo(rune: Rune, index: number): Given<FuwenInfo> {
  return {
    ...templateOf(rune),
    index,
    lv: levelOf(rune),
    attrs: attributesOf(rune),
    skills: [...castOf(rune).skills],
    zhanli: String(powerOf(rune)),
  };
}
export const runeInfo = (rune: Rune, index: number): Given<ItemInfo> => ({
  ...itemInfo(rune.id, 1),
  fuwen: [fuwenInfo(rune, index)],
});

// Casting

export const LUCKY_AFTER = 8;
const HIGH = 3;
const { ATK, DEF, HP, SPEED, BAOJI, POJIA, GEDANG } = AttrId;
const basic: readonly AttrInfo[] = [
  { key: ATK, value: 240 },
  { key: DEF, value: 90 },
  { key: HP, value: 1500 },
  { key: SPEED, value: 12 },
];
const rare: readonly AttrInfo[] = [BAOJI, POJIA, GEDANG].map((key) => ({ key, value: 250 }));

/** New attributes and skills by chance: after enough casts one of the highest skills is among them. */
export function newCast(rune: Rune, isLucky: boolean, random: () => number): Cast {
  const rarity = rarityOf(rune);
  const draw = <T>(all: readonly T[], count: number): T[] => {
    const left = [...all];
    return Array.from({ length: count }, () => left.splice(Math.floor(random() * left.length), 1)[0]);
  };
  const drawn = [...draw(basic, 2), ...draw(rare, Number(isLucky || random() < 0.4))];
  const high = skills.filter(({ lv }) => lv === HIGH);
  const lower = skills.filter(({ lv }) => lv !== HIGH);
  const count = 1 + Math.floor(random() * 2);
  return {
    attrs: drawn.map(({ key, value }) => ({ key, value: Math.round(value * rarity * (0.7 + 0.6 * random())) })),
    skills: [...draw(isLucky || random() < 0.25 ? high : lower, 1), ...draw(lower, count - 1)].filter(
      (one, i, all) => all.indexOf(one) === i,
    ),
  };
}

/** The next stage of the dragon rune: its attributes double, there is one more, and then its skills rise. */
export function refined(rune: Rune): Rune {
  const { attrs, skills: own } = castOf(rune);
  const next: Rune = { ...rune, id: rune.id + 1, attrs, skills: own, recast: undefined };
  const stage = next.id % 10;
  if (stage === 7) next.attrs = attrs.map((one) => (isRare(one) ? one : { ...one, value: 2 * one.value }));
  if (stage === 8) next.attrs = [...attrs.slice(0, 2), { key: BAOJI, value: 1800 }];
  if (stage === 9) next.skills = own.map((skill) => toldAgain({ ...skill, lv: (skill.lv ?? 0) + 1 }));
  return next;
}
