/** On the ground of the camp, which is one picture of 720 by 1575. */
export const torches = [
  { x: 44, y: 800 },
  { x: 676, y: 800 },
] as const;

/** Where the five stand before they ride out, on a field of 720 by 480. */
export const positions = [
  { x: 136, y: 306 },
  { x: 360, y: 282 },
  { x: 584, y: 306 },
  { x: 244, y: 436 },
  { x: 476, y: 436 },
] as const;
