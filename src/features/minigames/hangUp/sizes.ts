/** Of a card that is drawn. */
export const CARD = { width: 164, height: 236 } as const;
/** Side of a cell on the battlefields. */
export const CELL = 82;
