/** Of the pictures that lead to the contests. */
export const GATE = { width: 680, height: 196, gap: 14 };
/** What the hall leaves to its title and to the way back. */
export const BAR = { top: 92, bottom: 112 };
