import type { FuwenSkillInfo } from '../../src/net/records';
import type { Given } from '../kit';

const grade = (lv: number, ...all: [name: string, desc: string][]) =>
  all.map(([skillName, skillDesc], i): Given<FuwenSkillInfo> => {
    const skillID = 9100 + lv * 10 + i;
    return { skillID, skillIcon: skillID, skillName, skillDesc, lv, isRare: Number(lv >= 3) };
  });
/** Among which players choose for runes of their own. */
export const skills = [
  ...grade(
    1,
    ['小试', '攻击提高3%。'],
    ['皮厚', '受到的伤害降低2%。'],
    ['快步', '速度提高10。'],
    ['明目', '命中提高3%。'],
  ),
  ...grade(
    2,
    ['先锋', '第一回合攻击提高12%。'],
    ['铁壁', '生命低于一半时，受到的伤害降低10%。'],
    ['续战', '击败敌人时，恢复8%的生命。'],
  ),
  ...grade(
    3,
    ['破军', '攻击生命最低的敌人时，伤害提高20%。'],
    ['涅槃', '阵亡时有三成机会以一半生命复活。'],
    ['夺魂', '暴击时夺取敌人10点能量。'],
  ),
];
/** Only refining leads to them. */
export const supreme = grade(4, ['天龙', '战斗开始时，全队获得一层护盾。'], ['破阵', '无视敌人三成护甲。']);
