// What lives in the lake, as it lies in the basket.
import {
  at,
  ball,
  circle,
  down,
  line,
  medallion,
  type Pictures,
  palettes,
  picture,
  range,
  slant,
  spark,
  tint,
} from '../../../art/draw';

const eye = (x: number, y: number, size = 1) =>
  at(
    x,
    y,
    `${circle(0, 0, 6.4, '#ffffff', line(3))}${circle(-1, 0.6, 3, '#2b1d1a')}${circle(-2, -1, 1.2, '#ffffff')}`,
    size,
  );
const scales = (colour: string, rows: readonly (readonly [x: number, y: number])[]) =>
  rows.map(([x, y]) => `<path d="M${x} ${y - 5} q7 5 0 10" fill="none" ${line(2.4, colour)}/>`).join('');

const tail = (colour: string) =>
  `<path d="M74 50 Q88 30 97 28 Q90 50 97 74 Q86 70 74 52z" fill="${down(tint(colour, 0.3), colour)}" ${line(4)}/>`;
const body = (colour: string, belly: string) =>
  `<path d="M5 52 Q18 24 46 25 Q68 27 79 50 Q66 74 44 75 Q18 75 5 52z" fill="${down(tint(colour, 0.36), colour, belly)}" ${line(4.6)}/>`;
const fins = (colour: string) =>
  `<path d="M30 27 Q44 6 64 16 Q60 26 62 32z" fill="${down(tint(colour, 0.3), colour)}" ${line(4)}/><path d="M38 60 Q50 60 52 72 Q42 78 34 70z" fill="${colour}" ${line(3.4)}/>`;
const mouth = `<path d="M6 54 q6 4 11 1" fill="none" ${line(3)}/>`;

const ordinary = (colour: string, belly: string, fin: string) =>
  [
    tail(fin),
    fins(fin),
    body(colour, belly),
    scales(tint(colour, -0.3), [
      [46, 40],
      [58, 42],
      [52, 50],
      [64, 52],
      [46, 60],
      [58, 62],
    ]),
    `<path d="M30 34 Q38 50 30 66" fill="none" ${line(3.4, tint(colour, -0.35))}/>`,
    eye(20, 44),
    mouth,
  ].join('');

const perch = [
  tail('#4f8a5a'),
  `<path d="M24 30 L30 8 L37 24 L45 5 L51 23 L60 9 L64 30z" fill="${down('#a8d88a', '#4f8a5a')}" ${line(4)}/><path d="M38 60 Q50 60 52 74 Q42 78 34 70z" fill="#e88a4a" ${line(3.4)}/>`,
  body('#7fb86a', '#f4f0d0'),
  range(4)
    .map(
      (i) =>
        `<path d="M${38 + i * 10} ${30 + i * 2} q-4 12 0 ${24 - i * 3}" fill="none" ${line(6, '#3f6f4c')} opacity=".7"/>`,
    )
    .join(''),
  eye(20, 44),
  mouth,
].join('');

const puffer = [
  `<path d="M80 50 Q92 34 98 38 Q92 50 98 64 Q90 66 80 54z" fill="#e8a83a" ${line(4)}/>`,
  range(13)
    .map((i) => {
      const angle = (i / 13) * 2 * Math.PI;
      return `<g transform="translate(46 51) rotate(${((angle * 180) / Math.PI).toFixed(0)})"><path d="M34 -5 L47 0 L34 5z" fill="#fff0c0" ${line(3)}/></g>`;
    })
    .join(''),
  circle(46, 51, 37, ball('#fff3b8', '#f3c84a', '#c88a2c'), line(4.6)),
  `<path d="M16 62 Q44 96 76 62 Q46 74 16 62z" fill="#fffbe6" opacity=".9"/>`,
  `<path d="M56 44 Q70 40 74 52 Q64 60 56 56z" fill="#e8a83a" ${line(3.4)}/>`,
  eye(30, 40, 1.3),
  `<ellipse cx="17" cy="56" rx="5" ry="6" fill="#c8503a" ${line(3)}/>`,
  circle(38, 58, 5, '#ff9a7a', 'opacity=".6"'),
].join('');

const arowana = [
  `<path d="M70 46 Q84 20 99 22 Q92 48 98 78 Q82 74 70 54z" fill="${down('#fff0a0', '#f08a2c', '#d8452f')}" ${line(4)}/>`,
  `<path d="M40 28 Q58 4 82 20 Q72 26 70 36z M34 66 Q48 88 74 78 Q66 72 64 62z" fill="${down('#ffe08a', '#f08a2c')}" ${line(4)}/>`,
  `<path d="M2 46 Q22 20 52 24 Q70 28 78 48 Q68 70 46 72 Q18 72 2 46z" fill="${slant('#fffbe0', '#ffd24a', '#e8962c', '#c8642c')}" ${line(4.6)}/>`,
  range(12)
    .map((i) => {
      const [x, y] = [34 + (i % 4) * 11, 36 + Math.floor(i / 4) * 11];
      return `<path d="M${x} ${y - 6} q10 6 0 12 q-5 -6 0 -12z" fill="#fff0a8" ${line(2.2, '#b8641c')}/>`;
    })
    .join(''),
  `<path d="M4 52 q-6 10 -2 20 M10 56 q-3 10 3 17" fill="none" ${line(3.4, '#e8962c')}/>`,
  eye(19, 42),
  at(84, 14, spark(palettes.gold, 13)),
  at(12, 18, spark(palettes.gold, 8)),
].join('');

const kinds = [
  ordinary('#9fb4c8', '#eef4f8', '#7f94ac'),
  ordinary('#f0783a', '#ffe8c0', '#e0503a'),
  perch,
  puffer,
  arowana,
];

export const pictures: Pictures = {
  ...Object.fromEntries(kinds.map((fish, i) => [`equipment/${64_900 + i}.png`, picture(100, 100, () => fish)])),
  'yunying/main/6000.png': medallion(arowana, '#3f6fa8'),
};
