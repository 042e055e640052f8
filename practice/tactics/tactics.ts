// The tactics that heroes can learn, and what they cost.
import { AttrId } from '../../src/data/attributes';
import type { AttrInfo } from '../../src/net/records';
import { effectOf, type Knack, knack, knackInfo } from '../fight/effects';
import type { Need } from '../heroes/stars';
import { TACTICS_SCROLL } from '../items/growth';
import type { Goods } from '../kit';

/** By rarity, from 1 on; so much of each level. */
const rarities: readonly (readonly Knack[])[] = [
  [
    knack('声东击西', 'toBack damage', 4),
    knack('以逸待劳', 'late damage', 5),
    knack('围魏救赵', 'hurt attack', 7),
    knack('顺手牵羊', 'strike energy', 2),
    knack('打草惊蛇', 'first block', 6),
  ],
  [
    knack('暗度陈仓', 'great pierce', 5),
    knack('金蝉脱壳', 'weakened heal', 6),
    knack('釜底抽薪', 'strike rob', 8),
    knack('欲擒故纵', 'struck energy', 3),
    knack('远交近攻', 'toFront damage', 5),
  ],
  [
    knack('背水一战', 'weak attack', 9),
    knack('连环妙计', 'defeat energy', 10),
    knack('借刀杀人', 'strike scare', 5),
    knack('反客为主', 'struck harm', 5),
  ],
  [knack('空城退敌', 'early spared', 6), knack('火烧连营', 'strike burn', 7), knack('瞒天过海', 'first spared', 10)],
];
/**
 * Ids follow from the position in this flat list: 5 + 5 + 4 + 3 tactics get 9301 to 9317. Heroes
 * keep these ids in their slots, so a new tactic anywhere but at the end would shift the meaning
 * of those behind it.
 */
const all = rarities.flatMap((some, i) => some.map((one) => ({ ...one, rare: i + 1 })));

const FIRST = 9301;
export const ids = all.map((_, i) => FIRST + i);
export const HIGHEST = 5;

/**
 * Meant for ids from the list; for another one this is undefined and rarityOf throws.
 */
const tacticOf = (id: number) => all[id - FIRST];
export const rarityOf = (id: number) => tacticOf(id).rare;

export const tacticInfo = (id: number, lv: number) => knackInfo(id, tacticOf(id), lv);
/**
 * Uses the same knack and level as tacticInfo, so text and effect stay in step.
 */
export const effectAt = (id: number, lv: number) => effectOf(tacticOf(id), lv);

/** Of the step to the next level; the first one teaches it. */
export const priceOf = (id: number, lv: number): Goods => ({ [TACTICS_SCROLL]: 12 * rarityOf(id) * (lv + 1) });

interface Slot {
  /**
   * Least stars of the hero himself; the star inside need is that of those who are given.
   */
  star: number;
  /** Who is given for it: others of the camp, copies, or anybody. */
  need(id: number, camp: number): Need;
  bonus: readonly AttrInfo[];
}
const { ATK, HP, DEF, SPEED, BAOJI } = AttrId;

/**
 * Position 1 is the first entry. The order must rise by stars, since the first entry is taken for
 * the lowest, and stored slots are keyed by position.
 */
export const slots: readonly Slot[] = [
  {
    star: 9,
    need: (_, camp) => ({ type: 2, id: 0, camp, star: 5, cnt: 1 }),
    bonus: [
      { key: ATK, value: 600 },
      { key: HP, value: 5200 },
    ],
  },
  {
    star: 10,
    need: (id, camp) => ({ type: 1, id, camp, star: 5, cnt: 1 }),
    bonus: [
      { key: ATK, value: 900 },
      { key: HP, value: 8000 },
      { key: DEF, value: 320 },
    ],
  },
  {
    star: 12,
    // With id and camp both 0, three heroes of five stars will do, whoever they are.
    need: () => ({ type: 2, id: 0, camp: 0, star: 5, cnt: 3 }),
    bonus: [
      { key: ATK, value: 1500 },
      { key: HP, value: 12_600 },
      { key: SPEED, value: 60 },
      { key: BAOJI, value: 800 },
    ],
  },
];
