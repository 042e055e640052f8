/** One campaign in the list. */
export const CARD = { width: 648, height: 214, gap: 14 };
