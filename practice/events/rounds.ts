import { type Player, state } from '../kit';
import { dayOf } from './frame';

/** How often an event of so many days has begun anew. */
export const roundOf = (player: Player, days: number) => Math.floor(dayOf(player) / days);

/** What an event of so many days keeps of a player until it begins anew: `eachRound('fireworks', 7, () => ({ made: 0 }))` */
export function eachRound<T extends object>(name: string, days: number, start: (player: Player) => T) {
  const begin = (player: Player) => ({ ...start(player), round: roundOf(player, days) });
  const kept = state(name, begin);
  return (player: Player): T => {
    const mine = kept(player);
    return mine.round === roundOf(player, days) ? mine : Object.assign(mine, begin(player));
  };
}
