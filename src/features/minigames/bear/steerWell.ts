// For tests: somebody who steers well.
import { type Climb, shelfOf, steer, TILT } from './climb';

const HARDEST = 30;

/** Where the bear has to be for the highest ice that he can reach. */
export function aimOf({ bear, height, phase, time, scroll, scrolled, floes }: Climb): number {
  const peak = 0.4 * height;
  const above = phase === 'falls' ? bear.y : peak;
  let best = { x: bear.x, y: height };
  for (const floe of floes) {
    const { left, right, from } = shelfOf(floe);
    const y = from + (phase === 'rises' ? scroll - scrolled : 0);
    const x = (left + right) / 2;
    if (y < above + 5 || y > height - 2 || y >= best.y) continue;
    const rising = phase === 'rises' ? 40 - time : 0;
    const falling = 40 * Math.sqrt((y - peak) / (height - peak)) - (phase === 'falls' ? time : 0);
    if (Math.abs(x - bear.x) <= HARDEST * TILT * (rising + falling) + 60) best = { x, y };
  }
  return best.x;
}

export const steerWell = (climb: Climb) =>
  steer(climb, Math.max(-HARDEST, Math.min(HARDEST, (aimOf(climb) - climb.bear.x) / TILT)));
