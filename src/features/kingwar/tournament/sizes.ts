/** What the tournament's title and its tabs take of the screen. */
export const HEAD = 180;
export const FOOT = 92;
/** What its pages can count on; taller screens have more. */
export const ROOM = 1280 - HEAD - FOOT;
