// Who stands where: whatever tells of a ranking asks here, and the player is looked for before the list is cut.
import type { Player } from '../frame/Player';

export interface Score {
  uuid: string;
  value: number;
}
export interface Place extends Score {
  /** From 1; 0 for the player who has none. */
  rank: number;
}
export interface Ranking<P extends Place = Place> {
  places: readonly P[];
  /** The player's own, however far down. */
  own: P;
}

/** Everybody by what he has, the most first. Whoever has nothing has no place. */
export function ranked(player: Player, others: readonly Score[], value: number, hasPlace = value > 0): Ranking {
  const mine = { uuid: player.account, value };
  const places = [...(hasPlace ? [mine] : []), ...others.filter((one) => one.value > 0)]
    .sort((a, b) => b.value - a.value)
    .map((one, i) => ({ ...one, rank: i + 1 }));
  return { places, own: places.find(({ uuid }) => uuid === player.account) ?? { ...mine, rank: 0 } };
}

/** The first of them, and the player's own place, as messages tell them: `...told(board(player), 50, line)` */
export const told = <P extends Place, T>({ places, own }: Ranking<P>, shown: number, line: (place: P) => T) => ({
  ranks: places.slice(0, shown).map(line),
  ownRank: line(own),
});
