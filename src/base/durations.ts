/** In seconds, as servers tell time. The game's clock has milliseconds: `1000 * HOUR`. */
export const MINUTE = 60;
export const HALF_HOUR = 30 * MINUTE;
export const HOUR = 60 * MINUTE;
export const DAY = 24 * HOUR;
export const WEEK = 7 * DAY;
