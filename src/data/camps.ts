/** All camps in the order in which players choose from them. */
export const CAMPS: readonly number[] = [3, 2, 1, 4, 5, 6, 7];
