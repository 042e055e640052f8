// The tactics that heroes can learn, and what they cost.
import { AttrId } from '../../src/data/attributes';
import type { AttrInfo, SkillInfo } from '../../src/net/records';
import type { Need } from '../heroes/stars';
import { TACTICS_SCROLL } from '../items/growth';
import { filled } from '../items/template';
import type { Given, Goods } from '../kit';

interface Tactic {
  name: string;
  about: string;
  /** Of each level. */
  percent: number;
  /** From 1 to 4. */
  rare: number;
}

const all: readonly Tactic[] = [
  { name: '声东击西', about: '攻击后排目标时，伤害提高{1}%。', percent: 4, rare: 1 },
  { name: '以逸待劳', about: '第三回合起，伤害提高{1}%。', percent: 5, rare: 1 },
  { name: '围魏救赵', about: '队友生命低于三成时，攻击提高{1}%。', percent: 7, rare: 1 },
  { name: '顺手牵羊', about: '攻击时有{1}%的机会夺走目标的增益。', percent: 5, rare: 1 },
  { name: '打草惊蛇', about: '第一回合闪避提高{1}%。', percent: 6, rare: 1 },
  { name: '暗度陈仓', about: '施放绝技时，无视目标{1}%的防御。', percent: 5, rare: 2 },
  { name: '金蝉脱壳', about: '生命首次低于三成时，恢复{1}%的生命。', percent: 6, rare: 2 },
  { name: '釜底抽薪', about: '攻击时有{1}%的机会夺走目标的能量。', percent: 8, rare: 2 },
  { name: '欲擒故纵', about: '受到攻击后，下一击伤害提高{1}%。', percent: 7, rare: 2 },
  { name: '远交近攻', about: '攻击前排目标时，伤害提高{1}%。', percent: 5, rare: 2 },
  { name: '背水一战', about: '生命越低，攻击越高，最多提高{1}%。', percent: 9, rare: 3 },
  { name: '连环妙计', about: '击败敌人后，有{1}%的机会再次行动。', percent: 10, rare: 3 },
  { name: '借刀杀人', about: '攻击时有{1}%的机会使目标攻击队友。', percent: 5, rare: 3 },
  { name: '反客为主', about: '反击的机会提高{1}%。', percent: 8, rare: 3 },
  { name: '空城退敌', about: '战斗开始时，全队减伤{1}%，持续两回合。', percent: 4, rare: 4 },
  { name: '火烧连营', about: '攻击时有{1}%的机会点燃全部敌人。', percent: 7, rare: 4 },
  { name: '瞒天过海', about: '战斗开始时有{1}%的机会隐身一回合。', percent: 8, rare: 4 },
];

const FIRST = 9301;
export const ids = all.map((_, i) => FIRST + i);
export const HIGHEST = 5;

const tacticOf = (id: number) => all[id - FIRST];
export const rarityOf = (id: number) => tacticOf(id).rare;

export function tacticInfo(id: number, lv: number): Given<SkillInfo> {
  const { name, about, percent } = tacticOf(id);
  return { id, icon: String(id), name, desc: filled(about, percent * lv), lv };
}

/** Of the step to the next level; the first one teaches it. */
export const priceOf = (id: number, lv: number): Goods => ({ [TACTICS_SCROLL]: 12 * rarityOf(id) * (lv + 1) });

interface Slot {
  star: number;
  /** Who is given for it: others of the camp, copies, or anybody. */
  need(id: number, camp: number): Need;
  bonus: readonly AttrInfo[];
}
const { ATK, HP, DEF, SPEED, BAOJI } = AttrId;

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
    need: () => ({ type: 2, id: 0, camp: 0, star: 5, cnt: 3 }),
    bonus: [
      { key: ATK, value: 1500 },
      { key: HP, value: 12_600 },
      { key: SPEED, value: 60 },
      { key: BAOJI, value: 800 },
    ],
  },
];
