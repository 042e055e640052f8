import type { FuwenSkillInfo } from '../../src/net/records';
import type { Given } from '../kit';

const grade = (lv: number, ...all: [name: string, desc: string][]) =>
  all.map(([skillName, skillDesc], i): Given<FuwenSkillInfo> => {
    const skillID = 9100 + lv * 10 + i;
    return { skillID, skillIcon: skillID, skillName, skillDesc, lv, isRare: Number(lv >= 3) };
  });
/** What they add to the power. */
export const skillPoints = (all: readonly Given<FuwenSkillInfo>[]) =>
  all.reduce((sum, { lv = 0 }) => sum + 150 * lv, 0);

/** Among which players choose for runes of their own. */
export const skills = [
  ...grade(
    1,
    ['小试', '攻击提高3%。'],
    ['皮厚', '受到的伤害降低2%。'],
    ['快步', '速度提高10。'],
    ['明目', '精准提高3%。'],
    ['硬骨', '格挡提高3%。'],
    ['利刃', '破甲提高3%。'],
  ),
  ...grade(
    2,
    ['先锋', '第一回合攻击提高12%。'],
    ['铁壁', '生命低于一半时，受到的伤害降低10%。'],
    ['续战', '击败敌人时，恢复8%的生命。'],
    ['激励', '开战时获得15点能量。'],
    ['反击', '格挡时有两成机会反击。'],
    ['追风', '速度高于敌人时，伤害提高8%。'],
  ),
  ...grade(
    3,
    ['破军', '攻击生命最低的敌人时，伤害提高20%。'],
    ['涅槃', '阵亡时有三成机会以一半生命复活。'],
    ['夺魂', '暴击时夺取敌人10点能量。'],
    ['震慑', '普通攻击有一成机会使敌人眩晕。'],
    ['不动', '前两回合免疫控制。'],
    ['嗜血', '造成伤害的12%化为生命。'],
  ),
];
/** Only refining leads to them. */
export const supreme = grade(
  4,
  ['天龙', '战斗开始时，全队获得一层护盾。'],
  ['破阵', '无视敌人三成护甲。'],
  ['万军', '每击败一名敌人，攻击提高15%。'],
);
