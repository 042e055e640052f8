/** How high the dialog of a skill is: while it grows, at its end, and when nothing is left to do there. */
export const SKILL_UP = { growing: 770, full: 390, bare: 300 };
