// Whoever is attacked again and again has fewer men each time: nobody stands before the same gate for ever.
import { AttrId } from '../../src/data/attributes';
import { grownAs, strengthOf } from '../heroes';
import type { Team } from './fighters';

/** How often they were attacked in vain, and how strong the attackers are. */
export interface Siege {
  attacks: number;
  power: number;
}
/** After so many attacks no more of them are left than these can beat. */
const LONGEST_SIEGE = 3;
const BEATABLE = 0.5;
/** Whoever is weaker in life and force still has his armour: his power falls more slowly. */
const ARMOUR = 0.7;

/** The strength that is left of the first one. `whole` is their power at a strength of 1. */
export function strengthIn({ attacks, power }: Siege, whole: number, first = 1) {
  const last = Math.min(first, BEATABLE * (power / whole) ** (1 / ARMOUR));
  return first + ((last - first) * Math.min(attacks, LONGEST_SIEGE)) / LONGEST_SIEGE;
}

/** A team whose attributes are so many times as great; `power` is that of the whole one. */
export function weakened(
  { heros, role, ...team }: Team,
  { life, force, armour, power }: { life: number; force: number; armour: number; power: number },
): Team {
  const factors: Readonly<Record<number, number>> = {
    [AttrId.HP]: life,
    [AttrId.ATK]: force,
    [AttrId.DEF]: armour,
  };
  return {
    ...team,
    heros: heros.map((one) => ({
      ...one,
      attrs: strengthOf(grownAs(one)).map(({ key, value }) => ({
        key,
        value: value * (factors[key] ?? 1),
      })),
    })),
    role: { ...role, zhandouli: Math.round(power) },
  };
}
/** Equal numbers are equal chances. */
export const powerAt = (strength: number, whole: number) => whole * strength ** ARMOUR;

/** Guards who hold out as long as that siege lets them. */
export function besieged(team: Team, siege: Siege): Team {
  const whole = team.role?.zhandouli ?? 0;
  const left = strengthIn(siege, whole);
  return left < 1 ? weakened(team, { life: left, force: left, armour: left, power: powerAt(left, whole) }) : team;
}
