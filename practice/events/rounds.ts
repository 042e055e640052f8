import { type Player, state } from '../kit';
import { dayOf } from './frame';

/** What an event of so many days keeps of a player until it begins anew: `eachRound('fireworks', 7, () => ({ made: 0 }))` */
export function eachRound<T extends object>(name: string, days: number, start: (player: Player) => T) {
  const begin = (player: Player) => ({ ...start(player), round: Math.floor(dayOf(player) / days) });
  const kept = state(name, begin);
  return (player: Player): T => {
    const mine = kept(player);
    return mine.round === Math.floor(dayOf(player) / days) ? mine : Object.assign(mine, begin(player));
  };
}
