import { type Goods, type Player, state } from '../kit';
import { dayOf } from './frame';
import type { Goal } from './goals';

/** How often an event of so many days has begun anew. */
export const roundOf = (player: Player, days: number) => Math.floor(dayOf(player) / days);

/**
 * What there is to reach in an event of so many days, each time anew. `kind` tells apart those that share a page:
 * `goalsOfRound(player, DAYS, [5, 15, 30], board(player).smashed, (place) => ({ [ITEM_ZUANSHI]: 100 * place }))`
 */
export const goalsOfRound = (
  player: Player,
  days: number,
  needs: readonly number[],
  done: number,
  goodsAt: (place: number) => Goods,
  kind = 0,
): Goal[] =>
  needs.map((of, i) => ({ id: 100 * roundOf(player, days) + 10 * kind + i + 1, done, of, goods: goodsAt(i + 1) }));

/** What an event of so many days keeps of a player until it begins anew: `eachRound('fireworks', 7, () => ({ made: 0 }))` */
export function eachRound<T extends object>(name: string, days: number, start: (player: Player) => T) {
  const begin = (player: Player) => ({ ...start(player), round: roundOf(player, days) });
  const kept = state(name, begin);
  return (player: Player): T => {
    const mine = kept(player);
    return mine.round === roundOf(player, days) ? mine : Object.assign(mine, begin(player));
  };
}
