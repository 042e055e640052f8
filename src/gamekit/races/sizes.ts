/** What the own place brings, at its right. */
export const GAINS = 290;
