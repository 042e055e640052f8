// Effects of light: short ones for hits, gains and unveilings, endless ones for what waits to be touched.
import { down, line } from '../../svg';
import type { Rig } from '../rig';
import { rise, scatter, swell } from './bits';
import {
  type Action,
  around,
  column,
  dot,
  effect,
  flame,
  halo,
  hoop,
  type Palette,
  type Piece,
  petal,
  rays,
  shard,
  star,
  towards,
} from './kit';

/** What a finger leaves on the stage. */
export const touchSpark = (p: Palette): Rig =>
  effect(
    { ring: hoop(p, 30, 7), bit: star(p, 11), core: halo(p, 30) },
    {
      animation: {
        ms: 400,
        pieces: [swell('core', 0.3, 1.1, 260), swell('ring', 0.25, 1.25, 340), ...scatter('bit', 6, 10, 48, 380)],
      },
    },
    1.5,
  );

/** A blow lands, a cell opens, a thing is made. */
export function burst(p: Palette, size = 1, extra: Record<string, Palette> = {}): Rig {
  const parts: Record<string, string> = {};
  const actions: Record<string, Action> = {};
  // An entry called `animation` in `extra` would replace the main palette, since it is spread
  // afterwards.
  for (const [name, palette] of Object.entries({ animation: p, ...extra })) {
    // All palettes write into one record, so the name in front keeps their drawings apart: an
    // extra `gold` adds goldFlash beside animationFlash.
    Object.assign(parts, {
      [`${name}Flash`]: star(palette, 92 * size, 8),
      [`${name}Ring`]: hoop(palette, 70 * size, 13 * size),
      [`${name}Bit`]: star(palette, 20 * size),
      [`${name}Glow`]: halo(palette, 100 * size),
    });
    // Only the distances of the bits are multiplied by size. The scales in the ways are relative
    // to drawings that are already enlarged, so multiplying them too would count size twice.
    actions[name] = {
      ms: 620,
      pieces: [
        swell(`${name}Glow`, 0.4, 1.3, 420),
        swell(`${name}Ring`, 0.2, 1.5, 480, 40),
        {
          part: `${name}Flash`,
          way: [
            [0, { s: 0.2, r: -20, a: 1 }],
            [110, { s: 1.1, r: 4, a: 1 }, 'out'],
            [200, { s: 0.9, r: 10, a: 1 }],
            [340, { s: 0.2, r: 26, a: 0 }, 'in'],
          ],
        },
        ...scatter(`${name}Bit`, 10, 20 * size, 132 * size, 560, 50),
      ],
    };
  }
  return effect(parts, actions, size > 1 ? 0.8 : 1.1);
}

/** Growth: light falls from above, stars rise. Drawn large, since panels show it at a third of its size. */
export const pillar = (p: Palette): Rig =>
  effect(
    { beam: column(p, 120, 560), ring: hoop(p, 150, 20, 0.34), bit: star(p, 34), core: halo(p, 190) },
    {
      animation: {
        ms: 1150,
        pieces: [
          {
            part: 'beam',
            way: [
              [0, { sx: 0.1, sy: 0.3, a: 0 }],
              [140, { sx: 1.15, sy: 1.05, a: 1 }, 'out'],
              [620, { sx: 0.9, sy: 1, a: 0.9 }],
              [1000, { sx: 0.05, sy: 1.1, a: 0 }, 'in'],
            ],
          },
          swell('core', 0.5, 1.4, 800, 60, { y: -60 }),
          swell('ring', 0.3, 1.5, 700, 80),
          swell('ring', 0.3, 1.25, 700, 300),
          ...rise('bit', 14, 140, 520, 1100, 60),
        ],
      },
    },
    0.5,
  );

/** A line of light that runs along a row. */
export const streak = (p: Palette): Rig =>
  effect(
    {
      bar: `<path d="M-420 0 Q0 -34 420 0 Q0 34 -420 0z" fill="${p.edge}" opacity=".6"/><path d="M-400 0 Q0 -20 400 0 Q0 20 -400 0z" fill="${p.body}"/><path d="M-360 0 Q0 -9 360 0 Q0 9 -360 0z" fill="${p.core}"/>`,
      head: star(p, 90),
    },
    {
      animation: {
        ms: 560,
        pieces: [
          {
            part: 'bar',
            way: [
              [0, { x: -200, sx: 0.1, sy: 0.6, a: 0.4 }],
              [180, { x: 0, sx: 1.1, sy: 1.2, a: 1 }, 'out'],
              [520, { x: 160, sx: 0.7, sy: 0.05, a: 0 }],
            ],
          },
          {
            part: 'head',
            way: [
              [0, { x: -420, s: 0.4, a: 0.6 }],
              [240, { x: 320, s: 1, r: 60, a: 1 }, 'out'],
              [460, { x: 460, s: 0.1, r: 120, a: 0 }],
            ],
          },
        ],
      },
    },
    0.5,
  );

/** A wheel of rays behind something worth having. */
export function radiance(p: Palette, r = 90, names: readonly string[] = ['animation']): Rig {
  // One object under all names, so `effect` draws it once. The loop has to close without a jump:
  // the core ends as it began, and the two wheels turn by 120 degrees in opposite directions. Long
  // and short rays alternate, so a wheel looks the same only after each 60 degrees; any other turn
  // would show a jerk. The second wheel starts 15 degrees on, half the distance between two rays.
  const action: Action = {
    ms: 4000,
    loop: true,
    pieces: [
      {
        part: 'core',
        way: [
          [0, { s: 1, a: 0.75 }],
          [1000, { s: 1.12, a: 1 }],
          [2000, { s: 1, a: 0.75 }],
          [3000, { s: 1.12, a: 1 }],
          [4000, { s: 1, a: 0.75 }],
        ],
      },
      {
        part: 'rays',
        way: [
          [0, { r: 0 }],
          [2000, { r: 60 }, 'line'],
          [4000, { r: 120 }, 'line'],
        ],
      },
      {
        part: 'rays',
        r: 15,
        way: [
          [0, { r: 0, s: 0.8 }],
          [2000, { r: -60, s: 0.9 }, 'line'],
          [4000, { r: -120, s: 0.8 }, 'line'],
        ],
      },
      ...around(5, (angle, i): Piece => {
        // The glints take turns, starting at 300, 1000, 1700, 2400 and 3100. Each lasts 560, less
        // than the 700 to the next, and the last is gone at 3660, before the loop ends at 4000.
        const at = 300 + i * 700;
        // The second step at scale 0 holds the glint back; without it the star would grow slowly
        // from 0 on.
        return {
          part: 'bit',
          ...towards(angle + 20, r * 0.72),
          way: [
            [0, { s: 0, a: 0 }],
            [at, { s: 0, a: 0 }],
            [at + 260, { s: 1, r: 40, a: 1 }, 'out'],
            [at + 560, { s: 0, r: 80, a: 0 }],
            [4000, { s: 0, a: 0 }],
          ],
        };
      }),
    ],
  };
  // Twelve rays: a third of a turn looks like none.
  return effect(
    { core: halo(p, r * 0.9), rays: rays(p, r, 12), bit: star(p, r * 0.16 + 5) },
    Object.fromEntries(names.map((name) => [name, action])),
    // Soft light has nothing that could be seen more clearly.
    Math.min(1, 110 / r),
  );
}

/** Bursts over a prize of a wheel, so far from the wheel's middle: straight above it, or half a corner to the left. */
export function prizeLight(p: Palette, reach: number): Rig {
  // Builds a new action for each place, so the three clips get bones of their own. `swell` takes
  // the spot as an argument; the scattered bits get it laid over their own x and y afterwards, and
  // their ways stay as they are.
  const over = (spot: { x: number; y: number }): Action => ({
    ms: 1000,
    pieces: [
      swell('glow', 0.4, 1.5, 900, 0, spot),
      swell('ring', 0.5, 1.5, 620, 0, spot),
      swell('ring', 0.5, 1.5, 620, 260, spot),
      ...scatter('bit', 12, 30, 130, 800, 60).map((piece) => ({ ...piece, ...spot })),
    ],
  });
  // The clips share the drawings and differ in place. For a reach of 200 the bursts lie at 0,0, at
  // about -141,-141 and at 0,-200.
  return effect(
    { glow: halo(p, 84), ring: hoop(p, 60, 12), bit: star(p, 20) },
    {
      animation: over({ x: 0, y: 0 }),
      animation1: over(towards(-45, reach)),
      animation2: over(towards(0, reach)),
    },
  );
}

/** Two lights that run round a frame: cells, buttons, chosen things. */
export function frameLight(
  p: Palette,
  width: number,
  height: number,
  names: readonly string[] = ['animation'],
  roundness = 0.3,
): Rig {
  // Half measures, since the frame lies around 0,0. At least one side has to be above zero, or the
  // path below has no length to divide by.
  const [w, h] = [width / 2, height / 2];
  const r = Math.min(w, h) * roundness;
  // The lights cross each corner in a straight cut that passes just outside the rounding: for a
  // radius of 15 its middle is 4.8 from the square corner, the arc 6.2.
  const cut = r * 0.45;
  // Leaves the tag open, so that each use adds its stroke and closes it. The radius grows with the
  // box, which keeps the corners concentric.
  const box = (grow: number) =>
    `<rect x="${-w - grow}" y="${-h - grow}" width="${(w + grow) * 2}" height="${(h + grow) * 2}" rx="${r + grow}" fill="none"`;
  const ms = 1800;
  // Clockwise from the top left, two points per corner. The first point comes again at the end, so
  // the way closes and the loop has no jump.
  const corners = [
    [cut - w, -h],
    [w - cut, -h],
    [w, cut - h],
    [w, h - cut],
    [w - cut, h],
    [cut - w, h],
    [-w, h - cut],
    [-w, cut - h],
    [cut - w, -h],
  ];
  const steps = corners.map(([x, y], i) => (i ? Math.hypot(x - corners[i - 1][0], y - corners[i - 1][1]) : 0));
  const total = steps.reduce((sum, step) => sum + step);
  // Spreads the time by length, so the lights keep one speed on long and short sides. For a frame
  // of 200 by 100 with roundness 0.3, the top side takes 186.5 of about 584, and its end is
  // reached at about 575 ms. An offset of -1 mirrors each point through the middle: the second
  // light runs in the same direction, half a round away.
  const round = (offset: number): Piece['way'] => {
    let at = 0;
    return corners.map(([x, y], i) => {
      // Adds up while `map` runs in order. The sum ends at `total`, so the last step falls on
      // `ms`.
      at += steps[i];
      return [(at / total) * ms, { x: x * offset, y: y * offset, r: i * 45 }, 'line'] as const;
    });
  };
  const action: Action = {
    ms,
    loop: true,
    pieces: [
      {
        part: 'frame',
        way: [
          [0, { a: 0.55 }],
          [ms / 2, { a: 1 }],
          [ms, { a: 0.55 }],
        ],
      },
      { part: 'comet', way: round(1) },
      { part: 'comet', way: round(-1) },
    ],
  };
  return effect(
    {
      frame: `${box(3)} ${line(11, `${p.edge}`)} opacity=".32"/>${box(1)} ${line(5.5, p.body)} opacity=".85"/>${box(0)} ${line(2.2, p.core)}/>`,
      comet: `${halo(p, 22)}${star(p, 15)}`,
    },
    Object.fromEntries(names.map((name) => [name, action])),
    1.2,
  );
}

/** Comes down from the sky on everybody who stands there. */
export function storm(p: Palette, kind: 'shard' | 'flame' | 'bolt'): Rig {
  // Its foot is at y 0 and its top at -420, so it needs no fall: it is switched on at full length.
  const bolt = `<path d="M10 -420 L-34 -220 L0 -226 L-40 0 L46 -258 L10 -250 L50 -420z" fill="${p.body}" ${line(7, p.edge)}/><path d="M14 -400 L-10 -236 L14 -238 L-16 -90 L28 -252 L2 -246 L34 -400z" fill="${p.core}"/>`;
  const drops = Array.from({ length: 7 }, (_, i): Piece[] => {
    // Three and seven share no divisor, so every place is used once, in a scattered order: -174,
    // 0, 174, -58, 116, -116, 58.
    const x = ((i * 3) % 7) * 58 - 174;
    const at = i * 80;
    // When splash and bits begin. The last drop starts at 480 and lands at 670 at the latest, so a
    // splash of 320 is over at 990, before the clip ends at 1050.
    const land = at + (kind === 'bolt' ? 40 : 190);
    // A bolt jumps to full light, dims to half after 70, flares again at 110 and fades by 220; the
    // sign of sx mirrors every other one. The rest wait unseen 90 to the right and 380 up until
    // their turn. That path leans about 13 degrees, so a tilt of 14 lays them along it.
    const fall: Piece =
      kind === 'bolt'
        ? {
            part: 'drop',
            x,
            way: [
              [0, { a: 0 }],
              [at, { a: 1, sx: i % 2 ? 0.62 : -0.62 }, 'jump'],
              [at + 70, { a: 0.5 }],
              [at + 110, { a: 1 }],
              [at + 220, { a: 0 }],
            ],
          }
        : {
            part: 'drop',
            x,
            r: 14,
            way: [
              [0, { x: 90, y: -380, a: 0 }],
              [at, { x: 90, y: -380, a: 1 }, 'jump'],
              [land, { x: 0, y: 0, a: 1 }, 'in'],
              [land + 60, { a: 0, s: 0.6 }],
            ],
          };
    return [
      fall,
      swell('splash', 0.2, 1.1, 320, land, { x, y: i % 2 ? 8 : -6 }),
      ...scatter('bit', 3, 4, 62, 300, land, -60).map((bit) => ({ ...bit, x })),
    ];
  });
  // Shards and flames are drawn with the tip up, so they are turned to fall tip first. `replace`
  // changes only the first match, which suffices because a shard is a single path; a flame has
  // three and is wrapped in a group. If the shard's markup began otherwise, the turn would be lost
  // without an error.
  return effect(
    {
      drop:
        kind === 'bolt'
          ? bolt
          : kind === 'shard'
            ? shard(p, 60).replace('<path', '<path transform="rotate(180)"')
            : `<g transform="rotate(180)">${flame(p, 74)}</g>`,
      splash: hoop(p, 46, 10, 0.4),
      bit: star(p, 13),
    },
    { animation: { ms: 1050, pieces: drops.flat() } },
    0.9,
  );
}

/** Flies to the right until somebody takes it away. */
export const missile = (p: Palette, head: 'ball' | 'arrow' = 'ball'): Rig =>
  effect(
    {
      tail: `<path d="M20 -22 Q-70 -20 -150 0 Q-70 20 20 22z" fill="${p.edge}" opacity=".7"/><path d="M16 -14 Q-60 -12 -112 0 Q-60 12 16 14z" fill="${p.body}"/>`,
      head:
        head === 'ball'
          ? `${halo(p, 62)}${dot(p, 30)}`
          : `<path d="M-90 0 H50" ${line(12)}/><path d="M-90 0 H50" ${line(6, '#b98550')}/><path d="M40 -16 L88 0 L40 16z" fill="${down('#ffffff', p.body)}" ${line(5)}/><path d="M-96 -14 l26 8 v12 l-26 8 l8 -14z" fill="${p.edge}" ${line(4)}/>`,
      bit: star(p, 13),
    },
    {
      animation: {
        ms: 320,
        loop: true,
        pieces: [
          {
            part: 'tail',
            way: [
              [0, { sx: 1, sy: 1 }],
              [160, { sx: 1.2, sy: 0.78 }],
            ],
          },
          ...[0, 1, 2].map(
            (i): Piece => ({
              part: 'bit',
              y: i * 14 - 14,
              way: [
                [0, { x: -10 - i * 20, a: 1, s: 1 }],
                [310, { x: -150 - i * 12, a: 0, s: 0.3 }, 'line'],
              ],
            }),
          ),
          {
            part: 'head',
            way: [
              [0, { s: 1 }],
              [160, { s: 1.1, r: head === 'ball' ? 20 : 0 }],
            ],
          },
        ],
      },
    },
    1,
  );

/** Health, courage, calm: leaves and lights rise round the figure. */
export const blessing = (p: Palette): Rig =>
  effect(
    {
      ring: hoop(p, 74, 9, 0.36),
      leaf: petal(p.body, 17),
      plus: `<path d="M-6 -18 h12 v12 h12 v12 h-12 v12 h-12 v-12 h-12 v-12 h12z" fill="${p.core}" ${line(4, p.edge)}/>`,
      beam: column(p, 60, 240),
    },
    {
      animation: {
        ms: 1000,
        pieces: [
          {
            part: 'beam',
            way: [
              [0, { sx: 0.3, a: 0 }],
              [200, { sx: 1, a: 0.7 }, 'out'],
              [600, { a: 0.5 }],
              [940, { sx: 0.5, a: 0 }],
            ],
          },
          swell('ring', 0.3, 1.2, 800),
          ...rise('leaf', 8, 70, 230, 950),
          ...rise('plus', 5, 54, 210, 950, 90),
        ],
      },
    },
    1,
  );

/** A dome that keeps harm away, as long as it lasts. */
export const shield = (p: Palette): Rig =>
  effect(
    {
      dome: `<path d="M-92 0 Q-96 -210 0 -216 Q96 -210 92 0 Q0 34 -92 0z" fill="${down(`${p.core}90`, `${p.body}38`, `${p.edge}70`)}"/><path d="M-92 0 Q-96 -210 0 -216 Q96 -210 92 0" fill="none" ${line(7, p.body)}/><path d="M-68 -90 Q-60 -170 -14 -188" fill="none" ${line(9, '#ffffff')} opacity=".8"/>`,
      ring: hoop(p, 92, 8, 0.3),
      bit: star(p, 14),
    },
    {
      animation: {
        ms: 1600,
        loop: true,
        pieces: [
          {
            part: 'dome',
            way: [
              [0, { a: 0.7, s: 1 }],
              [800, { a: 1, s: 1.03 }],
              [1600, { a: 0.7, s: 1 }],
            ],
          },
          {
            part: 'ring',
            way: [
              [0, { a: 0.9, s: 1 }],
              [800, { a: 0.5, s: 1.1 }],
              [1600, { a: 0.9, s: 1 }],
            ],
          },
          ...[-60, 10, 66].map(
            (x, i): Piece => ({
              part: 'bit',
              x,
              y: -60 - i * 50,
              way: [
                [0, { a: 0, s: 0 }],
                [200 + i * 400, { a: 0, s: 0 }],
                [400 + i * 400, { a: 1, s: 1, r: 45 }],
                [640 + i * 400, { a: 0, s: 0, r: 90 }],
                [1600, { a: 0, s: 0 }],
              ],
            }),
          ),
        ],
      },
    },
    1,
  );

/** Burns on, with a little smoke of sparks. */
export const fire = (p: Palette, size = 90, names: readonly string[] = ['animation']): Rig => {
  // The three flames share one drawing but change at different times, so they do not sway in step.
  // The bits have faded at 700, 610 and 520, before the loop ends at 720, so their return to the
  // foot is not seen. `size` multiplies places only, as the drawings have it already: for 90 the
  // bits rise from -54 to -153.
  const action: Action = {
    ms: 720,
    loop: true,
    pieces: [
      {
        part: 'core',
        y: -size * 0.3,
        way: [
          [0, { s: 1, a: 0.8 }],
          [360, { s: 1.12, a: 1 }],
          [720, { s: 1, a: 0.8 }],
        ],
      },
      {
        part: 'flame',
        x: -size * 0.34,
        way: [
          [0, { sx: 0.66, sy: 0.7, k: 6 }],
          [240, { sx: 0.6, sy: 0.86, k: -8 }],
          [480, { sx: 0.72, sy: 0.62, k: 4 }],
        ],
      },
      {
        part: 'flame',
        x: size * 0.34,
        way: [
          [0, { sx: 0.6, sy: 0.84, k: -6 }],
          [200, { sx: 0.72, sy: 0.6, k: 8 }],
          [500, { sx: 0.62, sy: 0.8, k: -4 }],
        ],
      },
      {
        part: 'flame',
        way: [
          [0, { sx: 1, sy: 1, k: 4 }],
          [180, { sx: 0.92, sy: 1.14, k: -5 }],
          [400, { sx: 1.06, sy: 0.94, k: 6 }],
          [560, { sx: 0.95, sy: 1.1, k: -3 }],
        ],
      },
      ...[-20, 6, 24].map(
        (x, i): Piece => ({
          part: 'bit',
          x,
          way: [
            [0, { y: -size * 0.6, a: 0.9, s: 1 }],
            [700 - i * 90, { y: -size * 1.7, x: x / 2, a: 0, s: 0.3 }, 'line'],
          ],
        }),
      ),
    ],
  };
  return effect(
    { core: halo(p, size * 0.9), flame: flame(p, size), bit: dot(p, size * 0.06 + 2) },
    Object.fromEntries(names.map((name) => [name, action])),
    1,
  );
};

/** A ring on the ground with lights that circle: the mark of whatever lasts on a figure. */
export const aura = (p: Palette, r = 78): Rig =>
  effect(
    { ring: hoop(p, r, 8, 0.36), bit: star(p, 15), core: `<g transform="scale(1 .36)">${halo(p, r)}</g>` },
    {
      animation: {
        ms: 2000,
        loop: true,
        pieces: [
          {
            part: 'core',
            way: [
              [0, { a: 0.6 }],
              [1000, { a: 1 }],
              [2000, { a: 0.6 }],
            ],
          },
          {
            part: 'ring',
            way: [
              [0, { s: 0.96, a: 0.9 }],
              [1000, { s: 1.06, a: 0.6 }],
              [2000, { s: 0.96, a: 0.9 }],
            ],
          },
          ...around(4, (angle): Piece => ({ part: 'bit', way: circle(angle, r, r * 0.36, 2000) })),
        ],
      },
    },
    1,
  );

/** Once round an ellipse. */
export const circle = (angle: number, wide: number, high: number, ms: number): Piece['way'] =>
  Array.from({ length: 9 }, (_, i) => {
    // Nine points make eight steps: the last lies a full turn on and falls on the first, so a loop
    // closes.
    const { x, y } = towards(angle + i * 45, 1);
    // y runs from -1 at the back to 1 at the front, so a light has scale 0.78 behind and 1.22 in
    // front, as if nearer. The steps are straight, which gives an eight-sided figure inside the
    // ellipse; with ms 2000 each takes 250.
    return [(i * ms) / 8, { x: x * wide, y: y * high, s: 1 + y * 0.22 }, 'line'] as const;
  });

/** Draws in whatever comes near: a way to another place. */
export function vortex(p: Palette, r = 90): Rig {
  // The arm is repeated at 0, 120 and 240 degrees. The paths carry no fill, so that the groups
  // around them can colour the same string twice.
  const arm = around(
    3,
    (angle) =>
      `<path d="M0 0 Q${r * 0.5} ${-r * 0.1} ${r * 0.62} ${-r * 0.66} Q${r * 0.2} ${-r * 1.05} ${-r * 0.3} ${-r * 0.9} Q${r * 0.3} ${-r * 0.8} ${r * 0.3} ${-r * 0.4} Q${r * 0.24} ${-r * 0.1} 0 0z" transform="rotate(${angle})"/>`,
  ).join('');
  const turn: Piece['way'] = [
    [0, { r: 0 }],
    [800, { r: 120 }, 'line'],
    [1600, { r: 240 }, 'line'],
    [2400, { r: 360 }, 'line'],
  ];
  // Inside `map`, r is the angle of a step and hides the radius of the vortex. Negating it turns
  // the inner arms backwards, and both sets end on a whole turn, so the loop closes.
  const action: Action = {
    ms: 2400,
    loop: true,
    pieces: [
      { part: 'core', way: [[0, { a: 1 }]] },
      { part: 'arms', way: turn },
      { part: 'inner', way: turn.map(([ms, { r = 0 }, reach]) => [ms, { r: r * -1, s: 0.6 }, reach]) },
    ],
  };
  // Both names hold the same object, so `effect` makes one clip for them.
  return effect(
    {
      core: halo(p, r * 1.1),
      arms: `<g fill="${p.edge}" opacity=".8">${arm}</g>`,
      inner: `<g fill="${p.core}">${arm}</g>`,
    },
    { animation: action, idle: action },
    1,
  );
}

/** Rockets that open one after another. */
export function fireworks(palettes: readonly Palette[]): Rig {
  const spots = [
    [-150, -260],
    [140, -330],
    [0, -190],
    [-90, -400],
    [180, -170],
  ];
  const parts = Object.fromEntries(
    palettes.flatMap((p, i) => [
      [`bit${i}`, star(p, 18)],
      [`trail${i}`, dot(p, 9)],
      [`core${i}`, halo(p, 70)],
    ]),
  );
  const pieces = spots.flatMap(([x, y], i): Piece[] => {
    // Colours repeat when there are fewer than five: with three, the fourth rocket takes the first
    // again. At least one palette is needed, since an empty list gives NaN here and names parts
    // that do not exist.
    const kind = i % palettes.length;
    const at = i * 260;
    // A rocket climbs for 360 but the next starts after 260, so two are in the air for a while.
    // The last opens at 1400, and its bits, given 820, end at 2220, within the 2300 of the clip.
    const open = at + 360;
    // The trail travels, so its y is in the way and only x on the piece; it waits unseen at 120
    // and is gone 40 after opening. What bursts belongs to the spot, so x and y are laid over each
    // of those pieces.
    return [
      {
        part: `trail${kind}`,
        x,
        way: [
          [0, { y: 120, a: 0 }],
          [at, { y: 120, a: 1 }, 'jump'],
          [open, { y, a: 1, sy: 2 }, 'out'],
          [open + 40, { a: 0 }],
        ],
      },
      ...[
        swell(`core${kind}`, 0.3, 1.5, 500, open),
        ...scatter(`bit${kind}`, 12, 8, 130, 820, open),
        ...scatter(`bit${kind}`, 8, 6, 78, 700, open, 20),
      ].map((piece) => ({ ...piece, x, y })),
    ];
  });
  return effect(parts, { animation: { ms: 2300, pieces } }, 0.9);
}
