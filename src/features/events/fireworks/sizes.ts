/** One of the six rewards. */
export const CELL = { width: 206, height: 204 };
