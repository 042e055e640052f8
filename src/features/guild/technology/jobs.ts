export const JOBS = [1, 2, 3, 4, 5];
/** Technologies of each of them. */
export const TIERS = 8;
