/** So many items or heroes fit into one message, which has room for 32 kB. */
const PIECE = 60;

/** Sends a list as the client expects long ones: piece by piece, and an empty one as well. */
export function inPieces<T>(
  all: readonly T[],
  send: (piece: readonly T[], isFirst: 0 | 1, isEnd: 0 | 1) => void,
  size = PIECE,
) {
  let from = 0;
  do {
    send(all.slice(from, from + size), from ? 0 : 1, from + size < all.length ? 0 : 1);
    from += size;
  } while (from < all.length);
}
