/** Turns a body into a statue of gold: `${body}|${GOLD}` */
export const GOLD = [
  [0.42, 0.62, 0.16, 0, 0.1],
  [0.32, 0.5, 0.12, 0, 0.03],
  [0.12, 0.2, 0.06, 0, 0.02],
  [0, 0, 0, 1, 0],
].join();
