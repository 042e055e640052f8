/** Three roads below each other, in the middle of a screen of 720 by 1280. */
export const ROAD = { top: 282, height: 286 } as const;
/** On a road: where fighters stand, and how far towns and chests reach down. */
export const GROUND = 226;
export const TOWN = { width: 176, height: 176, y: 56 } as const;
export const CHEST = { width: 84, height: 76, y: 178 } as const;
/** How wide the bar is that shows who has more teams left. */
export const BALANCE = 404;
