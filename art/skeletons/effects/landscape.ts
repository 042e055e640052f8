// Life over the big pictures of places.
import { range } from '../../svg';
import type { Rig } from '../rig';
import { effect, type Piece } from './kit';

/** They fly over a landscape of 1660 by 2180 pixels, measured from its lower left corner. */
export function birds(seed: number): Rig {
  const ms = 22000;
  const bird = `<path d="M-22 -6 Q-10 -20 0 0 Q10 -20 22 -6 Q10 -10 0 8 Q-10 -10 -22 -6z" fill="#4a4a5c"/>`;
  const pieces = range(5).map((i): Piece => {
    const y = -1880 + i * 22 + ((seed * 97 + 131) % 260);
    const spot = (share: number) => ({
      x: -200 - i * 30 + 2100 * share,
      y: y - 120 * share + Math.sin(share * 12 + i) * 18,
    });
    return { part: 'bit', way: range(17).map((n) => [(n / 16) * ms, { ...spot(n / 16), a: n % 16 ? 1 : 0 }, 'line']) };
  });
  return effect({ bit: bird }, { animation: { ms, loop: true, pieces } });
}
