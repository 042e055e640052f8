// What heroes have learned besides striking. Effects say themselves what they do: no sentence tells what no fight brings.
import { AttrId } from '../../src/data/attributes';
import type { SkillInfo } from '../../src/net/records';
import type { Given } from '../frame/wire';
import { filled } from '../items/template';

/** What is higher while something is so, and how that is said: {1} is when, {2} how much. */
const lifts = {
  attack: { key: AttrId.ATK_RATE, says: '{1}攻击提高{2}%。' },
  armour: { key: AttrId.DEF_RATE, says: '{1}护甲提高{2}%。' },
  speed: { key: AttrId.SPEED_RATE, says: '{1}速度提高{2}%。' },
  damage: { key: AttrId.ZENGSHNAG_RATE, says: '{1}造成的伤害提高{2}%。' },
  spared: { key: AttrId.JIANSHANG_RATE, says: '{1}受到的伤害降低{2}%。' },
  critical: { key: AttrId.BAOJI, says: '{1}暴击率提高{2}%。' },
  fierce: { key: AttrId.BAOJI_HURT_RATE, says: '{1}暴击伤害提高{2}%。' },
  block: { key: AttrId.GEDANG, says: '{1}格挡率提高{2}%。' },
  precise: { key: AttrId.JINGZHUN, says: '{1}精准提高{2}%。' },
  pierce: { key: AttrId.POJIA, says: '{1}破甲提高{2}%。' },
  free: { key: AttrId.MIANKONG_RATE, says: '{1}免控率提高{2}%。' },
} as const;
const life = { key: AttrId.HP_RATE, says: '{1}血量上限提高{2}%。' } as const;

/** As long as the fight lasts: for the hero alone, or for his whole side. */
const lasting = { always: '战斗中，', all: '战斗中，全队' } as const;
const states = {
  first: '第一回合，',
  early: '前两回合，',
  late: '第三回合起，',
  hurt: '血量低于一半时，',
  weak: '血量低于三成时，',
  great: '施放绝技时，',
  toFront: '攻击前排时，',
  toBack: '攻击后排时，',
  toHurt: '攻击血量低于一半的敌人时，',
  toSlower: '攻击比自己慢的敌人时，',
  defeats: '每击败一名敌人，',
} as const;

/** What a hero does at once. */
const deeds = {
  heal: '{1}恢复{2}%的血量。',
  shield: '{1}获得护盾，可抵挡相当于血量上限{2}%的伤害。',
  energy: '{1}恢复{2}%的能量。',
  harm: '{1}额外造成攻击力{2}%的伤害。',
  stun: '{1}有{2}%的概率使敌人眩晕。',
  burn: '{1}有{2}%的概率点燃敌人。',
  scare: '{1}有{2}%的概率使敌人恐惧。',
  rob: '{1}有{2}%的概率削减敌人的能量。',
  rise: '{1}有{2}%的概率重新站起。',
} as const;
const moments = {
  start: '战斗开始时，',
  turn: '每回合，',
  strike: '攻击后，',
  critical: '暴击后，',
  greatDone: '施放绝技后，',
  struck: '受到攻击后，',
  defeat: '击败敌人后，',
  weakened: '血量首次低于三成时，',
} as const;
/** Nobody does anything else then. */
const fall = '倒下时，';

export type State = keyof typeof states;
export type Lift = keyof typeof lifts;
export type Moment = keyof typeof moments | 'fall';
export type Deed = keyof typeof deeds;
export type EffectName =
  | `${keyof typeof lasting} ${Lift | 'life'}`
  | `${State} ${Lift}`
  | `${keyof typeof moments} ${Exclude<Deed, 'rise'>}`
  | 'fall rise';

/** By their names, in percent. */
export type Effects = Readonly<Partial<Record<EffectName, number>>>;

const whenOf: Readonly<Record<string, string>> = { ...lasting, ...states, ...moments, fall };
const whatOf: Readonly<Record<string, string>> = {
  ...deeds,
  life: life.says,
  ...Object.fromEntries(Object.entries(lifts).map(([name, { says }]) => [name, says])),
};
const partsOf = (name: string) => name.split(' ') as [when: string, what: string];

/** The sentence for players: `tell('weak attack', 20)` */
export function tell(name: EffectName, percent: number) {
  const [when, what] = partsOf(name);
  return filled(whatOf[what], whenOf[when], percent);
}

/** What several things bring together. */
export function joined(...all: readonly (Effects | undefined)[]): Effects {
  const sum: Partial<Record<EffectName, number>> = {};
  for (const effects of all) {
    for (const [name, percent] of Object.entries(effects ?? {}) as [EffectName, number][]) {
      sum[name] = (sum[name] ?? 0) + percent;
    }
  }
  return sum;
}

const HUNDREDTHS = 100;

/** As attributes, for as long as the fight lasts: the hero's own, or what he brings to everybody. */
export const lastingOf = (effects: Effects, whose: keyof typeof lasting) =>
  Object.entries(effects).flatMap(([name, percent]) => {
    const [when, what] = partsOf(name) as [string, Lift | 'life'];
    if (when !== whose) return [];
    const { key } = what === 'life' ? life : lifts[what];
    return [{ key, value: HUNDREDTHS * percent }];
  });

interface Passing {
  state: State;
  key: number;
  value: number;
}
/** What is higher only now and then ... */
export const passingOf = (effects: Effects): readonly Passing[] =>
  Object.entries(effects).flatMap(([name, percent]) => {
    const [state, what] = partsOf(name) as [State, Lift];
    return state in states ? [{ state, key: lifts[what].key, value: HUNDREDTHS * percent }] : [];
  });

/** ... and what is done at which moment. */
export function deedsOf(effects: Effects): ReadonlyMap<Moment, readonly (readonly [deed: Deed, percent: number])[]> {
  const all = new Map<Moment, (readonly [Deed, number])[]>();
  for (const [name, percent] of Object.entries(effects)) {
    const [moment, deed] = partsOf(name) as [Moment, Deed];
    if (deed in deeds) all.set(moment, [...(all.get(moment) ?? []), [deed, percent]]);
  }
  return all;
}

/** A skill that has one effect: what it is called, what it does, and how much of it on the first level. */
export interface Knack {
  name: string;
  does: EffectName;
  percent: number;
}
export const knack = (name: string, does: EffectName, percent: number): Knack => ({ name, does, percent });
export const effectOf = ({ does, percent }: Knack, level = 1): Effects => ({ [does]: percent * level });
export const sentenceOf = ({ does, percent }: Knack, level = 1) => tell(does, percent * level);

/** A skill as players hear of it. Its picture has the same number, if no other one is given. */
export const skillInfo = (id: number, name: string, desc: string, lv = 1, icon = id) =>
  ({ id, icon: String(icon), name, desc, lv }) satisfies Given<SkillInfo>;
export const knackInfo = (id: number, one: Knack, lv = 1, icon = id) =>
  skillInfo(id, one.name, sentenceOf(one, lv), lv, icon);
