/** A storey's picture is as wide and as high ... */
export const STOREY = { width: 600, height: 498 };
/** ... and the next one stands so far below it: their ends lie behind each other. */
export const STEP = 310;
/** In a storey, where somebody stands in the door. */
export const SILL = 326;
/** Below the last storey: the player's stands above the buttons. */
export const FOOT = 176;
export const DOOR = { x: 270, y: 150, width: 180, height: 180 };
/** What a finger means that touches a storey: the door, and the swords above it. */
export const FRONT = { ...DOOR, y: 56, height: 280 };
/** Its number stands on its roof, but where somebody fights: there it lies at his feet. */
export const SIGN = { above: 42, below: SILL + 6 };
