/** So many items or heroes fit into one message, which has room for 32 kB. */
const PIECE = 60;

/** Sends a list as the client expects long ones: piece by piece, and an empty one as well. */
export function inPieces<T>(all: readonly T[], send: (piece: readonly T[], isFirst: 0 | 1) => void) {
  send(all.slice(0, PIECE), 1);
  for (let from = PIECE; from < all.length; from += PIECE) send(all.slice(from, from + PIECE), 0);
}
