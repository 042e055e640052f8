// Whom a player has ever had. Whoever goes away stays in the book.
import { type Player, state } from '../kit';

/** And whose rewards are taken. */
export const book = state('heroBook', () => ({ met: [] as number[], taken: [] as number[] }));

export function meet(player: Player, id: number) {
  const { met } = book(player);
  if (!met.includes(id)) met.push(id);
}
