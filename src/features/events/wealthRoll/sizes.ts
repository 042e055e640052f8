/** The machine with the cat on it, and the windows of its digits, from the left. */
export const MACHINE = { width: 640, height: 470 };
export const WINDOW = { x: 62, y: 266, step: 106, size: { width: 92, height: 110 } };
