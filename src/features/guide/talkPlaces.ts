import { BESIDE, BOTTOM } from './talkSizes';

interface Spot {
  y: number;
  height: number;
}

const GAP = 24;
/** Below a control the hand needs its place, and the guide's head stands out above her words. */
const HAND = 150;

/** Where the words at the bottom begin: above what they are about, if that stands there. */
export function bottomAt(screen: number, spot?: Spot) {
  const y = screen - BOTTOM;
  return spot && spot.y + spot.height > y ? Math.max(0, Math.min(y, spot.y - BOTTOM - GAP)) : y;
}

/** Below what they are about in the upper half of the screen, above it in the lower one, and never beyond the edge. */
export function besideAt(screen: number, { y, height }: Spot) {
  if (y < screen / 2) return Math.min(y + height + HAND, screen - BESIDE);
  return Math.max(5, y - 20 - BESIDE);
}
