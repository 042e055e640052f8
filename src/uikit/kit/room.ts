/** How far the stage goes on above and below what every screen shows: bars and grounds run on to there. */
export const BEYOND = 160;

/** What the head bar and the menu take of a page: `page('背包', { top: HEAD_ROOM, bottom: MENU_ROOM }, ...)`. */
export const HEAD_ROOM = 90;
export const MENU_ROOM = 118;
