/** How far each sign moves the next one on. */
export const advances: Readonly<Record<string, number>> = {
  0: 29,
  1: 13,
  2: 36,
  3: 29,
  4: 37,
  5: 33,
  6: 29,
  7: 29,
  8: 27,
  9: 27,
  '+': 25,
  '-': 25,
};

/** Signs reach into each other. */
export const SIGN_EDGE = 10;
