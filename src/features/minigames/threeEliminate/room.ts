/** What the head and the bar with the buttons leave of the page is the board's. */
export const HEAD = 84;
export const FOOT = 236;
