import type { Point } from '../../../engine/Place';

/** The whole valley, and where its lanes are measured from. */
export const VALLEY = { width: 1440, height: 1760 };
export const LANES = { x: 120, y: 320 };

/** Where ships set out, by lane. The nearer ones lie farther down. */
const starts = [
  [20, 630],
  [90, 660],
  [150, 680],
  [210, 700],
  [270, 740],
  [330, 770],
  [400, 800],
  [470, 830],
  [520, 865],
  [590, 900],
  [650, 930],
  [700, 960],
  [770, 990],
  [845, 1020],
  [910, 1050],
] as const;
/** From there to where they arrive. */
const RUN = { x: 270, y: -380 };

/** How much of its way a ship has behind it that arrives at `end`: a moment in milliseconds, and the whole way in seconds. */
export const shareSailed = (end: number, sailTime: number, now: number) =>
  sailTime > 0 ? Math.min(Math.max(1 - (end - now) / 1000 / sailTime, 0), 1) : 1;

/** Puts something where a ship is that has sailed so far. Lanes that nobody knows are the first one. */
export function putOnLane(node: Point, lane: number, share: number) {
  const start = starts[lane - 1] ?? starts[0];
  node.x = start[0] + share * RUN.x;
  node.y = start[1] + share * RUN.y;
}
