// The talents that there are: three for each slot.
import { AttrId } from '../../src/data/attributes';
import type { AttrInfo, TianfuSubInfo } from '../../src/net/records';
import { TALENT_BOOK } from '../items/growth';
import { filled } from '../items/template';
import type { Given, Goods } from '../kit';

const { ATK, HP, DEF, SPEED, BAOJI, POJIA, GEDANG, JINGZHUN } = AttrId;

interface Talent {
  name: string;
  about: string;
  /** Of each level. */
  percent: number;
  key: number;
  value: number;
}
const talent = (name: string, about: string, percent: number, key: number, value: number): Talent => ({
  name,
  about,
  percent,
  key,
  value,
});

export const slots: readonly { star: number; talents: readonly Talent[] }[] = [
  {
    star: 6,
    talents: [
      talent('骁勇', '战斗开始时，攻击提高{1}%。', 4, ATK, 180),
      talent('铁骨', '受到的伤害降低{1}%。', 2, DEF, 90),
      talent('长生', '生命上限提高{1}%。', 5, HP, 1500),
    ],
  },
  {
    star: 8,
    talents: [
      talent('迅捷', '第一回合速度提高{1}%。', 6, SPEED, 12),
      talent('会心', '暴击时伤害提高{1}%。', 8, BAOJI, 150),
      talent('破阵', '无视目标{1}%的防御。', 5, POJIA, 150),
    ],
  },
  {
    star: 10,
    talents: [
      talent('固守', '生命低于一半时，受到的伤害降低{1}%。', 6, GEDANG, 200),
      talent('明察', '攻击不会落空，伤害提高{1}%。', 3, JINGZHUN, 200),
      talent('吸血', '造成伤害时，恢复其中的{1}%。', 4, HP, 2400),
    ],
  },
  {
    star: 12,
    talents: [
      talent('无双', '击败敌人后，攻击提高{1}%，直到战斗结束。', 10, ATK, 420),
      talent('不灭', '阵亡时有{1}%的机会恢复三成生命。', 8, HP, 4800),
      talent('统帅', '全队攻击提高{1}%。', 3, ATK, 360),
    ],
  },
];

export const HIGHEST = 5;
export const FIRST_ICON = 1001;

export function talentInfo(slot: number, sub: number, lv: number): Given<TianfuSubInfo> {
  const { name, about, percent } = slots[slot - 1].talents[sub - 1];
  const id = FIRST_ICON + (slot - 1) * 3 + sub - 1;
  return { subID: sub, subTianfuID: id, icon: id, name, desc: filled(about, percent * lv), lv };
}

export const attributeOf = (slot: number, sub: number, lv: number): AttrInfo => {
  const { key, value } = slots[slot - 1].talents[sub - 1];
  return { key, value: value * lv };
};

/** Of the step to the next level; the first one activates. */
export const priceOf = (slot: number, lv: number): Goods => ({ [TALENT_BOOK]: 10 * slot * (lv + 1) });
/** Another talent takes over the level. */
export const priceOfChange = (slot: number): Goods => ({ [TALENT_BOOK]: 15 * slot });
