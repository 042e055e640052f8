// Heroes who come by chance.
import { heroes } from '../../art/people';
import type { DrawResultInfo } from '../../src/net/records';
import { addHero, briefOf } from '../heroes';
import { starOf } from '../items/fragments';
import { type Given, type Player, playersHere, switches } from '../kit';

/** Out of a hundred, by stars. */
const chances: readonly (readonly [star: number, chance: number])[] = [
  [5, 12],
  [4, 30],
  [3, 58],
];
/** Of the great ones, these are presented. */
const isFamous = (body: number) => body % 1000 === 1;

function chosen(player: Player) {
  let chance = player.random() * 100;
  const star = chances.find(([, share]) => {
    chance -= share;
    return chance < 0;
  })?.[0];
  const known = heroes.filter((hero) => starOf(hero) === star);
  return known[Math.floor(player.random() * known.length)];
}

/** So many heroes join the player, who sees their cards. */
export function drawHeroes(player: Player, count: number) {
  const results = Array.from({ length: count }, (): Given<DrawResultInfo> => {
    const { body } = chosen(player);
    const hero = briefOf(player, addHero(player, body));
    return { heroSimple: [hero], isNew: 1, ...(isFamous(body) ? { body: String(body), weightLv: 3 } : {}) };
  });
  player.send.GC_ITEM_GET_LIST_NICE({ results });
}

export const draws = switches('draws', {
  count: { about: 'Heroes whom "draws.heroes" brings', value: 10 },
  heroes: {
    about: 'Brings heroes to everybody',
    run() {
      for (const player of playersHere()) drawHeroes(player, draws.count);
    },
  },
});
