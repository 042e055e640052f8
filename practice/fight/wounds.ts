import type { Player } from '../frame/Player';
import { state } from '../frame/state';
import type { Fight, Member, Team } from '.';

type Condition = Pick<Member, 'hp' | 'hpMax' | 'mp'>;

/**
 * Heroes who keep their wounds and their energy from fight to fight, by their numbers in the player's bag. Who has none is
 * fresh.
 *
 *     const wounds = keptWounds('drill');
 *     battles({ [Combat.DRILL]: { wounds, ... } });
 *     delete wounds.of(player)[revived];
 */
export function keptWounds(name: string) {
  const kept = state(`${name}Wounds`, () => ({}) as Record<number, Condition>);
  return {
    of: kept,
    /** The team as it goes into its next fight. */
    on: (player: Player, team: Team): Team => ({
      ...team,
      heros: team.heros.map((hero) => ({ ...hero, ...kept(player)[hero.bagIndex ?? 0] })),
    }),
    keep(player: Player, { left }: Fight) {
      for (const { bagIndex, hp, hpMax, mp } of left.attackers.heros) {
        if (bagIndex) kept(player)[bagIndex] = { hp, hpMax, mp };
      }
    },
  };
}
export type KeptWounds = ReturnType<typeof keptWounds>;
