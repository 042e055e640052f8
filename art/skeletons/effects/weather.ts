// Leaves, snow and sparks in the air.
import { range } from '../../svg';
import { figure } from './moves';

/** What drifts through the air of a whole screen, again and again. */
export function weather(
  parts: Record<string, string>,
  count: number,
  ms: number,
  fall: { x: number; y: number },
  turns: number,
) {
  const names = Object.keys(parts);
  const pieces = range(count).map((i) => {
    const start = (i * 0.618) % 1;
    const x = -420 + ((i * 367) % 840) - fall.x / 2;
    const from = fall.y > 0 ? -760 : 760;
    const spot = (share: number) => ({
      x: x + fall.x * share + 26 * Math.sin(share * 9 + i),
      y: from + fall.y * share,
      r: turns * 360 * share,
      s: 0.5 + ((i * 7) % 10) / 14,
    });
    // Each begins somewhere on its way, and starts anew where it has come from.
    const way = range(9).map((k) => [(k / 8) * ms * (1 - start), spot(start + (1 - start) * (k / 8)), 'line'] as const);
    const again = range(5).map(
      (k) => [ms * (1 - start) + 1 + (k / 4) * (ms * start - 1), spot(start * (k / 4)), k ? 'line' : 'jump'] as const,
    );
    return { part: names[i % names.length]!, way: start > 0.02 ? [...way, ...again] : way };
  });
  return figure(parts, { animation: { ms, loop: true, pieces } }, 1);
}
