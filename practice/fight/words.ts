// What skills do, in words: they follow from the skills themselves.
import { filled } from '../items/template';
import type { Aim } from './aims';
import { buffOf } from './buffs';
import type { Plan } from './skills';

const enemies: Readonly<Partial<Record<Aim, string>>> = {
  front: '一名前排敌人',
  back: '一名后排敌人',
  any: '一名敌人',
  weakest: '生命最低的敌人',
  row: '前排敌人',
  some: '三名敌人',
  all: '所有敌人',
};
const friends: Readonly<Partial<Record<Aim, string>>> = { hurt: '两名伤势最重的友军', allies: '所有友军' };

/** When somebody uses one. */
const times = { great: '能量全满时，', beast: '集满灵气时，', weapon: '每三回合，' } as const;

const PERCENT = 100;
export function skillInWords({ aim, power, gives, chance = 1 }: Plan, when: keyof typeof times) {
  const friend = friends[aim];
  const known = [times[when], friend ?? enemies[aim] ?? '', Math.round(PERCENT * power)] as const;
  if (!gives) return filled(friend ? '{1}治疗{2}，恢复量为攻击的{3}%。' : '{1}攻击{2}，威力为攻击的{3}%。', ...known);
  const pattern = friend
    ? '{1}治疗{2}，恢复量为攻击的{3}%，有{4}%的机会附加{5}。'
    : '{1}攻击{2}，威力为攻击的{3}%，有{4}%的机会附加{5}。';
  return filled(pattern, ...known, Math.round(PERCENT * chance), buffOf(gives).says);
}
