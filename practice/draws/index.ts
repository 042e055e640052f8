// Heroes who come by chance.
import { type Player, playersHere, switches } from '../kit';
import { type Chances, chosen, recruit } from './recruits';

const chances: Chances = [
  [5, 12],
  [4, 30],
  [3, 58],
];

/** So many heroes join the player, who sees their cards. */
export function drawHeroes(player: Player, count: number) {
  player.send.GC_ITEM_GET_LIST_NICE({ results: recruit(player, chosen(player, count, chances), true).heros });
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
