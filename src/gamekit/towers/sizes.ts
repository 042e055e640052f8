/** A storey's picture; the next one stands right below it. */
export const STOREY = { width: 600, height: 312 };
export const STEP = 310;
/** On both sides of it. */
export const SIDE = (720 - STOREY.width) / 2;
/** With whoever stands in the door, and what is written at his feet. */
export const ROW = 498;
/** In a storey, where somebody stands in the door. */
export const SILL = 326;
/** Below the last storey: the player's stands above the buttons. */
export const FOOT = 176;
export const DOOR = { x: 270, y: 150, width: 180, height: 180 };
/** What a finger means that touches a storey: the door, and the swords above it. */
export const FRONT = { ...DOOR, y: 56, height: 280 };
/** Its number stands on its roof, but where somebody fights: there it lies at his feet. */
export const SIGN = { above: 42, below: SILL + 6 };
