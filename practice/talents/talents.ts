// The talents that there are: three for each slot.
import { AttrId } from '../../src/data/attributes';
import type { AttrInfo, TianfuSubInfo } from '../../src/net/records';
import { type EffectName, effectOf, type Knack, knack, sentenceOf } from '../fight/effects';
import { TALENT_BOOK } from '../items/growth';
import type { Given, Goods } from '../kit';

const { ATK, HP, DEF, SPEED, BAOJI, POJIA, GEDANG, JINGZHUN } = AttrId;

interface Talent extends Knack {
  key: number;
  /**
   * For one level; attributeOf multiplies it.
   */
  value: number;
}
const talent = (name: string, does: EffectName, percent: number, key: number, value: number): Talent => ({
  ...knack(name, does, percent),
  key,
  value,
});

/**
 * Three talents belong in each slot, because icons and ids are counted in steps of three. Heroes
 * store their slots by position here, and the first entry must ask for the fewest stars.
 */
export const slots: readonly { star: number; talents: readonly Talent[] }[] = [
  {
    star: 6,
    talents: [
      talent('骁勇', 'always attack', 4, ATK, 180),
      talent('铁骨', 'always spared', 2, DEF, 90),
      talent('长生', 'always life', 5, HP, 1500),
    ],
  },
  {
    star: 8,
    talents: [
      talent('迅捷', 'first speed', 6, SPEED, 12),
      talent('会心', 'always fierce', 8, BAOJI, 150),
      talent('破阵', 'always pierce', 5, POJIA, 150),
    ],
  },
  {
    star: 10,
    talents: [
      talent('固守', 'hurt spared', 6, GEDANG, 200),
      talent('明察', 'always damage', 3, JINGZHUN, 200),
      talent('吸血', 'strike heal', 1, HP, 2400),
    ],
  },
  {
    star: 12,
    talents: [
      talent('无双', 'defeats attack', 6, ATK, 420),
      talent('不灭', 'fall rise', 8, HP, 4800),
      talent('统帅', 'all attack', 1, ATK, 360),
    ],
  },
];

export const HIGHEST = 5;
/**
 * Shared with the list of icon files, so ids and pictures move together.
 */
export const FIRST_ICON = 1001;

/**
 * Slot and sub count from 1 and must be in the table. Slot 2 with sub 3 gives 1001 + 1 * 3 + 3 - 1
 * = 1006, the same number by which the list of icon files names the picture.
 */
export function talentInfo(slot: number, sub: number, lv: number): Given<TianfuSubInfo> {
  const talent = slots[slot - 1].talents[sub - 1];
  const id = FIRST_ICON + (slot - 1) * 3 + sub - 1;
  return { subID: sub, subTianfuID: id, icon: id, name: talent.name, desc: sentenceOf(talent, lv), lv };
}
export const effectAt = (slot: number, sub: number, lv: number) => effectOf(slots[slot - 1].talents[sub - 1], lv);

/**
 * Grows straight with the level: a value of 180 is 540 at level 3.
 */
export const attributeOf = (slot: number, sub: number, lv: number): AttrInfo => {
  const { key, value } = slots[slot - 1].talents[sub - 1];
  return { key, value: value * lv };
};

/** Of the step to the next level; the first one activates. */
export const priceOf = (slot: number, lv: number): Goods => ({ [TALENT_BOOK]: 10 * slot * (lv + 1) });
/** Another talent takes over the level. */
export const priceOfChange = (slot: number): Goods => ({ [TALENT_BOOK]: 15 * slot });
