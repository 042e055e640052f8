// At some levels heroes are given for the next one.
import { givenFor, type Need, spend } from '../heroes/stars';
import type { Player } from '../kit';

export const EVERY = 10;
const STARS = 5;

/** Heroes of a camp, more of them each time. */
export const heroesFor = (camp: number, times: number): Need => ({
  type: 2,
  id: 0,
  camp,
  star: STARS,
  cnt: Math.min(1 + Math.floor(times / 2), 3),
});

/** They are gone, and what was spent on them comes back. False, with a word to the player, when they are not enough. */
export function giveHeroes(player: Player, need: Need, indexes: readonly number[], pays = () => true) {
  const given = givenFor(player, undefined, [need], indexes);
  if (!given || !pays()) return false;
  spend(player, given);
  return true;
}
