// Effects that are things: a pointing hand, an egg, boats, clouds, banners.
import { across, ball, down, glow, ink, line, tint } from '../../svg';
import type { Rig } from '../rig';
import {
  type Action,
  around,
  cloud,
  column,
  dot,
  effect,
  halo,
  hoop,
  type Palette,
  type Piece,
  palettes,
  petal,
  rays,
  star,
  towards,
} from './kit';
import { circle } from './light';

/**
 * Every name gets the very same Action object, so changing one entry in place would change the
 * others too. A name listed twice collapses into one key.
 */
const all = (names: readonly string[], action: Action) => Object.fromEntries(names.map((name) => [name, action]));

/** Points at its origin; "animation2" draws a line instead of tapping. */
export function hand(): Rig {
  const skin = '#ffe3c8';
  // The transform leaves the fingertip within a few units of the origin, with the rest of the hand
  // running down and to the right. A pose of x 0, y 0 therefore means that the finger touches the
  // target, and a redrawn hand must keep its tip there.
  const finger = `<g transform="translate(8 6) rotate(-28)"><path d="M-10 2 q10 -12 20 0 v52 q10 -8 18 0 q10 -4 16 4 q10 -2 12 10 v34 q-2 30 -34 30 q-28 0 -38 -22 l-22 -32 q-2 -12 10 -12 l18 12z" fill="${down('#fff6ea', skin)}" ${line(6)}/><path d="M28 58 v22 M44 62 v20" fill="none" ${line(4.5, '#c98d6c')}/><path d="M-16 128 h64 l4 30 h-72z" fill="${across('#e0573c', '#b3382c')}" ${line(6)}/><path d="M-18 128 h68" ${line(8, '#e9b949')}/></g>`;
  // Builds one ring that stays hidden until "at", jumps into view there and spreads for 460 ms.
  // The calls with 340 and 480 end at 800 and 940, inside the 1000 ms loop, so "at" has to stay at
  // 540 or less. The first ring starts 20 ms after the hand lands at 320.
  const ring = (at: number): Piece => ({
    part: 'ring',
    way: [
      [0, { s: 0.2, a: 0 }],
      [at, { s: 0.25, a: 1 }, 'jump'],
      [at + 460, { s: 1.2, a: 0 }, 'out'],
    ],
  });
  // In "animation2" the hand slides from (-50, -50) to (50, 50) and fades out on the spot by 1500.
  // It stays hidden until 1700, so its return to the start is not seen when the loop begins again.
  return effect(
    { ring: hoop(palettes.gold, 44, 9), hand: finger },
    {
      animation: {
        ms: 1000,
        loop: true,
        pieces: [
          ring(340),
          ring(480),
          {
            part: 'hand',
            way: [
              [0, { x: 14, y: 18, r: 4 }],
              [320, { x: 0, y: 0, s: 0.94, r: 0 }, 'in'],
              [420, { x: 0, y: 0, s: 0.92 }],
              [760, { x: 14, y: 18, s: 1, r: 4 }, 'out'],
            ],
          },
        ],
      },
      animation2: {
        ms: 1700,
        loop: true,
        pieces: [
          {
            part: 'hand',
            way: [
              [0, { x: -50, y: -50, a: 0 }],
              [160, { a: 1, s: 0.94 }],
              [1200, { x: 50, y: 50, s: 0.94, a: 1 }],
              [1500, { a: 0, s: 1 }],
              [1700, { x: 50, y: 50, a: 0 }],
            ],
          },
        ],
      },
    },
    1.1,
  );
}

/** Stars that circle over a stunned head. */
export const dizzy = (): Rig =>
  effect(
    {
      star: star(palettes.gold, 19, 5).replace('<path', `<path ${line(4)}`),
      swirl: hoop({ core: '#fff', body: '#ffe9a0', edge: '#e0b050' }, 46, 4, 0.3),
    },
    {
      animation: {
        ms: 1100,
        loop: true,
        pieces: [
          { part: 'swirl', way: [[0, { a: 0.6 }]] },
          ...around(3, (angle): Piece => ({ part: 'star', way: circle(angle, 48, 15, 1100) })),
        ],
      },
    },
    1.3,
  );

/** Ice that holds a figure by the feet and up to the chest. */
export const frozen = (): Rig => {
  const p = palettes.ice;
  // One icicle: x places its foot, "long" is its height and "turn" its lean in degrees. The foot
  // stays 41 wide while the shoulders follow the height, so 100 gives shoulders at -70 and -64
  // under a tip at -100. The appended "b0" adds an alpha pair to the palette colour, which works
  // only with six-digit hex colours.
  const spike = (x: number, long: number, turn: number) =>
    `<g transform="translate(${x} 2) rotate(${turn})"><path d="M-20 6 L-14 ${-long * 0.7} L0 ${-long} L15 ${-long * 0.64} L21 6z" fill="${across('#ffffffd0', `${p.body}b0`, `${p.edge}b0`)}" ${line(4, '#2f7fc0')}/><path d="M-6 -8 L-4 ${-long * 0.7}" ${line(5, '#ffffff')} opacity=".8"/></g>`;
  // The seven spikes are joined into one part so that they brighten and dim as one piece. The
  // glints take turns, starting at 0, 500 and 1000, and the last is gone at 1460, before the 1800
  // ms loop closes. For the first glint the second key also falls on 0 and merely repeats the
  // hidden pose.
  return effect(
    {
      ice: [
        spike(-46, 92, -16),
        spike(44, 104, 14),
        spike(-20, 136, -5),
        spike(20, 122, 6),
        spike(-66, 46, -34),
        spike(66, 50, 32),
        spike(0, 70, 0),
      ].join(''),
      bit: star(p, 13),
    },
    {
      animation: {
        ms: 1800,
        loop: true,
        pieces: [
          {
            part: 'ice',
            way: [
              [0, { a: 0.92 }],
              [900, { a: 1 }],
              [1800, { a: 0.92 }],
            ],
          },
          ...[-38, 30, 2].map(
            (x, i): Piece => ({
              part: 'bit',
              x,
              y: -40 - i * 28,
              way: [
                [0, { s: 0 }],
                [i * 500, { s: 0 }],
                [i * 500 + 200, { s: 1, r: 40 }],
                [i * 500 + 460, { s: 0, r: 80 }],
                [1800, { s: 0 }],
              ],
            }),
          ),
        ],
      },
    },
    1,
  );
};

/** A sign that hangs over a head or lies at the feet for as long as a state lasts. */
export function sign(drawing: string, p: Palette): Rig {
  // The drawing goes in as ready SVG markup and should be drawn around the origin, as the entries
  // of "signs" are, so that it sits in the middle of the halo and tilts in place. The palette
  // colours only the halo, so the caller has to pick one that suits the drawing.
  return effect(
    { glow: halo(p, 46), sign: drawing },
    {
      animation: {
        ms: 1200,
        loop: true,
        pieces: [
          {
            part: 'glow',
            way: [
              [0, { s: 0.9, a: 0.6 }],
              [600, { s: 1.1, a: 1 }],
              [1200, { s: 0.9, a: 0.6 }],
            ],
          },
          {
            part: 'sign',
            way: [
              [0, { y: 0, r: -4 }],
              [600, { y: -6, r: 4 }],
            ],
          },
        ],
      },
    },
    1.2,
  );
}
/**
 * These strings are built once, when the module loads. "target" draws the same lines twice, 10
 * wide and then 5 wide in colour, which leaves a rim of 2.5 on each side. The two path strings
 * must stay equal or the rim comes loose.
 */
export const signs = {
  silence: `<path d="M-30 -22 q30 -20 60 0 q10 26 -8 38 q-12 6 -20 4 l-16 14 l2 -15 q-26 -4 -18 -41z" fill="#fff7e6" ${line(5)}/><path d="M-16 -14 L16 12 M16 -14 L-16 12" ${line(8, '#c8402f')}/>`,
  fear: `<path d="M-26 18 q-8 -54 26 -56 q34 2 26 56 l-9 -8 l-9 9 l-8 -9 l-8 9 l-9 -9z" fill="${down('#e8dcff', '#9a78d8')}" ${line(5)}/><ellipse cx="-9" cy="-12" rx="5" ry="8" fill="${ink}"/><ellipse cx="9" cy="-12" rx="5" ry="8" fill="${ink}"/><ellipse cx="0" cy="4" rx="5" ry="7" fill="${ink}"/>`,
  target: `<g fill="none" ${line(10)}><circle r="26"/><path d="M0 -38 v18 M0 38 v-18 M-38 0 h18 M38 0 h-18"/></g><g fill="none" ${line(5, '#ff6a4a')}><circle r="26"/><path d="M0 -38 v18 M0 38 v-18 M-38 0 h18 M38 0 h-18"/></g><circle r="6" fill="#ffd45a" ${line(3)}/>`,
  totem: `<path d="M-20 24 V-34 Q0 -62 20 -34 V24z" fill="${across('#c08a54', '#8a5a34', '#5b3524')}" ${line(5)}/><circle cx="-8" cy="-22" r="6" fill="#ffe58a" ${line(3)}/><circle cx="9" cy="-22" r="6" fill="#ffe58a" ${line(3)}/><path d="M-12 -2 h24 v8 h-24z" fill="#fff2d0" ${line(3)}/><path d="M-30 -44 l14 10 M30 -44 l-14 10 M0 -66 v12" ${line(8, '#e0573c')}/>`,
};

/** Two swords that clash over the place to fight next. */
export const swords = (): Rig => {
  // Drawn upright with the origin between point and pommel, so a turn swings both ends and two
  // mirrored copies cross near the middle.
  const blade = `<path d="M-8 40 L-9 -38 Q0 -62 9 -38 L8 40z" fill="${across('#ffffff', '#d8e4ec', '#93a7b6')}" ${line(5)}/><path d="M-22 38 h44 v10 h-44z" fill="#e9b949" ${line(4.5)}/><path d="M-6 48 h12 v22 h-12z" fill="#b3382c" ${line(4.5)}/>`;
  // One sword of the pair; side is -1 or 1 and mirrors both the shift and the lean. The piece's
  // own r holds the crossed position of 42 degrees, and r 0 in the way means exactly that lean.
  // The blades meet at 300, spring apart until 420, touch again at 560 and draw back to the
  // opening pose at 1200, so the loop closes without a jump.
  const cross = (side: number): Piece => ({
    part: 'blade',
    y: -56,
    r: side * 42,
    way: [
      [0, { x: side * 10, r: side * 8 }],
      [300, { x: 0, r: 0 }, 'in'],
      [420, { x: side * 5, r: side * 5 }, 'out'],
      [560, { x: 0, r: 0 }],
      [1200, { x: side * 10, r: side * 8 }],
    ],
  });
  // The flash and the glow are timed to the first meeting of the blades at 300: the flash shows at
  // 290 and is largest at 400, and the glow peaks at 320. If the clash in "cross" moves, these
  // keys have to move with it.
  return effect(
    { blade, flash: star(palettes.gold, 34, 6), glow: halo(palettes.fire, 74) },
    {
      animation: {
        ms: 1200,
        loop: true,
        pieces: [
          {
            part: 'glow',
            y: -50,
            way: [
              [0, { a: 0.5 }],
              [320, { a: 1, s: 1.15 }],
              [1200, { a: 0.5, s: 1 }],
            ],
          },
          cross(-1),
          cross(1),
          {
            part: 'flash',
            y: -74,
            way: [
              [0, { s: 0, a: 0 }],
              [290, { s: 0.3, a: 1 }],
              [400, { s: 1.2, r: 30, a: 1 }, 'out'],
              [560, { s: 0, r: 50, a: 0 }],
              [1200, { s: 0, a: 0 }],
            ],
          },
        ],
      },
    },
    1.1,
  );
};

/** Clouds that close over the whole stage and part again. */
export const cloudGate = (): Rig => {
  // Sixteen clouds make eight rows with one cloud from each side.
  const pieces = Array.from({ length: 16 }, (_, i): Piece => {
    const side = i % 2 ? 1 : -1;
    // Two neighbouring indexes share a row, and subtracting 3.5 centres the eight rows on the
    // origin, from -665 to 665. For i = 5 the row is 2, which gives (2 - 3.5) * 190 = -285.
    const y = (Math.floor(i / 2) - 3.5) * 190;
    // The starting distance cycles through 620, 670 and 720 so that the front of the clouds is not
    // a straight edge. For i = 5 the side is 1 and the distance 720.
    const far = side * (620 + (i % 3) * 50);
    // Every third index takes the "far" drawing, which mixes the two shades over both sides. The
    // gate is closed from 360 to 620, with a slight drift from 170 to 190 so that it does not
    // freeze. Alpha stays 1 throughout, so distance alone opens and shuts it.
    return {
      part: i % 3 ? 'near' : 'far',
      y,
      way: [
        [0, { x: far, s: 0.9, a: 1 }],
        [360, { x: side * 170, s: 1.1, a: 1 }, 'out'],
        [620, { x: side * 190, s: 1.14 }],
        [1200, { x: far, s: 0.9, a: 1 }, 'in'],
      ],
    };
  });
  // The action has no loop, so the gate closes and opens once. Anything to be changed behind the
  // clouds has to happen between 360 and 620.
  return effect({ near: cloud('#e6e0d2', 430), far: cloud('#d3cfd0', 400) }, { animation: { ms: 1200, pieces } }, 0.35);
};

/** Dust, then nothing: something has been built, dug or knocked over. */
export const dust = (): Rig =>
  effect(
    { puff: cloud('#e6d2ae', 62), bit: dot(palettes.earth, 7) },
    {
      animation: {
        ms: 1100,
        pieces: [
          ...around(
            9,
            (angle, i): Piece => ({
              part: 'puff',
              way: [
                [0, { s: 0.2, a: 0 }],
                [i * 40, { s: 0.3, a: 1 }, 'jump'],
                [i * 40 + 320, { ...towards(angle, 64), s: 1.1, a: 0.95 }, 'out'],
                [i * 40 + 700, { ...towards(angle, 88), s: 1.4, a: 0 }],
              ],
            }),
          ),
          ...around(
            8,
            (angle): Piece => ({
              part: 'bit',
              way: [
                [0, { a: 1 }],
                [300, { ...towards(angle - 30, 120), a: 1 }, 'out'],
                [620, { x: towards(angle - 30, 150).x, y: 40, a: 0 }, 'in'],
              ],
            }),
          ),
        ],
      },
    },
    1,
  );

/**
 * The words of each language stand in the order win, lose, up, down, which "banner" relies on when
 * it looks them up by position. A new language needs all four in that order. They go straight into
 * SVG markup, so they must not hold characters such as "<" or "&".
 */
const banners = {
  cn: ['胜利', '失败', '晋级成功', '晋级失败'],
  tw: ['勝利', '失敗', '晉級成功', '晉級失敗'],
  en: ['VICTORY', 'DEFEAT', 'PROMOTED', 'NOT YET'],
} as const;

/** The result of a fight: comes in with a blow, then glows on. */
export function banner(kind: 'win' | 'lose' | 'up' | 'down', language: string): Rig {
  // The cast only satisfies the compiler; the language may be a string with no table here. "de",
  // for example, finds nothing and falls back to the English words.
  const words = banners[language as keyof typeof banners] ?? banners.en;
  // The list turns the kind into a position in the word table: "up" is at 2 and gives "PROMOTED"
  // in English. The type of "kind" ensures that the position is found.
  const text = words[['win', 'lose', 'up', 'down'].indexOf(kind)];
  // This one flag picks the colours and the mark, and decides whether rays, glow and glints appear
  // at all.
  const good = kind === 'win' || kind === 'up';
  const p = good ? palettes.gold : { core: '#eef2f6', body: '#a9b6c4', edge: '#5a6676' };
  const [main, dark] = good ? ['#d8452f', '#8e2418'] : ['#6a7686', '#3c4654'];
  // Fits the words into about 400 units, with 104 as the largest size. A Latin letter counts as
  // 0.62 of the font size and a Chinese character as a full one. "VICTORY" gives 400 / (7 * 0.62),
  // about 92; four Chinese characters give 100; two would give 200 and are held at 104.
  const size = Math.min(104, 400 / (/[a-z]/i.test(text) ? text.length * 0.62 : text.length));
  // The dark tails come first in the markup so that the curved front band covers their inner ends.
  const ribbon = `<path d="M-330 -26 L-250 -34 V56 L-330 64 L-302 20z M330 -26 L250 -34 V56 L330 64 L302 20z" fill="${dark}" ${line(7)}/><path d="M-272 -56 Q0 -86 272 -56 V46 Q0 16 -272 46z" fill="${down(tint(main, 0.25), main, dark)}" ${line(7)}/><path d="M-258 -42 Q0 -72 258 -42 M-258 34 Q0 4 258 34" fill="none" ${line(5, p.body)}/>`;
  // Only the right wing is drawn, growing out of its joint at the origin. "wings" makes the left
  // one by a negative sx, so the joint has to stay at (0, 0).
  const wing = `<path d="M0 0 q60 -20 120 -96 q10 40 -14 62 q22 -4 34 -16 q-4 40 -40 54 q16 4 26 -2 q-24 36 -84 30z" fill="${down(p.core, p.body, p.edge)}" ${line(6)}/>`;
  // The baseline drops with the font size to keep the words at mid-height in the ribbon: size 104
  // puts it near 25, size 80 near 17. "paint-order" draws the outline before the fill; otherwise
  // half of the 13-wide stroke would cover the letters.
  const letters = `<text x="0" y="${size * 0.36 - 12}" text-anchor="middle" font-family="Noto Sans SC" font-size="${size}" letter-spacing="6" fill="${down('#ffffff', p.body)}" ${line(13)} paint-order="stroke">${text}</text>`;
  const mark = good
    ? `<path d="M-60 0 L-72 -62 L-34 -34 L0 -86 L34 -34 L72 -62 L60 0 Q0 -22 -60 0z" fill="${down(p.core, p.body, p.edge)}" ${line(7)}/><circle cy="-34" r="12" fill="#e8443a" ${line(5)}/>`
    : `<path d="M-50 -64 Q0 -92 50 -64 Q52 -10 0 14 Q-52 -10 -50 -64z" fill="${down('#c2ccd6', '#7d8894')}" ${line(7)}/><path d="M8 -84 L-14 -48 L12 -36 L-8 8" fill="none" ${line(9)}/>`;
  // The keys are the names that pieces refer to in "part". The number of rays, 14, is tied to the
  // turn of 360 / 14 in "idle" below; change both or the loop will jump.
  const parts = { rays: rays(p, 330, 14), ribbon, letters, mark, wing, bit: star(p, 24), glow: halo(p, 250) };
  // Makes the right and the left wing from one drawing. The way is asked for with side 1 or -1,
  // and each key that sets sx must multiply it by side, or the left wing would flip over to the
  // right. Turns need the same factor to stay mirrored.
  const wings = (way: (side: number) => Piece['way']): Piece[] =>
    [1, -1].map((side) => ({ part: 'wing', x: side * 62, y: -82, way: way(side) }));
  // Light behind a good result; a bad one gets an empty list, which adds nothing when spread.
  // "start" is when the light appears and "ms" when the rays finish turning. With 760 and 260 the
  // glow is full at 460, the rays at 520, and they reach 6 degrees at 760.
  const shine = (ms: number, start: number): Piece[] =>
    good
      ? [
          {
            part: 'glow',
            way: [
              [0, { a: 0 }],
              [start, { a: 0 }],
              [start + 200, { a: 1 }],
            ],
          },
          {
            part: 'rays',
            way: [
              [0, { s: 0.2, a: 0 }],
              [start, { s: 0.3, a: 0 }],
              [start + 260, { s: 1, a: 1, r: 0 }, 'out'],
              [ms, { s: 1, a: 1, r: 6 }, 'line'],
            ],
          },
        ]
      : [];
  // The ribbon unrolls first, the letters strike it at 320, the mark lands at 400 and the wings
  // open by 560. The closing poses are the ones "idle" opens with: wings at full spread, mark at y
  // 0, glow at alpha 1 and rays at 6 degrees. Changing either end alone makes a visible jump when
  // one follows the other.
  const enter: Action = {
    ms: 760,
    pieces: [
      ...shine(760, 260),
      ...wings((side) => [
        [0, { sx: 0, sy: 0, a: 0 }],
        [300, { sx: 0, sy: 0.2, r: side * 50, a: 1 }],
        [560, { sx: side * 1.08, sy: 1.08, r: side * -6 }, 'out'],
        [760, { sx: side, sy: 1, r: 0 }],
      ]),
      {
        part: 'mark',
        y: -66,
        way: [
          [0, { s: 2.6, y: -40, a: 0 }],
          [240, { s: 2.4, y: -40, a: 0.2 }],
          [400, { s: 0.92, y: 0, a: 1 }, 'in'],
          [520, { s: 1.05 }],
          [760, { s: 1 }],
        ],
      },
      {
        part: 'ribbon',
        way: [
          [0, { sx: 0.1, sy: 0.7, a: 0 }],
          [60, { a: 1 }],
          [260, { sx: 1.08, sy: 0.96, a: 1 }, 'out'],
          [380, { sx: 1, sy: 1 }],
        ],
      },
      {
        part: 'letters',
        way: [
          [0, { s: 2.4, a: 0 }],
          [140, { s: 2.2, a: 0 }],
          [320, { s: 0.94, a: 1 }, 'in'],
          [440, { s: 1.04 }],
          [560, { s: 1 }],
        ],
      },
    ],
  };
  // The rays turn from 6 degrees by 360 / 14, about 25.7, which is one gap between 14 rays. The
  // last picture therefore equals the first and the turn seems endless. The glints start 600 ms
  // apart, and the fourth is gone at 2400, inside the 3000 ms loop.
  const idle: Action = {
    ms: 3000,
    loop: true,
    pieces: [
      ...(good
        ? ([
            {
              part: 'glow',
              way: [
                [0, { a: 1 }],
                [1500, { a: 0.7 }],
                [3000, { a: 1 }],
              ],
            },
            {
              part: 'rays',
              way: [
                [0, { r: 6 }],
                [1500, { r: 19 }, 'line'],
                [3000, { r: 6 + 360 / 14 }, 'line'],
              ],
            },
          ] as Piece[])
        : []),
      ...wings((side) => [
        [0, { sx: side, sy: 1 }],
        [1500, { sx: side * 1.03, sy: 1.03, r: side * -4 }],
        [3000, { sx: side, sy: 1 }],
      ]),
      {
        part: 'mark',
        y: -66,
        way: [
          [0, { y: 0 }],
          [1500, { y: -5 }],
        ],
      },
      { part: 'ribbon', way: [[0, { s: 1 }]] },
      {
        part: 'letters',
        way: [
          [0, { s: 1 }],
          [1500, { s: 1.025 }],
          [3000, { s: 1 }],
        ],
      },
      ...(good
        ? [-200, -60, 90, 220].map(
            (x, i): Piece => ({
              part: 'bit',
              x,
              y: i % 2 ? -30 : 30,
              way: [
                [0, { s: 0 }],
                [i * 600, { s: 0 }],
                [i * 600 + 250, { s: 1, r: 40 }],
                [i * 600 + 600, { s: 0, r: 80 }],
                [3000, { s: 0 }],
              ],
            }),
          )
        : []),
    ],
  };
  // "animation" is the same object as "enter", so that name plays the entrance once and does not
  // go on into "idle".
  return effect(parts, { enter, idle, animation: enter }, 0.85);
}

/** The egg of a guardian: rocks, breaks, and leaves its shell. */
export const egg = (): Rig => {
  const p = palettes.gold;
  // The egg stands on the origin with its foot at y 2, so a turn rocks it on the ground instead of
  // spinning it about its middle.
  const whole = 'M0 -190 Q88 -170 92 -78 Q92 0 0 2 Q-92 0 -92 -78 Q-88 -170 0 -190z';
  const spots = `<path d="M-54 -120 q18 -22 36 -4 q6 24 -14 30 q-28 0 -22 -26z M24 -80 q28 -12 36 12 q-4 24 -28 20 q-18 -12 -8 -32z M-40 -44 q14 -10 26 2 q0 18 -16 18 q-16 -4 -10 -20z M18 -146 q16 -2 18 12 q-10 12 -22 2z" fill="#5ec8a8" ${line(4, '#2f8a70')}/>`;
  // The lower half ends in the same zigzag, from (-92, -78) to (92, -78), that closes the upper
  // half below, and both reuse the curves of "whole". Together they fill the outline of the
  // unbroken egg; moving one point in only one of them opens a gap.
  const low = 'M-92 -78 L-60 -98 L-30 -70 L0 -100 L30 -72 L60 -98 L92 -78 Q92 0 0 2 Q-92 0 -92 -78z';
  const high = 'M0 -190 Q88 -170 92 -78 L60 -98 L30 -72 L0 -100 L-30 -70 L-60 -98 L-92 -78 Q-88 -170 0 -190z';
  // All three shapes share one fill and outline, which helps the change from whole egg to halves
  // at 780 pass unnoticed. The spots belong to the whole egg only and go with it.
  const shell = (shape: string) => `<path d="${shape}" fill="${ball('#fffdf2', '#fbe9c4', '#d9b884')}" ${line(7)}/>`;
  // Twelve rays stand 30 degrees apart, so the turn of 60 degrees in "idle2" covers two gaps and
  // its loop closes without a jump. Another number of rays needs another angle there.
  const parts = {
    shadow: '<ellipse rx="92" ry="17" fill="#000" opacity=".24"/>',
    egg: shell(whole) + spots,
    low: shell(low),
    high: shell(high),
    rays: rays(p, 210, 12),
    glow: halo(p, 170),
    bit: star(p, 22),
    flash: star(p, 170, 8),
  };
  // One piece serves all three actions, so the shadow does not change when one follows another.
  // Nothing may alter this object in place.
  const ground: Piece = { part: 'shadow', way: [[0, { s: 1 }]] };
  // In "open" the seven rocking keys fall on 90 to 660, with swings of 9 to 12 degrees and a size
  // growing to 1.06. At 780 both halves jump into view, and the whole egg goes only at 790; the 10
  // ms of overlap prevent an empty moment. The flash, largest at 880, covers the change. The upper
  // half flies off and fades, so "idle2" shows just the lower one.
  return effect(
    parts,
    {
      idle: {
        ms: 1900,
        loop: true,
        pieces: [
          {
            part: 'glow',
            y: -90,
            way: [
              [0, { a: 0.4 }],
              [950, { a: 0.9 }],
              [1900, { a: 0.4 }],
            ],
          },
          ground,
          {
            part: 'egg',
            way: [
              [0, { r: 0 }],
              [1000, { r: 0 }],
              [1110, { r: 7 }],
              [1230, { r: -7 }],
              [1350, { r: 5 }],
              [1470, { r: -3 }],
              [1580, { r: 0 }],
            ],
          },
        ],
      },
      open: {
        ms: 1400,
        pieces: [
          {
            part: 'rays',
            y: -90,
            way: [
              [0, { s: 0, a: 0 }],
              [760, { s: 0.2, a: 0 }],
              [960, { s: 1.2, a: 1 }, 'out'],
              [1400, { s: 1, a: 0.8, r: 20 }],
            ],
          },
          ground,
          {
            part: 'egg',
            way: [
              [0, { r: 0, a: 1 }],
              ...[9, -9, 11, -11, 12, -12, 10].map((r, i) => [90 + i * 95, { r, s: 1 + i * 0.01 }] as const),
              [780, { r: 0, s: 1.05, a: 1 }],
              [790, { a: 0 }, 'jump'],
            ],
          },
          {
            part: 'low',
            way: [
              [0, { a: 0 }],
              [780, { a: 1 }, 'jump'],
              [860, { sx: 1.08, sy: 0.9 }],
              [980, { sx: 1, sy: 1 }],
            ],
          },
          {
            part: 'high',
            way: [
              [0, { a: 0 }],
              [780, { a: 1 }, 'jump'],
              [1020, { x: 60, y: -170, r: 70, a: 1 }, 'out'],
              [1400, { x: 130, y: 20, r: 170, a: 0 }, 'in'],
            ],
          },
          {
            part: 'flash',
            y: -90,
            way: [
              [0, { s: 0, a: 0 }],
              [760, { s: 0.3, a: 1 }],
              [880, { s: 1.2, r: 20, a: 1 }, 'out'],
              [1120, { s: 0.2, r: 40, a: 0 }],
            ],
          },
          ...around(
            10,
            (angle): Piece => ({
              part: 'bit',
              y: -90,
              way: [
                [0, { a: 0 }],
                [800, { a: 1 }, 'jump'],
                [1250, { ...towards(angle, 190), a: 1 }, 'out'],
                [1400, { ...towards(angle, 200), a: 0 }],
              ],
            }),
          ),
        ],
      },
      idle2: {
        ms: 4000,
        loop: true,
        pieces: [
          {
            part: 'rays',
            y: -90,
            way: [
              [0, { r: 0, a: 0.8 }],
              [2000, { r: 30, a: 1 }, 'line'],
              [4000, { r: 60, a: 0.8 }, 'line'],
            ],
          },
          ground,
          { part: 'low', way: [[0, { s: 1 }]] },
        ],
      },
    },
    0.9,
  );
};

/**
 * Colours for ranks 1 to 5, in that order. "boat" clamps to five, so a sixth colour also needs a
 * new limit there.
 */
const ranks = ['#8d9a6a', '#4a8fd6', '#9a62cf', '#ee9a2d', '#dd4b3c'];

/** Grain boats by rank: "idle" sails, "die" sinks. */
export const boat = (rank: number): Rig => {
  // Rank 1 takes the first colour. The clamp sends 0 and below to the first as well and anything
  // above 5 to the last: rank 7 becomes 5 and then index 4. The rank has to be a whole number,
  // since a fraction would find no entry.
  const colour = ranks[Math.max(0, Math.min(rank, 5) - 1)];
  // The stripe carries the colour of the rank. The gold disc at the bow starts at rank 3 and tests
  // the rank as given, not the clamped one.
  const hull = `<path d="M-86 -20 Q-30 -4 60 -18 L100 -44 Q96 20 46 26 H-52 Q-84 22 -86 -20z" fill="${down('#b9824e', '#7a4a2a')}" ${line(6)}/><path d="M-80 -4 Q0 12 92 -16" fill="none" ${line(5, colour)}/>${rank >= 3 ? `<circle cx="84" cy="-18" r="9" fill="#e9b949" ${line(4)}/>` : ''}`;
  const load = `<path d="M-66 -18 q-6 -26 18 -28 q22 2 18 30z M-36 -14 q-4 -28 20 -30 q24 2 20 30z" fill="${down('#f2dcae', '#cfa86a')}" ${line(5)}/><path d="M-56 -38 h16 M-24 -36 h16" ${line(4, '#8a5a34')}/>`;
  const sail = `<path d="M24 -16 V-160" ${line(13)}/><path d="M24 -16 V-160" ${line(6, '#8a5a34')}/><path d="M18 -148 Q-56 -116 -40 -34 Q-8 -48 18 -40z" fill="${across(tint(colour, 0.35), colour)}" ${line(6)}/><path d="M-28 -108 Q-4 -116 18 -112 M-40 -72 Q-10 -82 18 -76" fill="none" ${line(4, tint(colour, -0.35))}/><path d="M26 -160 l40 12 l-40 14z" fill="#d8452f" ${line(5)}/>`;
  const wave = `<path d="M-110 0 q18 -14 36 0 q18 14 36 0 q18 -14 36 0 q18 14 36 0 q18 -14 36 0" fill="none" ${line(8, '#ffffff')} opacity=".75"/>`;
  // Two copies of one wave line slide in opposite directions in front of the hull, which reads as
  // moving water. "die" reuses them at another height, so they are kept apart from the boat's own
  // pieces.
  const waves: Piece[] = [
    {
      part: 'wave',
      y: 26,
      way: [
        [0, { x: -10 }],
        [800, { x: 10 }],
      ],
    },
    {
      part: 'wave',
      y: 36,
      way: [
        [0, { x: 12 }],
        [800, { x: -12 }],
      ],
    },
  ];
  // Sail, load and hull share this one way and the same origin, so they rock as a single body.
  // Giving one of them a way of its own would pull it off the boat.
  const sailing: Piece['way'] = [
    [0, { r: -3, y: 0 }],
    [400, { y: -5 }],
    [800, { r: 3, y: 0 }],
    [1200, { y: -5 }],
  ];
  const idle: Action = {
    ms: 1600,
    loop: true,
    pieces: [{ part: 'sail', way: sailing }, { part: 'load', way: sailing }, { part: 'hull', way: sailing }, ...waves],
  };
  // The way of a boat already down, leaning 22 to 26 degrees and 26 to 32 units low.
  const sunk: Piece['way'] = [
    [0, { r: 26, y: 26 }],
    [800, { r: 22, y: 32 }],
  ];
  // "die" starts in the sunken pose and loops there; it holds no passage from sailing to sinking.
  // The load is left out, and the waves lie 12 lower, at 38 and 48. The fallback to 0 is needed
  // because y is optional in a Piece.
  return effect(
    { sail, load, hull, wave },
    {
      idle,
      animation: idle,
      die: {
        ms: 1600,
        loop: true,
        pieces: [
          { part: 'sail', way: sunk },
          { part: 'hull', way: sunk },
          ...waves.map((one) => ({ ...one, y: (one.y ?? 0) + 12 })),
        ],
      },
    },
    1,
  );
};

/**
 * Action names for which the wall simply stands. A wall neither walks nor talks, but a caller that
 * treats it like another body can still ask for these names.
 */
const stillBodies = ['idle', 'animation', 'stand1', 'run', 'walk', 'stun', 'talk', 'happy', 'victory'];
/**
 * Action names that all give the short jolt, including jumps and the entrance. If a name stood in
 * both lists, this one would win, because it is spread later in "palisade".
 */
const struckBodies = [
  'hit1',
  'hit2',
  'hit3',
  'attack1',
  'attack1Hit1',
  'attack1_1Hit1',
  'attack2',
  'skill',
  'skill1',
].concat(['jump1', 'jump1Over', 'jump2', 'jump2Start', 'jump2Over', 'enter']);

/** A wall of stakes that bars the way and falls over when it is beaten. */
export const palisade = (): Rig => {
  // One stake, 30 wide, with shoulders 22 below its point: a height of 176 puts the shoulders at
  // -154 and the tip at -176.
  const stake = (x: number, high: number) =>
    `<path d="M${x - 15} 4 V${-high + 22} L${x} ${-high} L${x + 15} ${-high + 22} V4z" fill="${across('#b9824e', '#8a5a34', '#6a4226')}" ${line(6)}/>`;
  // The front row stands in the gaps of the back row. Back stakes cover -105 to -75 and so on,
  // front ones -75 to -45, so the edges meet and no light shows through. The beams come last to
  // lie over both rows, each drawn wide and then narrower for its rim.
  const wall =
    [-90, -30, 30, 90].map((x) => stake(x, 176)).join('') +
    [-60, 0, 60].map((x) => stake(x, 190)).join('') +
    `<path d="M-112 -54 H112 M-112 -118 H112" ${line(19)}/><path d="M-112 -54 H112 M-112 -118 H112" ${line(10, '#c79a5c')}/>`;
  const still: Action = {
    ms: 2000,
    loop: true,
    pieces: [{ part: 'wall', way: [[0, { s: 1 }]] }],
  };
  // A jolt of 320 ms without a loop. It begins and ends upright, so it can follow or precede the
  // standing pose without a jump.
  const struck: Action = {
    ms: 320,
    pieces: [
      {
        part: 'wall',
        way: [
          [0, { r: 0 }],
          [60, { r: -5, x: -6 }, 'out'],
          [150, { r: 3 }],
          [320, { r: 0 }],
        ],
      },
    ],
  };
  // When beaten, the wall turns about its foot to the left, lies down at 380, bounces by 6 degrees
  // and fades by 900. At 84 degrees its top reaches about -189, which is why the puffs stand at
  // -150, -90 and -30. They start to show at 360, 390 and 420, around the moment of landing.
  return effect(
    { wall, puff: cloud('#e6d2ae', 70) },
    {
      ...all(stillBodies, still),
      ...all(struckBodies, struck),
      die: {
        ms: 900,
        pieces: [
          {
            part: 'wall',
            way: [
              [0, { r: 0, a: 1 }],
              [380, { r: -84, a: 1 }, 'in'],
              [460, { r: -78 }],
              [560, { r: -84, a: 1 }],
              [900, { a: 0 }],
            ],
          },
          ...[-150, -90, -30].map(
            (x, i): Piece => ({
              part: 'puff',
              x,
              way: [
                [0, { s: 0, a: 0 }],
                [360 + i * 30, { s: 0.3, a: 1 }],
                [640, { s: 1.2, y: -20, a: 0.9 }],
                [900, { s: 1.5, y: -30, a: 0 }],
              ],
            }),
          ),
        ],
      },
    },
    0.9,
  );
};

/** Stars above a hero's picture: "animation1" shows one, "animation3" two, and so on to six with "animation7". */
export const plusStars = (): Rig => {
  // Builds the action for a row of "count" stars that swell one after another.
  const shining = (count: number): Action => ({
    ms: 2000,
    loop: true,
    pieces: Array.from({ length: count }, (_, i): Piece => {
      // Centres the row for any count: three stars stand at -16, 0 and 16, two at -8 and 8.
      const x = (i - (count - 1) / 2) * 16;
      // Each star swells 180 ms after the one before. The sixth starts at 1100 and is back to size
      // at 1440, so the longest row still fits into 2000 ms with a pause.
      const at = 200 + i * 180;
      return {
        part: 'star',
        x,
        way: [
          [0, { s: 1 }],
          [at, { s: 1 }],
          [at + 160, { s: 1.3 }, 'out'],
          [at + 340, { s: 1 }],
        ],
      };
    }),
  });
  // From two stars on, the number in the name is one more than the count, which leaves no
  // "animation2". Asking for that name finds no action here.
  const actions = Object.fromEntries([1, 2, 3, 4, 5, 6].map((n) => [`animation${n === 1 ? 1 : n + 1}`, shining(n)]));
  return effect({ star: star({ core: '#fff8e0', body: '#ff9a5a', edge: '#a8283c' }, 13, 5) }, actions, 2);
};

/** A tree that bears coins. */
export const moneyTree = (): Rig => {
  const coin = `<circle r="19" fill="${ball('#fff3b0', '#f4c648', '#c98a24')}" ${line(5)}/><path d="M-6 -6 h12 v12 h-12z" fill="#8a5a18"/>`;
  const crown = `<path d="M-150 -190 q-30 -60 30 -80 q4 -70 74 -62 q46 -50 100 -4 q66 0 62 66 q40 44 -8 84 q-40 40 -92 16 q-50 26 -92 0 q-56 12 -74 -20z" fill="${down('#8fd070', '#3f9c5a')}" ${line(7)}/><path d="M-110 -240 q16 -24 40 -20 M-10 -300 q26 -20 52 -6 M60 -230 q24 -20 46 -4" fill="none" ${line(6, '#c8f0a0')} opacity=".8"/>`;
  const trunk = `<path d="M-44 0 q30 -16 24 -74 q-6 -60 -40 -100 l24 -12 q24 28 36 60 q8 -40 36 -64 l22 14 q-34 44 -34 102 q-2 58 28 74z" fill="${across('#b9824e', '#7a4a2a')}" ${line(7)}/>`;
  // The turn is about the foot of the trunk, so small angles are enough: at a height of 300, 1.4
  // degrees already move a leaf about 7 units.
  const sway: Piece['way'] = [
    [0, { r: -1.2 }],
    [1300, { r: 1.4 }],
  ];
  // Places of the coins in the crown. Their order matters, because odd and even positions turn at
  // different times in "idle".
  const hanging = [
    [-96, -206],
    [-30, -250],
    [40, -200],
    [96, -244],
    [0, -176],
    [-60, -290],
    [62, -300],
  ];
  // The coins do not turn with the crown but shift from -3 to 3 in the same 1300 ms beat, so they
  // seem to hang from it. Odd ones narrow to 0.6 at 650 and even ones at 1950, half a loop apart,
  // which looks like coins spinning out of step.
  const idle: Action = {
    ms: 2600,
    loop: true,
    pieces: [
      { part: 'trunk', way: [[0, { s: 1 }]] },
      { part: 'crown', way: sway },
      ...hanging.map(
        ([x, y], i): Piece => ({
          part: 'coin',
          x,
          y,
          way: [
            [0, { x: -3, sx: 1 }],
            [650, { sx: i % 2 ? 0.6 : 1 }],
            [1300, { x: 3, sx: 1 }],
            [1950, { sx: i % 2 ? 1 : 0.6 }],
          ],
        }),
      ),
    ],
  };
  return effect({ trunk, crown, coin }, { idle, animation: idle }, 0.85);
};

/**
 * A heap of coins lying on the ground; the coins hop in turn and glints appear over some of them.
 */
export const coins = (): Rig => {
  const coin = `<ellipse rx="24" ry="15" fill="${down('#fff3b0', '#f4c648', '#c98a24')}" ${line(5)}/><path d="M-6 -4 h12 v8 h-12z" fill="#8a5a18"/>`;
  // Rows of three, two and one from the bottom up. The order sets the order of the hops, and
  // "slice" below picks the coins that glint by it.
  const heap = [
    [-50, 0],
    [0, 4],
    [50, 0],
    [-26, -14],
    [26, -14],
    [0, -28],
  ];
  // A coin rests until (i * 200) % 1400 + 100, then hops 5 units within 300 ms; the sixth starts
  // at 1100 and lands at 1400. The remainder would keep a longer heap inside the 2000 ms loop too.
  // The glints skip the first and the top coin and count from 0 again after the slice, so the last
  // of the four ends at 1770.
  const idle: Action = {
    ms: 2000,
    loop: true,
    pieces: [
      ...heap.map(
        ([x, y], i): Piece => ({
          part: 'coin',
          x,
          y,
          way: [
            [0, { y: 0 }],
            [((i * 200) % 1400) + 100, { y: 0 }],
            [((i * 200) % 1400) + 250, { y: -5 }],
            [((i * 200) % 1400) + 400, { y: 0 }],
          ],
        }),
      ),
      ...heap.slice(1, 5).map(
        ([x, y], i): Piece => ({
          part: 'bit',
          x: x + 12,
          y: y - 8,
          way: [
            [0, { s: 0 }],
            [i * 450, { s: 0 }],
            [i * 450 + 180, { s: 1, r: 40 }],
            [i * 450 + 420, { s: 0, r: 80 }],
            [2000, { s: 0 }],
          ],
        }),
      ),
    ],
  };
  return effect({ coin, bit: star(palettes.gold, 15) }, { idle, animation: idle }, 1.2);
};

/** A fisher's rod from the shore: waiting, holding, drawing the fish out. */
export const rod = (golden: boolean): Rig => {
  const colour = golden ? '#e9b949' : '#8a5a34';
  // The grip is at the origin and the tip at (-230, -260). "idle" hangs the cord at exactly that
  // point, so a new curve means new places for the cord in the actions.
  const stick = `<path d="M0 0 Q-60 -150 -230 -260" fill="none" ${line(17)}/><path d="M0 0 Q-60 -150 -230 -260" fill="none" ${line(9, colour)}/><path d="M8 18 L-14 -40" ${line(22)}/><path d="M8 18 L-14 -40" ${line(13, golden ? '#c8402f' : '#5b3524')}/>`;
  // Hangs from its own origin, which is the tip of the rod. The float sits 210 below, so under a
  // tip at -260 it lies at -50, where the water rings are drawn.
  const cord = `<path d="M0 0 V210" ${line(4, '#fff7e6')}/><circle cy="210" r="13" fill="#e0573c" ${line(5)}/><path d="M-13 210 h26" ${line(5, '#fff')}/>`;
  const fish = `<path d="M-50 0 q30 -34 70 -8 l26 -18 v52 l-26 -18 q-40 26 -70 -8z" fill="${down('#ffd878', '#f08a3c')}" ${line(6)}/><circle cx="-28" cy="-6" r="5" fill="${ink}"/>`;
  const ring = hoop(palettes.water, 34, 6, 0.4);
  // A strain of 4 degrees away from r and back in 600 ms, the length of "hold", so the loop meets
  // its own start.
  const pull = (r: number): Piece['way'] => [
    [0, { r }],
    [300, { r: r + 4 }],
    [600, { r }],
  ];
  // In "hold" the rod leans by -7 degrees, which carries its tip to about (-260, -230); the cord
  // is therefore moved to (-254, -228) and shortened to keep the float near the water. "fish"
  // opens at that same -7, whips to 26 by 260 and ends with rod and cord in the rest pose of
  // "idle". The fish rises from the water, falls towards the grip and is gone at 1050.
  return effect(
    { stick, cord, fish, ring },
    {
      idle: {
        ms: 2000,
        loop: true,
        pieces: [
          {
            part: 'ring',
            x: -230,
            y: -50,
            way: [
              [0, { s: 0.4, a: 1 }],
              [1500, { s: 1.4, a: 0 }],
              [2000, { s: 0.4, a: 0 }],
            ],
          },
          {
            part: 'stick',
            way: [
              [0, { r: 0 }],
              [1000, { r: 1.6 }],
            ],
          },
          {
            part: 'cord',
            x: -230,
            y: -260,
            way: [
              [0, { y: 0 }],
              [1000, { y: 6 }],
            ],
          },
        ],
      },
      hold: {
        ms: 600,
        loop: true,
        pieces: [
          {
            part: 'ring',
            x: -210,
            y: -50,
            way: [
              [0, { s: 0.6, a: 1 }],
              [500, { s: 1.6, a: 0 }],
              [600, { s: 0.6, a: 0 }],
            ],
          },
          { part: 'stick', way: pull(-7) },
          {
            part: 'cord',
            x: -254,
            y: -228,
            way: [
              [0, { r: -6, sy: 0.86 }],
              [300, { r: 6, sy: 0.82 }],
            ],
          },
        ],
      },
      fish: {
        ms: 1200,
        pieces: [
          {
            part: 'stick',
            way: [
              [0, { r: -7 }],
              [260, { r: 26 }, 'out'],
              [700, { r: 8 }],
              [1200, { r: 0 }],
            ],
          },
          {
            part: 'cord',
            x: -230,
            y: -260,
            way: [
              [0, { y: 20, sy: 0.8 }],
              [260, { x: 130, y: -30, r: -50, sy: 0.8 }, 'out'],
              [700, { x: 40, r: 12 }],
              [1200, { x: 0, y: 0, r: 0, sy: 1 }],
            ],
          },
          {
            part: 'fish',
            x: -220,
            y: -50,
            way: [
              [0, { r: -60, a: 0 }],
              [60, { a: 1 }],
              [420, { x: 130, y: -190, r: -20, a: 1 }, 'out'],
              [900, { x: 230, y: 30, r: 60, a: 1 }, 'in'],
              [1050, { a: 0 }],
            ],
          },
        ],
      },
    },
    0.8,
  );
};

/** Comes down on what is to be broken, or built. */
export const hammerBlow = (): Rig =>
  effect(
    {
      hammer: `<path d="M0 0 L70 90" ${line(24)}/><path d="M0 0 L70 90" ${line(14, '#b9824e')}/><g transform="rotate(-38)"><path d="M-58 -30 h116 v56 h-116z" fill="${down('#ffe58a', '#e0a030', '#a86a1c')}" ${line(7)}/><path d="M-34 -30 v56 M34 -30 v56" ${line(7, '#8e2418')}/></g>`,
      flash: star(palettes.gold, 90, 8),
      bit: star(palettes.gold, 18),
    },
    {
      animation: {
        ms: 620,
        pieces: [
          {
            part: 'flash',
            way: [
              [0, { s: 0, a: 0 }],
              [260, { s: 0.2, a: 1 }],
              [350, { s: 1.1, r: 20, a: 1 }, 'out'],
              [520, { s: 0.2, a: 0 }],
            ],
          },
          ...around(
            8,
            (angle): Piece => ({
              part: 'bit',
              way: [
                [0, { a: 0 }],
                [260, { a: 1 }, 'jump'],
                [560, { ...towards(angle, 120), a: 0 }, 'out'],
              ],
            }),
          ),
          {
            part: 'hammer',
            x: 40,
            y: -20,
            way: [
              [0, { x: 40, y: -40, r: 34, a: 1 }],
              [140, { r: 56, y: -56 }, 'out'],
              [260, { x: 0, y: 0, r: -14 }, 'in'],
              [360, { r: 4 }],
              [480, { a: 1 }],
              [620, { r: 10, a: 0 }],
            ],
          },
        ],
      },
    },
    1,
  );

/** A mark of right or wrong over a card; "idle" waits. */
export const verdict = (): Rig => {
  // Despite its name nothing turns here: the frame swells by 6 percent and brightens, then returns
  // to its first pose.
  const spin: Piece['way'] = [
    [0, { s: 1, a: 0.6 }],
    [600, { s: 1.06, a: 1 }],
    [1200, { s: 1, a: 0.6 }],
  ];
  // The mark drops from double size, lands a little too small at 160, springs back and rests at
  // 360. Both answers share it.
  const stamp: Piece['way'] = [
    [0, { s: 2, a: 0 }],
    [160, { s: 0.9, a: 1 }, 'in'],
    [260, { s: 1.08 }],
    [360, { s: 1 }],
  ];
  // "wrong" appends a sideways shake to the stamp. Its keys start at 440, after the last stamp key
  // at 360, since times must keep rising. Both answers play once and end with the mark fully
  // visible; the frame belongs to "idle" alone.
  return effect(
    {
      frame: `<rect x="-62" y="-88" width="124" height="176" rx="16" fill="none" ${line(9, '#f0a83c')}/><rect x="-62" y="-88" width="124" height="176" rx="16" fill="none" ${line(4, '#fff3c4')}/>`,
      right: `<path d="M-46 4 L-14 38 L50 -38" fill="none" ${line(30)}/><path d="M-46 4 L-14 38 L50 -38" fill="none" ${line(18, '#6fd05a')}/>`,
      wrong: `<path d="M-38 -38 L38 38 M38 -38 L-38 38" fill="none" ${line(30)}/><path d="M-38 -38 L38 38 M38 -38 L-38 38" fill="none" ${line(18, '#e8543c')}/>`,
    },
    {
      idle: { ms: 1200, loop: true, pieces: [{ part: 'frame', way: spin }] },
      right: { ms: 600, pieces: [{ part: 'right', way: stamp }] },
      wrong: {
        ms: 600,
        pieces: [{ part: 'wrong', way: [...stamp, [440, { x: -6 }], [500, { x: 6 }], [560, { x: 0 }]] }],
      },
    },
    1,
  );
};

/** A badge of rank, 1 to 9 and on. */
export const emblem = (rank: number): Rig => {
  // The rank itself is the index, without the minus one used for boats: rank 1 takes the second
  // colour, the first is for rank 0, and 7 and above share the last. The rank must be a whole
  // number from 0 up.
  const colour = ['#b08a5a', '#c0ccd6', '#f0c048', '#5ec8a8', '#5a9ce8', '#a070e0', '#ee7a3c', '#e0463c'][
    Math.min(rank, 7)
  ];
  // Three feathers from one root at the origin, the widest first so that the shorter ones lie over
  // it. They reach 118, 98 and 78 sideways while rising to -62, -88 and -114. Multiplying by side
  // mirrors the drawing itself, so the two wings are separate parts.
  const feathers = (side: number) =>
    [0, 1, 2]
      .map(
        (i) =>
          `<path d="M0 0 Q${side * 60} ${-6 - i * 14} ${side * (118 - i * 20)} ${-62 - i * 26} Q${side * (90 - i * 20)} ${14 - i * 10} 0 30z" fill="${down(tint(colour, 0.5), colour)}" ${line(5)}/>`,
      )
      .join('');
  const badge = `<path d="M0 -92 L72 -54 V20 Q66 64 0 96 Q-66 64 -72 20 V-54z" fill="${down(tint(colour, 0.45), colour, tint(colour, -0.35))}" ${line(7)}/><path d="M0 -66 L50 -38 V16 Q46 46 0 68 Q-46 46 -50 16 V-38z" fill="${down('#7c231c', '#4a1512')}" ${line(5)}/>`;
  // The wings turn by side * -6, which lifts the tips on both sides at once. The same action
  // serves as "idle" and "animation".
  const action: Action = {
    ms: 2400,
    loop: true,
    pieces: [
      {
        part: 'glow',
        way: [
          [0, { a: 0.5 }],
          [1200, { a: 1, s: 1.1 }],
          [2400, { a: 0.5, s: 1 }],
        ],
      },
      ...[-1, 1].map(
        (side): Piece => ({
          part: side < 0 ? 'left' : 'right',
          x: side * 44,
          way: [
            [0, { r: 0 }],
            [1200, { r: side * -6 }],
          ],
        }),
      ),
      {
        part: 'badge',
        way: [
          [0, { s: 1 }],
          [1200, { s: 1.02 }],
          [2400, { s: 1 }],
        ],
      },
      {
        part: 'star',
        y: -4,
        way: [
          [0, { sx: 1 }],
          [1200, { sx: 0.86 }],
        ],
      },
    ],
  };
  return effect(
    {
      glow: halo({ core: '#ffffff', body: tint(colour, 0.3), edge: colour }, 150),
      left: feathers(-1),
      right: feathers(1),
      badge,
      star: star({ core: '#fffbe6', body: tint(colour, 0.35), edge: ink }, 44, 5),
    },
    { animation: action, idle: action },
    1,
  );
};

/**
 * What moves over a landscape of 1660 by 2180 pixels, measured from its lower left corner. Smoke, lanterns and the
 * glitter of water have a place in it.
 */
export function landscape(
  kind: 'petals' | 'clouds' | 'birds' | 'water' | 'smoke' | 'lanterns',
  seed: number,
  place = { x: 0, y: 0 },
): Rig {
  // Scatters pieces without chance, so the same seed gives the same landscape on each call. For a
  // seed of 0 or more the result runs from 0 to range - 1: seed 1, i 2, step 211 and range 700
  // give 97 + 422 = 519.
  const at = (i: number, step: number, range: number) => (seed * 97 + i * step) % range;
  const bird = `<path d="M-22 -6 Q-10 -20 0 0 Q10 -20 22 -6 Q10 -10 0 8 Q-10 -10 -22 -6z" fill="#4a4a5c"/>`;
  const lantern = `<path d="M0 -34 v12" ${line(4)}/><path d="M-18 -20 h36 q10 18 0 36 h-36 q-10 -18 0 -36z" fill="${across('#ff8a5a', '#e0402c', '#a82418')}" ${line(4)}/><path d="M-18 -20 h36 M-18 16 h36" ${line(5, '#e9b949')}/><path d="M0 18 v16" ${line(4, '#e9b949')}/>`;
  // The Record type makes the compiler demand a drawing for each kind. All of them are built on
  // each call and one set is used. The pieces below expect a part named "bit", and the lanterns
  // also one named "glow".
  const drawn: Record<typeof kind, Record<string, string>> = {
    petals: { bit: petal('#ff9db0', 12) },
    clouds: { bit: `<g opacity=".7">${cloud('#f2ece0', 190)}</g>` },
    birds: { bit: bird },
    water: { bit: `<path d="M-40 0 Q0 -9 40 0 Q0 9 -40 0z" fill="#ffffff" opacity=".8"/>` },
    smoke: { bit: `<circle r="30" fill="${glow('#ffffffb0', '#e8e0d470', '#e8e0d400')}"/>` },
    lanterns: { bit: lantern, glow: halo(palettes.fire, 48) },
  };
  const parts = drawn[kind];
  // The lanterns must stay at four or fewer, because each one looks up its place in a list of four
  // offsets below.
  const count = { petals: 16, clouds: 5, birds: 5, water: 12, smoke: 4, lanterns: 4 }[kind];
  // For water and smoke the length must leave room for the last piece to finish: the last glitter
  // ends at 3000 of 3200 and the last puff at 4050 of 4800. More pieces or longer steps need
  // checking against these numbers.
  const ms = { petals: 14000, clouds: 60000, birds: 22000, water: 3200, smoke: 4800, lanterns: 3600 }[kind];
  const pieces = Array.from({ length: count }, (_, i): Piece[] => {
    // A share of the loop from 0 up to, but not including, 1. It spreads the pieces out in time,
    // so that they do not all set off together.
    const phase = i / count;
    // An endless way that every piece begins at another place.
    const along = (from: Piece['x'] & number, to: number, y: number, fall: number, wave: number): Piece['way'] => {
      // Place after a share of the whole way, from 0 to 1: a straight line plus a sine of almost
      // two full waves. Adding i shifts the wave, so neighbours do not bob in step.
      const spot = (share: number) => ({
        x: from + (to - from) * share,
        y: y + fall * share + Math.sin(share * 12 + i) * wave,
      });
      // The moment at which a piece that began partway reaches the far end. A phase of 0.25 in
      // 14000 ms gives 10500.
      const edge = (1 - phase) * ms;
      const steps = Array.from({ length: 9 }, (_, n) => n / 8);
      // The way has two runs. With phase 0.25 and 14000 ms, the piece goes from a quarter to the
      // end by 10500, then from the start to a quarter between 10501 and 14000, at the same speed.
      // Its last place is its first, so the loop closes. Alpha is 0 at the far end and at the new
      // start, and a "jump" joins them, which hides the leap back. With phase 0 the first run
      // fills the loop, so the second is cut to nothing.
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
      // Height is negative upwards from the lower left corner, so petals start between -2200 and
      // -1701 and fall 2100 units.
      case 'petals':
        return [
          { part: 'bit', way: along(-80 + at(i, 211, 700), 500 + at(i, 211, 1200), -2200 + at(i, 331, 500), 2100, 34) },
        ];
      // The way runs from -420 to 2100, well past both sides of a landscape 1660 wide, so a
      // cloud's centre leaves the view before it is put back.
      case 'clouds':
        return [{ part: 'bit', way: along(-420, 2100, -2060 + at(i, 97, 420), 0, 6) }];
      // The index given to "at" is fixed at 1, so all birds share one height from the seed, and i
      // then sets each 22 lower than the one before. A negative fall lets them climb 120 on the
      // way.
      case 'birds':
        return [
          { part: 'bit', way: along(-200 - i * 30, 1900, -1880 + i * 22 + at(1, 131, 260), -120, 18) },
          { part: 'bit', way: along(-200 - i * 30, 1900, -1874 + i * 22 + at(1, 131, 260), -120, 18) },
        ].slice(0, 1);
      case 'water': {
        // Glitters start 200 ms apart, the last at 2200, and each shows for 800 ms. They are
        // scattered over 480 by 150 units to the right of and below "place".
        const start = phase * 2400;
        return [
          {
            part: 'bit',
            x: place.x + at(i, 373, 480),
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
      // Puffs leave "place" 750 ms apart, rise 150 units while drifting right, and grow as they
      // fade. The last key takes them back to the start with alpha 0, so the return is not seen.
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
      // Lanterns are the one kind left for this branch; a new kind without a case of its own would
      // end up here as well. They ignore the phase and swing together. The two inner ones, i 1 and
      // 2, hang 14 lower than the outer ones.
      default: {
        const x = place.x + [-92, -56, 56, 92][i];
        const y = place.y + (i % 3 ? 14 : 0);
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

/** Stands behind and before a general while his name is called. */
export const closeUp = (front: boolean): Rig => {
  const p = palettes.fire;
  // The "00" appended to the edge colour makes the tail fully transparent, which needs a six-digit
  // hex colour in the palette. The bright end is on the right because the streaks fly that way.
  const streak = `<path d="M-420 0 L420 -16 L380 6z" fill="${across(`${p.edge}00`, p.body, p.core)}"/>`;
  // Seven rows 62 apart in front, or ten rows 40 apart behind, both centred and reaching about 180
  // up and down. The remainder mixes the starts: 0, 130, 260, 390, then 20, 150 and so on, so the
  // rows do not fire in order. A flight lasts 260 ms and the latest one ends at 670, which leaves
  // a pause before the loop.
  const pieces = Array.from(
    { length: front ? 7 : 10 },
    (_, i): Piece => ({
      part: 'streak',
      y: (i - (front ? 3 : 4.5)) * (front ? 62 : 40),
      way: [
        [0, { x: -700, a: 0.9 }],
        [(i * 130) % 500, { x: -700, a: 1, sx: 1 }],
        [((i * 130) % 500) + 260, { x: 700, a: front ? 0.8 : 1, sx: 1.3 }, 'line'],
        [1000, { x: 700, a: 0 }],
      ],
    }),
  );
  const band = `<path d="M-400 -190 L400 -250 V190 L-400 250z" fill="${down('#7c231ce8', '#c8402fd8', '#7c231ce8')}"/><path d="M-400 -186 L400 -246 M-400 246 L400 186" ${line(9, '#e9b949')}/>`;
  // Both layers carry the band as a part, but only the one behind shows it. The layer in front has
  // streaks alone, so that it does not cover the general.
  return effect(
    { streak, band },
    {
      animation: {
        ms: 1000,
        loop: true,
        pieces: front
          ? pieces
          : [
              {
                part: 'band',
                way: [
                  [0, { sy: 0.9 }],
                  [500, { sy: 1 }],
                ],
              },
              ...pieces,
            ],
      },
    },
    0.6,
  );
};

/**
 * A beam of light that breathes while sparks climb through it, in the colours of the given
 * palette.
 */
export const lightFall = (p: Palette): Rig => {
  // Since 5 and 8 share no factor, (i * 5) % 8 visits each of the eight places once, in the order
  // 0, 5, 2, 7, 4, 1, 6, 3; the sparks thus start at -90, 40, -38, 92 and so on instead of
  // sweeping sideways. The last one fades at 2100 + 900 = 3000, exactly the end of the loop, so
  // more sparks or longer gaps need a longer action.
  const idle: Action = {
    ms: 3000,
    loop: true,
    pieces: [
      {
        part: 'beam',
        way: [
          [0, { a: 0.7, sx: 1 }],
          [1500, { a: 1, sx: 1.08 }],
          [3000, { a: 0.7, sx: 1 }],
        ],
      },
      ...Array.from(
        { length: 8 },
        (_, i): Piece => ({
          part: 'bit',
          x: ((i * 5) % 8) * 26 - 90,
          way: [
            [0, { y: 0, s: 0, a: 0 }],
            [i * 300, { y: 0, s: 0.4, a: 0 }],
            [i * 300 + 300, { y: -90, s: 1, a: 1 }],
            [i * 300 + 900, { y: -330, s: 0.2, a: 0 }],
            [3000, { y: 0, s: 0, a: 0 }],
          ],
        }),
      ),
    ],
  };
  return effect({ beam: column(p, 130, 420), bit: star(p, 18) }, { animation: idle, idle }, 0.7);
};
