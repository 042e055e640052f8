/** The gate's picture, and one leaf of its doors in it. */
export const GATE = { width: 720, height: 700 };
export const DOOR = { x: 180, y: 176, width: 180, height: 440 };
