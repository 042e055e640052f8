// Life over the painted city: smoke and sparks, flags, boats, ripples. Measured in the picture's pixels from its lower left
// corner, each in its own place there.
import { citySize } from '../../scenery/cityGround';
import { buildings, type Cloth } from '../../scenery/cityHouses';
import { boat, cloth, skiff } from '../../scenery/parts';
import { at, fade, glow, line, range, turn } from '../../svg';
import type { Rig } from '../rig';
import { cloud, effect, halo, type Piece, palettes, petal, type Step, star, type Way } from './kit';

/**
 * The height turns picture rows into rig rows in `up`; the width spreads clouds and petals over
 * the whole picture.
 */
const [width, height] = citySize;
/**
 * Milliseconds between the end of one pass and the start of the next in `cycle`, about one frame
 * at 60 a second.
 */
const FRAME = 17;

/** An endless way on which every piece begins somewhere else. It must be out of sight at both ends. */
function cycle(ms: number, phase: number, spot: (share: number) => Step, steps = 10): Way {
  // The moment when a pass ends and the next begins. With ms 4800 and phase 0.25 it is 3600: the
  // piece starts a quarter along its way and has three quarters left.
  const turnAt = (1 - (phase % 1)) * ms;
  const shares = Array.from({ length: steps + 1 }, (_, i) => i / steps);
  // A share is reached when the clock has run from `phase` to it, wrapping at the end of the loop.
  // Shares 0 and 1 therefore fall on the same moment. `phase` should lie between 0 and 1, as a
  // larger one would give negative times.
  const keys = shares.map((share) => [((share + 1 - phase) % 1) * ms, spot(share), 'line'] as const);
  // The last share would collide with the first, so it is taken out here and put back one FRAME
  // earlier: at 3583 in the example, with the new start at 3600. In between the piece races back
  // over its whole way, which is why it has to be invisible at both ends.
  const end = keys.pop()!;
  // Wrapping has left the keys out of order, so they are sorted by time. The floor of 0 keeps the
  // moved key from falling before the loop when the turn comes very early.
  return [...keys, [Math.max(turnAt - FRAME, 0), end[1], 'line'] as const].sort(([a], [b]) => a - b);
}

/**
 * Picture rows count from the top, the rig's from the lower edge with negative values above it:
 * the bottom row becomes 0, the top row -height.
 */
const up = (y: number) => y - height;
const puff = `<circle r="30" fill="${glow('#ffffffc8', '#f4efe670', '#e8e0d400')}"/>`;
/**
 * Opacity for a pass: full from a share of 0.2 to about 0.58, and 0 at both ends, as `cycle`
 * demands.
 */
const arch = (share: number) => Math.min(1, share * 5, (1 - share) * 2.4);

/** Rises, grows and is gone. */
const smoke = (x: number, y: number, ms: number, { count = 6, size = 1, far = 190 } = {}): Piece[] =>
  range(count).map((i) => ({
    part: 'puff',
    x,
    y: up(y),
    way: cycle(ms, i / count, (t) => ({
      x: 56 * t * t * size + Math.sin(t * 7 + i) * 7,
      y: -far * t * size,
      s: (0.28 + t * 1.5) * size,
      a: arch(t) * 0.85,
    })),
  }));

/**
 * The start is scattered to both sides of x by fixed arithmetic instead of chance, so each build
 * gives the same picture. With wide = 40 the first three begin at -40, -2.4 and 35.2. Steps of
 * 0.37 in phase keep them from rising together.
 */
const sparks = (part: string, x: number, y: number, ms: number, { count = 6, wide = 40, far = 100 } = {}): Piece[] =>
  range(count).map((i) => ({
    part,
    x: x + (((i * 47) % 100) / 50 - 1) * wide,
    y: up(y),
    way: cycle(ms, (i * 0.37) % 1, (t) => ({
      x: Math.sin(t * 9 + i * 2) * 12,
      y: -far * t,
      s: 1 - t * 0.5,
      a: arch(t),
    })),
  }));

/**
 * The sine is 0 at both ends of the pass and 1 in its middle, so a ripple widens, is brightest
 * halfway at 0.9 and is gone before it starts anew.
 */
const glimmer = (x: number, y: number, ms: number, phase: number): Piece => ({
  part: 'glimmer',
  x,
  y: up(y),
  way: cycle(ms, phase, (t) => ({ sx: 0.3 + t * 1.1, a: Math.max(0, Math.sin(t * Math.PI)) * 0.9 }), 6),
});
const ripple = `<path d="M-34 0 Q0 -7 34 0 Q0 7 -34 0z" fill="#ffffff"/>`;

/** Cloths of some buildings, each in its own wind. */
function flags(numbers: readonly number[]): Rig {
  // Filled while the pieces are being made, so it must not be read before flatMap is done. Each
  // cloth has a part of its own, because colour, mark and scale differ.
  const parts: Record<string, string> = {};
  const ms = 2400;
  const pieces = numbers.flatMap((number) => {
    const { x, y, size, cloths = [] } = buildings[number];
    return cloths.map((one: Cloth, i): Piece => {
      const part = `cloth${number}${i}`;
      // A negative side mirrors the cloth through its horizontal scale; the size of the house
      // counts in both directions.
      parts[part] = at(0, 0, cloth(one.colour, one.mark), `${one.size * size * one.side} ${one.size * size}`);
      // `at` is a share of the loop here and hides the imported function of that name. Skew and
      // turn take the sign of the side, so that mirrored cloths blow in mirrored fashion.
      const blow = (at: number, k: number, sx: number) =>
        [at * ms, { k: k * one.side, sx, r: k * 0.3 * one.side }] as const;
      // Delays the inner beats by 0, 0.06 or 0.12 of the loop. The latest comes at 0.87, still
      // inside it, and the first key stays at 0.
      const late = (i % 3) * 0.06;
      return {
        part,
        x: x + one.x * size,
        y: up(y + one.y * size),
        way: [blow(0, -5, 1), blow(0.25 + late, 6, 0.92), blow(0.5 + late, -3, 1.03), blow(0.75 + late, 7, 0.94)],
      };
    });
  });
  return effect(parts, { animation: { ms, loop: true, pieces } });
}

/**
 * `ms` must be the same number that the pieces' ways were made for; otherwise a `cycle` is cut off
 * or stands still at its end.
 */
const alive = (parts: Record<string, string>, ms: number, pieces: Piece[], sharpness = 1) =>
  effect(parts, { animation: { ms, loop: true, pieces } }, sharpness);

/**
 * The keys lie on the quarters of a 6800 ms loop, the length judian7 uses; change both together.
 */
const bob = (part: string, x: number, y: number, far: number): Piece => ({
  part,
  x,
  y: up(y),
  way: [
    [0, { r: -1.2 }],
    [1700, { x: far * 0.5, y: 4, r: 1.4 }],
    [3400, { x: far, y: -1, r: -1 }],
    [5100, { x: far * 0.5, y: 4, r: 1.2 }],
  ],
});

/**
 * Names are given by position in `buildings`, and the gaps skip houses that need no name here. INN
 * is 4 and SWORDS 11, so reordering that list moves smoke and lights to other houses.
 */
const [FARM, PLATFORM, TOWER, , INN, , POOL, ARENA, FORGE, , GROCERY, SWORDS] = range(buildings.length);
/**
 * Turns a place measured on the house's own drawing into picture pixels: at a size of 0.5, an
 * offset of 67 becomes 33.5. What hangs on a house this way follows when it is moved or resized.
 */
const spotOf = (number: number, x: number, y: number) => {
  const one = buildings[number];
  return [one.x + x * one.size, one.y + y * one.size] as const;
};

const wing = (side: number) =>
  `<path d="M0 0 Q${side * 12} -18 ${side * 20} -8 Q${side * 20} 4 0 2z M0 2 Q${side * 14} 8 ${side * 11} 16 Q${side * 4} 16 0 4z" fill="#ffd65a" ${line(2.4)}/>`;
const butterfly = (x: number, y: number, phase: number): Piece => ({
  part: 'butterfly',
  x,
  y: up(y),
  way: range(25).map((i) => {
    // One full turn in 24 steps of 333 ms, 7992 in all, which fits the 8000 ms loop. x swings once
    // while y swings twice, which draws a lying eight, and the last key is back at the first
    // place.
    const t = i / 24 + phase;
    // Folds and opens the wings by width alone. The first and last keys are both even, so the beat
    // closes with the loop.
    const beat = i % 2 ? 0.35 : 1;
    return [
      i * 333,
      { x: Math.sin(t * 6.283) * 70, y: Math.sin(t * 12.566) * 26, sx: beat, r: Math.cos(t * 6.283) * 16 },
      'line',
    ];
  }),
});

/**
 * Functions rather than finished rigs, so that only the one asked for is built.
 */
const lives: Record<string, () => Rig> = {
  far1: () =>
    alive(
      { cloud: fade(0.8, cloud('#f4f4f2', 96)) },
      90_000,
      range(5).map((i) => ({
        part: 'cloud',
        y: up(600 + ((i * 67) % 150)),
        way: cycle(
          90_000,
          i / 5 + 0.08,
          (t) => ({ x: -260 + t * (width + 100), s: 0.55 + (i % 3) * 0.24, a: Math.min(1, t * 12, (1 - t) * 12) }),
          16,
        ),
      })),
      0.7,
    ),
  // All birds share one phase, which keeps the flock together, and 60 steps, so that t * 60 counts
  // the keys and the wings change at each one. Adding i puts neighbours out of beat.
  far2: () =>
    alive(
      { bird: `<path d="M-20 -5 Q-9 -17 0 0 Q9 -17 20 -5 Q9 -8 0 7 Q-9 -8 -20 -5z" fill="#46566c"/>` },
      26_000,
      range(7).map((i) => {
        // Distance from the bird in the middle, which flies ahead; the others fall back by 30 for
        // each place, which makes a wedge.
        const beside = Math.abs(i - 3);
        return {
          part: 'bird',
          x: -beside * 30 - (i > 3 ? 12 : 0),
          y: up(700 + (i - 3) * 20),
          way: cycle(
            26_000,
            0.4,
            (t) => ({
              x: -60 + t * 1500,
              y: -90 * Math.sin(t * 3),
              sx: 0.8,
              sy: Math.round(t * 60 + i) % 2 ? 0.9 : 0.3,
              a: Math.min(1, t * 12, (1 - t) * 12),
            }),
            60,
          ),
        };
      }),
    ),
  // A quarter of the sideways offset is added to the row, so the field of ripples slants downwards
  // to the right.
  txxiaoxi: () =>
    alive(
      { glimmer: ripple },
      4200,
      range(18).map((i) =>
        glimmer(30 + ((i * 173) % 420), 1760 + ((i * 97) % 320) + ((i * 173) % 420) * 0.25, 4200, (i * 0.29) % 1),
      ),
    ),
  judian7: () =>
    alive({ boat: at(0, 0, boat, 0.94), skiff: at(0, 0, skiff, 0.9) }, 6800, [
      bob('boat', 150, 1880, 16),
      bob('skiff', 320, 1996, -10),
    ]),
  judian1: () => {
    const [x, y] = spotOf(FORGE, 67, -196);
    const [a, b] = spotOf(FORGE, 110, -18);
    return alive(
      { puff, spark: `<g transform="scale(.5)">${star(palettes.fire, 13)}</g>`, fire: halo(palettes.fire, 46) },
      4800,
      [
        {
          part: 'fire',
          x: a,
          y: up(b),
          way: range(12).map((i) => [i * 400, { s: 0.8 + ((i * 7) % 5) * 0.08, a: 0.5 + ((i * 3) % 4) * 0.12 }]),
        },
        ...smoke(x, y, 4800),
        ...sparks('spark', a, b, 4800, { count: 9, wide: 24, far: 90 }),
      ],
    );
  },
  judian2: () => flags([ARENA]),
  judian6: () => flags([PLATFORM, INN]),
  // Petals start 96 above the water and fall 96, so they fade out at its surface.
  judian3: () => {
    const [x, y] = spotOf(POOL, 0, -6);
    return alive({ glimmer: ripple, spark: star(palettes.ice, 11), petal: petal('#ff9db8', 8) }, 4800, [
      ...range(6).map((i) => glimmer(x - 60 + i * 26, y - 14 + ((i * 17) % 34), 4800, (i * 0.37) % 1)),
      ...sparks('spark', x + 20, y, 4800, { count: 6, wide: 70, far: 66 }),
      ...range(5).map(
        (i): Piece => ({
          part: 'petal',
          x: x - 84 + i * 18,
          y: up(y - 96),
          way: cycle(4800, i / 5, (t) => ({ x: t * 40 + Math.sin(t * 9 + i) * 12, y: t * 96, r: t * 300, a: arch(t) })),
        }),
      ),
    ]);
  },
  judian4: () => {
    const [x, y] = spotOf(SWORDS, 0, -160);
    return alive(
      { light: halo(palettes.dark, 92), mote: star({ core: '#ffffff', body: '#e4d0ff', edge: '#a87af0' }, 10) },
      4000,
      [
        {
          part: 'light',
          x,
          y: up(y),
          way: [
            [0, { s: 0.86, a: 0.35 }],
            [2000, { s: 1.12, a: 0.7 }],
          ],
        },
        ...sparks('mote', x, y + 70, 4000, { count: 8, wide: 62, far: 150 }),
      ],
    );
  },
  // The second smoke stands at fixed picture pixels and does not follow any house.
  judian5: () => {
    const [x, y] = spotOf(GROCERY, -84, -40);
    return alive({ puff }, 3600, [
      ...smoke(x, y, 3600, { count: 4, size: 0.42, far: 130 }),
      ...smoke(1010, 1490, 3600, { count: 4, size: 0.4, far: 130 }),
    ]);
  },
  judian8: () => {
    const [x, y] = spotOf(FARM, -112, -34);
    // Each spoke runs through the hub, so four of them make eight arms. The dark, wider stroke
    // comes first and remains as an outline around the brown one.
    const spokes = [0, 45, 90, 135].map((a) =>
      turn(a, `<path d="M-42 0 H42" ${line(7)}/><path d="M-42 0 H42" ${line(3, '#b57b45')}/>`),
    );
    const wheel = `<circle r="36" fill="none" ${line(13)}/><circle r="36" fill="none" ${line(6.5, '#b57b45')}/>${spokes.join('')}<circle r="7" fill="#edbf52" ${line(3)}/>`;
    return alive({ wheel }, 9000, [
      {
        part: 'wheel',
        x,
        y: up(y),
        way: [
          [0, { r: 0 }],
          [8999, { r: 360 }, 'line'],
        ],
      },
    ]);
  },
  judian9: () =>
    alive({ puff }, 6400, [
      ...smoke(196, 968, 6400, { count: 5, size: 0.5, far: 240 }),
      ...smoke(1140, 976, 6400, { count: 5, size: 0.46, far: 240 }),
      ...smoke(1300, 1140, 6400, { count: 5, size: 0.5, far: 240 }),
    ]),
  judian10: () => {
    // The light sits on this spot; the two wisps drift below it in opposite directions, half a
    // loop apart.
    const [x, y] = spotOf(TOWER, 0, -512);
    return alive({ light: halo(palettes.gold, 54), wisp: fade(0.75, cloud('#ffffff', 60)) }, 12_000, [
      {
        part: 'light',
        x,
        y: up(y),
        way: range(6).map((i) => [i * 2000, { s: i % 2 ? 1.15 : 0.8, a: i % 2 ? 0.9 : 0.45 }]),
      },
      ...range(2).map(
        (i): Piece => ({
          part: 'wisp',
          x,
          y: up(y + 150 + i * 130),
          way: cycle(12_000, i * 0.5, (t) => ({
            x: (i ? 1 : -1) * (t * 260 - 130),
            y: Math.sin(t * 6) * 6,
            a: Math.min(1, t * 4, (1 - t) * 4),
          })),
        }),
      ),
    ]);
  },
  judian11: () =>
    alive({ butterfly: `<g transform="scale(.7)">${wing(1)}${wing(-1)}</g>` }, 8000, [
      butterfly(820, 1560, 0),
      butterfly(440, 1420, 0.4),
      butterfly(1260, 1560, 0.7),
      butterfly(1040, 1960, 0.2),
    ]),
  /** Before everything else: what the wind carries through the streets. */
  screen: () =>
    alive(
      { petal: petal('#ff9db8', 11), leaf: petal('#f6b45a', 10) },
      16_000,
      range(22).map((i) => ({
        part: i % 5 ? 'petal' : 'leaf',
        x: (i * 389) % width,
        y: up(640 + ((i * 271) % 900)),
        way: cycle(
          16_000,
          (i * 0.31) % 1,
          (t) => ({
            x: t * 420 + Math.sin(t * 11 + i) * 36,
            y: t * 620 + Math.sin(t * 17 + i) * 16,
            r: t * 720 + i * 40,
            sx: Math.cos(t * 21 + i) * 0.5 + 0.6,
            a: Math.min(1, t * 8, (1 - t) * 8),
          }),
          20,
        ),
      })),
    ),
};

export const cityNames = Object.keys(lives);

/** The background animation of that name; unknown ones are carried by the wind. */
export const cityLife = (name: string): Rig => (lives[name] ?? lives.screen)();
