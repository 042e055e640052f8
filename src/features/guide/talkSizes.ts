/** How high the guide's words stand: at the bottom of the screen, and beside what they are about. */
export const BOTTOM = 340;
export const BESIDE = 172;
