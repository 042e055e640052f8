// What skills do, in words: they follow from the skills themselves.
import { filled } from '../items/template';
import type { Aim } from './aims';
import { buffOf } from './buffs';
import type { Plan } from './skills';

const enemies: Readonly<Partial<Record<Aim, string>>> = {
  front: '一名前排敌人',
  back: '一名后排敌人',
  any: '一名敌人',
  weakest: '血量最低的敌人',
  row: '前排敌人',
  some: '三名敌人',
  all: '所有敌人',
};
const friends: Readonly<Partial<Record<Aim, string>>> = { hurt: '两名伤势最重的友军', allies: '所有友军' };

/** When somebody uses one. */
const times = { great: '能量全满时，', beast: '集满灵气时，', weapon: '每三回合，' } as const;

/** Of friends and of enemies: what they get, and what they may or will get besides. */
const patterns = {
  friends: {
    plain: '{1}为{2}恢复血量，数值为攻击力的{3}%。',
    maybe: '{1}为{2}恢复血量，数值为攻击力的{3}%，有{4}%的概率附加{5}。',
    always: '{1}为{2}恢复血量，数值为攻击力的{3}%，并附加{4}。',
  },
  enemies: {
    plain: '{1}对{2}造成攻击力{3}%的伤害。',
    maybe: '{1}对{2}造成攻击力{3}%的伤害，有{4}%的概率附加{5}。',
    always: '{1}对{2}造成攻击力{3}%的伤害，并附加{4}。',
  },
} as const;

const percentOf = (share: number) => Math.round(100 * share);

export function skillInWords({ aim, power, gives, chance = 1 }: Plan, when: keyof typeof times) {
  const friend = friends[aim];
  const { plain, maybe, always } = patterns[friend ? 'friends' : 'enemies'];
  const known = [times[when], friend ?? enemies[aim] ?? '', percentOf(power)] as const;
  if (!gives) return filled(plain, ...known);
  const { says } = buffOf(gives);
  return chance < 1 ? filled(maybe, ...known, percentOf(chance), says) : filled(always, ...known, says);
}
