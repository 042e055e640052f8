// A field before dawn on which nobody knows whom the fog hides, and the hall of those who came out of it.
import {
  at,
  down,
  drawPlace,
  type Figures,
  fade,
  figure,
  glow,
  go,
  line,
  loop,
  medallion,
  type Pictures,
  picture,
  range,
  things,
  tint,
  turn,
  view,
} from '../../../art/draw';

const WIDTH = 720;

/** Left behind in an older battle. */
const spear = (angle: number, colour: string) =>
  turn(
    angle,
    `<path d="M0 10 V-150" ${line(11)}/><path d="M0 10 V-150" ${line(6, '#8f6a4a')}/><path d="M0 -186 L10 -150 L0 -142 L-10 -150z" fill="#cfd9e2" ${line(3.6)}/><path d="M4 -138 Q40 -146 62 -130 Q50 -118 66 -104 Q36 -112 4 -98z" fill="${down(tint(colour, 0.15), tint(colour, -0.3))}" ${line(3.6)}/>`,
  );

/** A bank of fog, soft at all edges. */
const bank = (width: number, height: number, colour = '#eef2f8') =>
  `<ellipse cx="0" cy="0" rx="${width / 2}" ry="${height / 2}" fill="${glow(`${colour}dd`, `${colour}77`, `${colour}00`)}"/>`;

const field = picture(WIDTH, 1575, (width, height) => {
  const ground = drawPlace('plain', { width, height, light: 'dawn', seed: 52, horizon: 0.22 });
  const leftBehind = [
    [90, 470, -14, '#c8402f'],
    [640, 430, 11, '#3f7fb5'],
    [676, 760, 18, '#c8402f'],
    [40, 720, -8, '#3f9c7f'],
  ] as const;
  return [
    ground,
    `<rect width="${width}" height="${height}" fill="#3c4a78" opacity=".34"/>`,
    ...leftBehind.map(([x, y, angle, colour]) => at(x, y, spear(angle, colour), 0.8)),
    ...range(9).map((i) => at(((i * 0.618) % 1) * width, 330 + i * 62, fade(0.5, bank(620, 110)))),
    `<rect y="900" width="${width}" height="${height - 900}" fill="${down('#1c214000', '#1c2140')}"/>`,
  ].join('');
});

/** For each defeat a banner is torn. */
const defeat = (cloth: string, isTorn: boolean) =>
  picture(56, 66, () =>
    [
      `<path d="M6 8 H50 V${isTorn ? '46 L42 60 L36 50 L28 62 L20 50 L12 60 L6 48' : '60 L28 50 L6 60'}z" fill="${down(tint(cloth, 0.3), cloth, tint(cloth, -0.2))}" ${line(3.6)}/>`,
      `<path d="M2 8 H54" ${line(8)}/><path d="M3.500 8 H52.500" ${line(4, isTorn ? '#edbf52' : '#b8a184')}/>`,
    ].join(''),
  );

export const pictures: Pictures = {
  'fog/scdj_bg.jpg': field,
  'fog/hall_bg.jpg': view('hall', { light: 'dusk', seed: 7 }),
  'fog/scdj_bai_an.png': defeat('#e6dac4', false),
  'fog/scdj_bai_liang.png': defeat('#f3d9a8', true),
  'yunying/main/4000.png': medallion(things.halberd('#4a6d9c', '#dfe8f2'), '#5a6aa0'),
};

/** Banks of fog that pass by, one after another, each at its own height. */
const drifting = range(6).map((i) => {
  const start = i * 0.1;
  const y = [-210, 60, -90, 190, -20, 130][i];
  const way = i % 2 ? -420 : 420;
  return go('bank', [
    [0, { x: -way, y, a: 0 }],
    [start, { x: -way, y, a: 0 }],
    [start + 0.2, { a: 0.8 }],
    [start + 0.3, { a: 0.8 }],
    [start + 0.5, { x: way, y, a: 0 }, 'line'],
    [1, { x: way, y, a: 0 }],
  ]);
});

export const figures: Figures = {
  'fog/mist': () => figure({ bank: bank(760, 170) }, { animation: loop(30_000, ...drifting) }),
};
