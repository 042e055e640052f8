// Life over the big pictures of places.
import { range } from '../../svg';
import type { Rig } from '../rig';
import { effect, type Piece } from './kit';

/** What moves over a landscape of 1660 by 2180 pixels, measured from its lower left corner. */
export function landscape(kind: 'birds' | 'water', seed: number): Rig {
  return kind === 'birds' ? birds(seed) : water(seed);
}

function birds(seed: number): Rig {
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

function water(seed: number): Rig {
  const ms = 3200;
  const pieces = range(12).map((i): Piece => {
    const start = (i / 12) * 2400;
    return {
      part: 'bit',
      x: (seed * 97 + i * 373) % 290,
      y: (seed * 97 + i * 57) % 150,
      way: [
        [0, { sx: 0.2, a: 0 }],
        [start, { sx: 0.2, a: 0 }],
        [start + 350, { sx: 1, a: 0.9 }],
        [start + 800, { sx: 1.5, sy: 0.4, a: 0 }],
        [ms, { sx: 0.2, a: 0 }],
      ],
    };
  });
  const glitter = `<path d="M-40 0 Q0 -9 40 0 Q0 9 -40 0z" fill="#ffffff" opacity=".8"/>`;
  return effect({ bit: glitter }, { animation: { ms, loop: true, pieces } });
}
