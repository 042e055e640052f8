// What a single blow does.
import { AttrId } from '../../src/data/attributes';
import { PERCENT } from '../heroes/settled';
import { buffOf } from './buffs';
import { precision, restraint } from './camps';
import { amountOf, type Fighter, factorOf, isFighter, liftOf, type Striker } from './fighters';
import { flags } from './record';

/** How fast fights are decided. */
const FORCE = 1.35;
const CRITICAL = 1.6;
const BLOCKED = 0.6;
/** Great warriors let through less. */
const PEERLESS = 0.4;
const PEERLESS_STAR = 10;
/** Nobody is spared more of a blow, and nobody's armour is pierced further. */
const MOST = 0.7;

const {
  ATK,
  DEF,
  BAOJI,
  BAOJI_HURT_RATE,
  GEDANG,
  JINGZHUN,
  POJIA,
  JIANSHANG_RATE,
  ZENGSHNAG_RATE: ZENGSHANG_RATE,
} = AttrId;
/** What works besides when a great skill strikes. */
const inGreatSkills: Readonly<Record<number, number>> = {
  [ATK]: AttrId.WS_ATK,
  [BAOJI]: AttrId.WS_BAOJI,
  [BAOJI_HURT_RATE]: AttrId.WS_BAOJI_HURT_RATE,
  [GEDANG]: AttrId.WS_GEDANG,
  [JINGZHUN]: AttrId.WS_JINGZHUN,
  [JIANSHANG_RATE]: AttrId.WS_JIANSHANG_RATE,
  [ZENGSHANG_RATE]: AttrId.WS_ZENGSHANG_RATE,
};

const rates: Readonly<Record<number, number>> = { [ATK]: AttrId.ATK_RATE, [DEF]: AttrId.DEF_RATE };

/** How much life a blow takes, shields aside; `power` is the skill's. */
export function blowOf(attacker: Striker, target: Fighter, power: number, random: () => number, isGreat = false) {
  const value = (one: Striker, key: number) => {
    const other = one === attacker ? target : undefined;
    const lift = (rate: number) => liftOf(one, rate, other, isGreat && one === attacker);
    const own = amountOf(one, key) + (isGreat ? amountOf(one, inGreatSkills[key]) : 0) + lift(key);
    return rates[key] ? own * (1 + lift(rates[key]) / PERCENT) : own;
  };
  const share = (one: Striker, key: number) => value(one, key) / PERCENT;

  function luck() {
    if (random() < share(attacker, BAOJI)) {
      return { factor: CRITICAL + share(attacker, BAOJI_HURT_RATE), flag: flags.critical };
    }
    const block = share(target, GEDANG) - share(attacker, JINGZHUN) - precision(attacker.camp, target.camp);
    if (random() >= block) return { factor: 1, flag: 0 };
    return target.star >= PEERLESS_STAR
      ? { factor: PEERLESS, flag: flags.peerless }
      : { factor: BLOCKED, flag: flags.blocked };
  }

  const { factor, flag } = luck();
  const atk = value(attacker, ATK);
  const armour = value(target, DEF) * (1 - Math.min(MOST, share(attacker, POJIA)));
  const strength = ((FORCE * atk * atk) / (atk + armour)) * attacker.force * restraint(attacker.camp, target.camp);
  const state = factorOf(target, 'suffers') * (isFighter(attacker) ? factorOf(attacker, 'attack') : 1);
  const bonus = (1 + share(attacker, ZENGSHANG_RATE)) * (1 - Math.min(MOST, share(target, JIANSHANG_RATE)));
  const chance = 0.9 + 0.2 * random();
  return { value: Math.max(1, Math.round(strength * power * factor * state * bonus * chance)), flag };
}

/** What a blow has left when the target's shields have taken their part. */
export function shielded({ buffs }: Fighter, blow: number) {
  let value = blow;
  for (const buff of buffs) {
    if (!buffOf(buff.name).shield) continue;
    const taken = Math.min(buff.strength, value);
    buff.strength -= taken;
    value -= taken;
  }
  return value;
}
