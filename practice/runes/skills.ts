import type { FuwenSkillInfo } from '../../src/net/records';
import type { Given } from '../kit';

const grade = (lv: number, ...all: [name: string, desc: string][]) =>
  all.map(([skillName, skillDesc], i): Given<FuwenSkillInfo> => {
    const skillID = 9100 + lv * 10 + i;
    return { skillID, skillIcon: skillID, skillName, skillDesc, lv, isRare: Number(lv === 3) };
  });
/** Among which players choose for runes of their own. */
export const skills = [
  ...grade(1, ['小试', '攻击提高3%。'], ['皮厚', '受到的伤害降低2%。']),
  ...grade(2, ['先锋', '第一回合攻击提高12%。'], ['铁壁', '生命低于一半时，受到的伤害降低10%。']),
  ...grade(3, ['破军', '攻击生命最低的敌人时，伤害提高20%。'], ['涅槃', '阵亡时有三成机会以一半生命复活。']),
];
