/** Where the three offers for tycoons stand: one in front, two behind it. */
export const SLOTS = [
  { x: 215, y: 176, scale: 1 },
  { x: 76, y: 206, scale: 0.84 },
  { x: 394, y: 206, scale: 0.84 },
] as const;
export const FRONT = 0;
