import type { Player } from '../frame/Player';
import { state } from '../frame/state';
import type { Fight, Member, Team } from '.';
import { lifeOf } from './fighters';

export type Condition = Pick<Member, 'hp' | 'hpMax' | 'mp'>;
type Kept = Record<number, Condition>;

/**
 * Heroes who keep their wounds and their energy from fight to fight, by their numbers in the player's bag. Who has none is
 * fresh. A family that forgets them some day says where they are kept: `keptWounds((player) => run(player).wounds)`
 *
 *     const wounds = keptWounds('drill');
 *     battles({ [Combat.DRILL]: { wounds, ... } });
 *     delete wounds.of(player)[revived];
 */
export function keptWounds(where: string | ((player: Player) => Kept)) {
  const kept = typeof where === 'string' ? state(`${where}Wounds`, (): Kept => ({})) : where;
  return {
    of: kept,
    /** The team as it goes into its next fight. */
    on: (player: Player, team: Team): Team => ({
      ...team,
      heros: team.heros.map((hero) => ({ ...hero, ...kept(player)[hero.bagIndex ?? 0] })),
    }),
    /** What is left of somebody, in numbers also for who is fresh. */
    left(player: Player, hero: Member) {
      const life = lifeOf(hero);
      return { hp: life, hpMax: life, ...kept(player)[hero.bagIndex ?? 0] };
    },
    keep(player: Player, { left }: Fight) {
      for (const { bagIndex, hp, hpMax, mp } of left.attackers.heros) {
        if (bagIndex) kept(player)[bagIndex] = { hp, hpMax, mp };
      }
    },
  };
}
export type KeptWounds = ReturnType<typeof keptWounds>;
