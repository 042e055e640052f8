// For tests: somebody who steers well.
import { type Climb, shelfOf, steer } from './climb';

const HARDEST = 30;
const TILT = 0.3;

/** Towards the highest ice that the bear can reach. */
export function steerWell(climb: Climb) {
  const { bear, height, phase, time, scroll, scrolled } = climb;
  const peak = 0.4 * height;
  const above = phase === 'falls' ? bear.y : peak;
  let best: { y: number; x: number } | undefined;
  for (const floe of climb.floes) {
    const { left, right, from } = shelfOf(floe);
    const y = from + (phase === 'rises' ? scroll - scrolled : 0);
    const x = (left + right) / 2;
    if (y < above + 5 || y > height - 2) continue;
    const rising = phase === 'rises' ? 40 - time : 0;
    const falling = 40 * Math.sqrt((y - peak) / (height - peak)) - (phase === 'falls' ? time : 0);
    if (Math.abs(x - bear.x) > HARDEST * TILT * (rising + falling) + 60) continue;
    if (!best || y < best.y) best = { x, y };
  }
  if (best) steer(climb, Math.max(-HARDEST, Math.min(HARDEST, (best.x - bear.x) / TILT)));
}
