/** The bar below the cards, and how large one of them is. */
export const BAR_X = 70;
export const BAR_WIDTH = 506;
export const CARD = { width: 130, height: 188 } as const;

export const CardState = { HIDDEN: 0, WAITING: 1, MATCHED: 2 } as const;
