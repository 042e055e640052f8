// Life over the big pictures of places.
import { across, glow, line } from '../../svg';
import type { Rig } from '../rig';
import { cloud, effect, halo, type Piece, palettes, petal } from './kit';

/**
 * What moves over a landscape of 1660 by 2180 pixels, measured from its lower left corner. Smoke, lanterns and the
 * glitter of water have a place in it.
 */
export function landscape(
  kind: 'petals' | 'clouds' | 'birds' | 'water' | 'smoke' | 'lanterns',
  seed: number,
  place = { x: 0, y: 0 },
): Rig {
  const at = (i: number, step: number, range: number) => (seed * 97 + i * step) % range;
  const bird = `<path d="M-22 -6 Q-10 -20 0 0 Q10 -20 22 -6 Q10 -10 0 8 Q-10 -10 -22 -6z" fill="#4a4a5c"/>`;
  const lantern = `<path d="M0 -34 v12" ${line(4)}/><path d="M-18 -20 h36 q10 18 0 36 h-36 q-10 -18 0 -36z" fill="${across('#ff8a5a', '#e0402c', '#a82418')}" ${line(4)}/><path d="M-18 -20 h36 M-18 16 h36" ${line(5, '#e9b949')}/><path d="M0 18 v16" ${line(4, '#e9b949')}/>`;
  const drawn: Record<typeof kind, Record<string, string>> = {
    petals: { bit: petal('#ff9db0', 12) },
    clouds: { bit: `<g opacity=".7">${cloud('#f2ece0', 190)}</g>` },
    birds: { bit: bird },
    water: { bit: `<path d="M-40 0 Q0 -9 40 0 Q0 9 -40 0z" fill="#ffffff" opacity=".8"/>` },
    smoke: { bit: `<circle r="30" fill="${glow('#ffffffb0', '#e8e0d470', '#e8e0d400')}"/>` },
    lanterns: { bit: `<g transform="scale(.62)">${lantern}</g>`, glow: halo(palettes.fire, 34) },
  };
  const parts = drawn[kind];
  const count = { petals: 16, clouds: 5, birds: 5, water: 12, smoke: 4, lanterns: 2 }[kind];
  const ms = { petals: 14000, clouds: 60000, birds: 22000, water: 3200, smoke: 4800, lanterns: 3600 }[kind];
  const pieces = Array.from({ length: count }, (_, i): Piece[] => {
    const phase = i / count;
    // An endless way that every piece begins at another place.
    const along = (from: Piece['x'] & number, to: number, y: number, fall: number, wave: number): Piece['way'] => {
      const spot = (share: number) => ({
        x: from + (to - from) * share,
        y: y + fall * share + Math.sin(share * 12 + i) * wave,
      });
      const edge = (1 - phase) * ms;
      const steps = Array.from({ length: 9 }, (_, n) => n / 8);
      return [
        ...steps.map(
          (n) =>
            [
              n * edge,
              { ...spot(phase + n * (1 - phase)), r: n * 200 * (kind === 'petals' ? 1 : 0), a: n === 1 ? 0 : 1 },
              'line',
            ] as const,
        ),
        ...steps
          .slice(phase ? 0 : 9)
          .map(
            (n) =>
              [
                edge + 1 + n * (ms - edge - 1),
                { ...spot(n * phase), r: n * 200 * (kind === 'petals' ? 1 : 0), a: n ? 1 : 0 },
                n ? 'line' : 'jump',
              ] as const,
          ),
      ];
    };
    switch (kind) {
      case 'petals':
        return [
          { part: 'bit', way: along(-80 + at(i, 211, 700), 500 + at(i, 211, 1200), -2200 + at(i, 331, 500), 2100, 34) },
        ];
      case 'clouds':
        return [{ part: 'bit', way: along(-420, 2100, -2060 + at(i, 97, 420), 0, 6) }];
      case 'birds':
        return [
          { part: 'bit', way: along(-200 - i * 30, 1900, -1880 + i * 22 + at(1, 131, 260), -120, 18) },
          { part: 'bit', way: along(-200 - i * 30, 1900, -1874 + i * 22 + at(1, 131, 260), -120, 18) },
        ].slice(0, 1);
      case 'water': {
        const start = phase * 2400;
        return [
          {
            part: 'bit',
            x: place.x + at(i, 373, 290),
            y: place.y + at(i, 57, 150),
            way: [
              [0, { sx: 0.2, a: 0 }],
              [start, { sx: 0.2, a: 0 }],
              [start + 350, { sx: 1, a: 0.9 }],
              [start + 800, { sx: 1.5, sy: 0.4, a: 0 }],
              [ms, { sx: 0.2, a: 0 }],
            ],
          },
        ];
      }
      case 'smoke':
        return [
          {
            part: 'bit',
            ...place,
            way: [
              [0, { y: 0, s: 0.3, a: 0 }],
              [phase * 3000, { y: 0, s: 0.3, a: 0 }],
              [phase * 3000 + 600, { y: -40, s: 0.8, a: 0.8 }],
              [phase * 3000 + 1800, { y: -150, x: 40, s: 1.8, a: 0 }],
              [ms, { y: 0, x: 0, s: 0.3, a: 0 }],
            ],
          },
        ];
      default: {
        const x = place.x + [-44, 44][i];
        const y = place.y;
        return [
          {
            part: 'glow',
            x,
            y,
            way: [
              [0, { a: 0.5 }],
              [900, { a: 1 }],
              [1800, { a: 0.6 }],
              [2700, { a: 1 }],
              [ms, { a: 0.5 }],
            ],
          },
          {
            part: 'bit',
            x,
            y,
            way: [
              [0, { r: -4 }],
              [ms / 2, { r: 4 }],
            ],
          },
        ];
      }
    }
  }).flat();
  return effect(parts, { animation: { ms, loop: true, pieces } }, kind === 'clouds' ? 0.5 : 1);
}
