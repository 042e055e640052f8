interface Prize {
  state: number;
}
const TAKEN = 1;

export const isTaken = ({ state }: Prize) => state === TAKEN;

/** The one that can be bought now. The last one is the great prize, which waits for all others. */
export function currentPrize(prizes: readonly Prize[]) {
  const place = prizes.slice(0, -1).findIndex((prize) => !isTaken(prize));
  return place < 0 ? prizes.length - 1 : place;
}
