// What a single blow does.
import { buffOf } from './buffs';
import { restraint } from './camps';
import { type Fighter, factorOf, isFighter, type Striker } from './fighters';
import { flags } from './record';

/** How fast fights are decided. */
const FORCE = 1.35;
const CRITICAL = 1.6;
const BLOCKED = 0.6;
/** Great warriors let through less. */
const PEERLESS = 0.4;
const PEERLESS_STAR = 10;

const luck = (attacker: Striker, target: Fighter, random: () => number) => {
  if (random() < attacker.critical) return { factor: CRITICAL, flag: flags.critical };
  if (random() >= target.block) return { factor: 1, flag: 0 };
  return target.star >= PEERLESS_STAR
    ? { factor: PEERLESS, flag: flags.peerless }
    : { factor: BLOCKED, flag: flags.blocked };
};

/** How much life a blow takes, shields aside; `power` is the skill's. */
export function blowOf(attacker: Striker, target: Fighter, power: number, random: () => number) {
  const { factor, flag } = luck(attacker, target, random);
  const { atk, camp, force } = attacker;
  const strength = (atk * atk) / (atk + target.def);
  const state = factorOf(target, 'suffers') * (isFighter(attacker) ? factorOf(attacker, 'attack') : 1);
  const chance = 0.9 + 0.2 * random();
  const value = FORCE * force * strength * power * factor * state * chance * restraint(camp, target.camp);
  return { value: Math.max(1, Math.round(value)), flag };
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
