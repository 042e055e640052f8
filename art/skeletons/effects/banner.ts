// The result of a fight, in the language of its folder.
import { textWidth } from '../../fonts/textWidth';
import { down, line, tint } from '../../svg';
import type { Rig } from '../rig';
import { type Action, effect, halo, type Piece, palettes, rays, star } from './kit';

/** Between letters. */
const GAP = 6;

/**
 * The four words stand in the order win, lose, up, down, because banner finds them by position:
 * "up" is at 2, PROMOTED in English. Words of a new language must keep that order.
 */
const resultWords = {
  cn: ['胜利', '失败', '晋级成功', '晋级失败'],
  tw: ['勝利', '失敗', '晉級成功', '晉級失敗'],
  en: ['VICTORY', 'DEFEAT', 'PROMOTED', 'NOT YET'],
} as const;

/** The result of a fight: comes in with a blow, then glows on. */
export function banner(kind: 'win' | 'lose' | 'up' | 'down', language: string): Rig {
  // The cast lets any string be looked up; a language that has no words here gives undefined and
  // falls back to English.
  const words = resultWords[language as keyof typeof resultWords] ?? resultWords.en;
  const text = words[['win', 'lose', 'up', 'down'].indexOf(kind)];
  const good = kind === 'win' || kind === 'up';
  const p = good ? palettes.gold : { core: '#eef2f6', body: '#a9b6c4', edge: '#5a6676' };
  const [main, dark] = good ? ['#d8452f', '#8e2418'] : ['#6a7686', '#3c4654'];
  // The largest letters that fit into 440 units once GAP is taken off for each letter, but no
  // larger than 104. Two letters that measured 2 together at size 1 would get 428 / 2 = 214, cut
  // to 104; seven letters have 440 - 42 = 398 to share.
  const size = Math.min(104, (440 - GAP * text.length) / textWidth(text, 1));
  const ribbon = `<path d="M-330 -26 L-250 -34 V56 L-330 64 L-302 20z M330 -26 L250 -34 V56 L330 64 L302 20z" fill="${dark}" ${line(7)}/><path d="M-272 -56 Q0 -86 272 -56 V46 Q0 16 -272 46z" fill="${down(tint(main, 0.25), main, dark)}" ${line(7)}/><path d="M-258 -42 Q0 -72 258 -42 M-258 34 Q0 4 258 34" fill="none" ${line(5, p.body)}/>`;
  const wing = `<path d="M0 0 q60 -20 120 -96 q10 40 -14 62 q22 -4 34 -16 q-4 40 -40 54 q16 4 26 -2 q-24 36 -84 30z" fill="${down(p.core, p.body, p.edge)}" ${line(6)}/>`;
  // The baseline sinks with the letter size, so that small and large words keep about the same
  // middle: at 104 it lies at 25.4. The wide outline is painted before the fill and so does not
  // eat into the letters.
  const letters = `<text x="0" y="${size * 0.36 - 12}" text-anchor="middle" font-family="Noto Sans SC" font-size="${size}" letter-spacing="${GAP}" fill="${down('#ffffff', p.body)}" ${line(13)} paint-order="stroke">${text}</text>`;
  // A crown for good results, a cracked shield for bad ones. Both go by the name "mark", so enter
  // and idle move either in the same way.
  const mark = good
    ? `<path d="M-60 0 L-72 -62 L-34 -34 L0 -86 L34 -34 L72 -62 L60 0 Q0 -22 -60 0z" fill="${down(p.core, p.body, p.edge)}" ${line(7)}/><circle cy="-34" r="12" fill="#e8443a" ${line(5)}/>`
    : `<path d="M-50 -64 Q0 -92 50 -64 Q52 -10 0 14 Q-52 -10 -50 -64z" fill="${down('#c2ccd6', '#7d8894')}" ${line(7)}/><path d="M8 -84 L-14 -48 L12 -36 L-8 8" fill="none" ${line(9)}/>`;
  const parts = { rays: rays(p, 330, 14), ribbon, letters, mark, wing, bit: star(p, 24), glow: halo(p, 250) };
  // One drawing serves both wings: a negative sx mirrors it, and `way` is told the side so that it
  // can mirror its turns too.
  const wings = (way: (side: number) => Piece['way']): Piece[] =>
    [1, -1].map((side) => ({ part: 'wing', x: side * 62, y: -82, way: way(side) }));
  // Only good results shine; the others get an empty list. The rays stop at a turn of 6, which is
  // where idle takes them up.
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
  // The blow falls in steps: the ribbon is open at 260, the letters hit at 320, the mark at 400,
  // and the wings are spread at 560. Wings, mark and letters end on the values with which idle
  // begins; change one without the other and the banner jumps.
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
  // In one loop the rays turn from 6 to about 31.7, a fourteenth of a circle, to match the 14
  // given to rays(); so the restart does not show. The small stars take turns, 600 apart: the last
  // shines from 1800 to 2400, inside the 3000.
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
  return effect(parts, { enter, idle, animation: enter }, 0.85);
}
