/** Tickets for a fight of three teams. */
export const PRICE = 3;
