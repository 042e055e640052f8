/** The arenas across servers, as their messages name them. */
export const Kind = { SINGLE: 1, TEAM: 2 } as const;

/** Tickets for a fight of three teams. */
export const PRICE = 3;
