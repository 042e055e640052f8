/** The cells of what can be won; so many fit into their room. */
export const PRIZES = { size: 88, gap: 10, fit: 5, room: 510 };
