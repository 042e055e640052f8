// The gate before which players pray: it stands above the clouds in the last light of the day, and behind it is morning.
import {
  across,
  at,
  circle,
  clouds,
  dais,
  dice,
  down,
  drawBust,
  drawPlace,
  each,
  edge,
  type Figures,
  figure,
  glow,
  go,
  goldDown,
  inside,
  lantern,
  line,
  loop,
  mist,
  mountains,
  type Pictures,
  palettes,
  picture,
  range,
  rect,
  rise,
  roof,
  solid,
  spark,
  star,
  stoneLion,
  tint,
} from '../../../art/draw';
import { DOOR, GATE } from './sizes';

const gold = '#f3cb66';

const sky = picture(720, 1575, (w, h) => {
  // Each star takes four numbers in a fixed order, x, y, size and opacity, so one more call of
  // `next` in the loop would change every star drawn after it.
  const next = dice(31);
  const stars = range(60).map(() => {
    const [x, y, size] = [next() * w, next() * 620, 1 + next() * 3];
    return `<path d="${star(x, y, size * 2, size * 0.5, 4)}" fill="#fff6dc" opacity="${0.35 + next() * 0.6}"/>`;
  });
  // Fourteen stairs that grow towards the viewer. The first lies at 930 and is 410 wide, the last
  // at 1499.4 and 1086 wide, past both edges. Each is a little higher than the way to the next
  // one: the first ends at 943 where the second begins at 942.6, so no gap opens between them.
  const steps = range(14).map((i) => {
    const y = 930 + i * i * 2.6 + i * 10;
    const half = 205 + i * 26;
    const high = 10 + i * 5.4;
    return rect(w / 2 - half, y, 2 * half, high + 3, 3, down('#e8dcf0', '#a594bc', '#76648f'), line(3));
  });
  // What comes later covers what came before: the ground over the mountains, the stairs over the
  // ground, the dark fade at the top over the sky.
  return [
    `<rect width="${w}" height="${h}" fill="${down('#2a1f52', '#5a3a7e', '#b8628a', '#f2a27a', '#ffd9a8')}"/>`,
    ...stars,
    circle(w / 2, 640, 520, glow('#fff0c8cc', '#ffb88a66', '#ffb88a00')),
    mountains(w, 960, 380, '#7a5488', '#f0a890', 7),
    mist(w, 760, 220, '#ffd0b4'),
    clouds(w, 700, 960, 10, 5, '#ffe6da', 0.9),
    `<rect y="930" width="${w}" height="${h - 930}" fill="${down('#f6d2c6', '#cfa4bc', '#8a6a9a', '#4a3468')}"/>`,
    clouds(w, 900, 1040, 12, 8, '#fff4ec', 1),
    ...steps,
    clouds(w, 1120, 1500, 14, 3, '#e8cfe0', 0.8),
    `<rect width="${w}" height="200" fill="${down('#150c2ecc', '#150c2e00')}"/>`,
  ].join('');
});

/** Vermilion between golden studs, with half of the ring that both leaves hold. */
const leaf = (isLeft: boolean) => () => {
  const { width: w, height: h } = DOOR;
  // Four columns and seven rows: the last stud lands at x 150, y 392, inside the leaf of 180 by
  // 440.
  const studs = range(28).map((i) => circle(30 + (i % 4) * 40, 44 + Math.floor(i / 4) * 58, 8, goldDown, line(2.6)));
  // The side where the leaves meet: x 180 on the left leaf, 0 on the right one. Ring, dragon and
  // seam are centred there, so half of them falls outside the picture, and the halves join when
  // the leaves stand side by side.
  const inner = isLeft ? w : 0;
  const drawing = [
    rect(0, 0, w, h, 0, across('#7d1f12', '#c8402f', '#8b2618'), line(5)),
    edge(10, 10, w - 20, h - 20, 6, gold, 3.4),
    ...studs,
    circle(inner, h / 2, 54, goldDown, line(5)),
    circle(inner, h / 2, 42, glow('#ffe9a8', '#d09a2c', '#7d500f'), line(3)),
    at(inner - 32, h / 2 - 32, solid('dragon-head', 64, '#7d1f12')),
    `<path d="M${inner} 0 V${h}" ${line(6)}/>`,
  ];
  return drawing.join('');
};

/** Columns with dragons of gold under a great roof. In the middle it is open. */
const frame = picture(GATE.width, GATE.height, (w, h) => {
  // Columns, beam and sill are placed from DOOR, so the opening stays where the two leaves go,
  // from x 180 to 540. The nine studs of the beam have a fixed spacing of 56, which suits this
  // width.
  const { x, y, width, height } = DOOR;
  const column = (left: number) =>
    [
      rect(left, 130, 58, h - 200, 6, across('#e9583c', '#b8301f', '#701a0e'), line(5)),
      ...range(5).map((i) => rect(left - 5, 190 + i * 92, 68, 14, 5, goldDown, line(3))),
      rect(left - 16, h - 84, 90, 44, 6, down('#d8ccd8', '#8a7a92'), line(4.6)),
    ].join('');
  const lamp = (place: number) => at(place, 150, lantern(1.5));
  return [
    column(x - 58),
    column(x + 2 * width),
    rect(x - 74, y - 58, 2 * width + 148, 58, 6, down('#3f9c7f', '#1f6b58'), line(5)),
    ...range(9).map((i) => circle(x - 44 + i * 56, y - 29, 12, goldDown, line(3))),
    at(w / 2, 128, roof(640, 118, '#2f7a8c', 0.7)),
    rect(w / 2 - 64, 44, 128, 64, 8, goldDown, line(4.6)),
    at(w / 2 - 26, 48, solid('sun', 54, '#a8301f')),
    rect(x - 20, y + height, 2 * width + 40, 26, 4, down('#fff0c8', '#c89a5a'), line(4.6)),
    lamp(74),
    lamp(w - 74),
    at(72, h - 30, stoneLion, 0.8),
    at(w - 72, h - 30, stoneLion, '-0.8 0.8'),
  ].join('');
});

/** Who is known best in each camp, with the camp's colour; the last one is shared by two. */
const banners: readonly (readonly [colour: string, ...heroes: number[]])[] = [
  ['#c55429', 103001],
  ['#4f8f5e', 201001],
  ['#4f63c4', 305001],
  ['#2f8ca8', 401001],
  ['#7a4ab0', 601001, 501001],
];
const banner = (choice: number) =>
  picture(149, 190, (w, h) => {
    // Choices count from 1, the table from 0. Whatever follows the colour in a row is a hero, so a
    // row may hold one or two.
    const [colour, ...heroes] = banners[choice - 1]!;
    const cloth = `<path d="M6 14 H${w - 6} V${h - 24} L${w / 2} ${h - 4} L6 ${h - 24}z"/>`;
    // One bust stands in the middle at 74.5; two stand 32 to either side, at 42.5 and 106.5, and
    // are drawn smaller to fit.
    const busts = heroes.map((body, i) =>
      at(
        w / 2 + (heroes.length > 1 ? (i * 2 - 1) * 32 : 0),
        112,
        drawBust(body, 'calm', 'low'),
        heroes.length > 1 ? 0.72 : 0.98,
      ),
    );
    const ground = `<rect width="${w}" height="${h}" fill="${down(tint(colour, 0.5), colour, tint(colour, -0.5))}"/>`;
    // Two hex digits are appended for the alpha, so the colours in `banners` have to be written
    // with six digits.
    const shade = `<rect y="100" width="${w}" height="90" fill="${down(`${colour}00`, tint(colour, -0.45))}"/>`;
    return [
      inside(cloth, ground + circle(w / 2, 70, 66, glow('#ffffff99', '#ffffff00')) + busts.join('') + shade),
      `<g fill="none" ${line(5)}>${cloth}</g>`,
      `<path d="M14 20 H${w - 14} V${h - 30} L${w / 2} ${h - 13} L14 ${h - 30}z" fill="none" ${line(2.6, gold)}/>`,
      rect(0, 4, w, 14, 6, goldDown, line(3.4)),
    ].join('');
  });

/**
 * Both leaves and the place behind them take their sizes from DOOR, so that two leaves side by
 * side cover it. The banners are made for the numbers 1 to 5, which `banner` takes as the choice.
 */
export const pictures: Pictures = {
  'origin/bg_di.jpg': sky,
  'origin/bg_kaimenhou.jpg': picture(2 * DOOR.width, DOOR.height, (w, h) =>
    [
      drawPlace('heaven', { width: w, height: h, light: 'dawn', horizon: 0.5, seed: 9 }),
      circle(w / 2, h / 2, 260, glow('#fffdf0', '#fff0b8aa', '#fff0b800')),
    ].join(''),
  ),
  'origin/bg_menzuo.png': picture(DOOR.width, DOOR.height, leaf(true)),
  'origin/bg_menyou.png': picture(DOOR.width, DOOR.height, leaf(false)),
  'origin/menkuang.png': frame,
  ...each('origin/dtbj_zhengying*.png', [1, 2, 3, 4, 5], banner),
  'origin/zhihuan_bg.jpg': picture(604, 420, (w, h) =>
    [
      drawPlace('altar', { width: w, height: h, light: 'day', horizon: 0.56, seed: 3 }),
      `<rect width="${w}" height="${h}" fill="#2a163acc"/>`,
      ...[150, 454].flatMap((x) => [
        circle(x, 240, 190, glow('#ffe9a888', '#b07af044', '#b07af000')),
        at(x, 404, dais('purple'), 0.6),
      ]),
      `<rect width="${w}" height="100" fill="${down('#150c2ecc', '#150c2e00')}"/>`,
    ].join(''),
  ),
};

const blossom = (colour: string) => `<path d="M0 -9 Q9 -4 5 7 Q0 11 -5 7 Q-9 -4 0 -9z" fill="${colour}" opacity=".9"/>`;

export const figures: Figures = {
  // Petals that the wind carries through the gate, and sparks that rise before it
  'origin/petals': () =>
    figure(
      { rose: blossom('#ffb8cc'), white: blossom('#fff0f4'), glint: spark(palettes.gold, 10) },
      {
        idle: loop(
          12_000,
          ...range(10).map((i) => {
            // Spreads the starts over the loop: petal 5 gets 0.685 % 0.62 = 0.065. A petal needs
            // 0.37 of the loop, and with starts below 0.62 the last one is gone before 0.99.
            const begins = (i * 0.137) % 0.62;
            const y = -640 + ((i * 131) % 320);
            // Invisible at the right until its start; then eight keys, 0.05 apart, carry it in a
            // wave from x 380 to -376, and it fades at -400.
            return go(i % 2 ? 'rose' : 'white', [
              [0, { x: 380, y, a: 0 }],
              ...range(8).map(
                (n) =>
                  [
                    begins + n * 0.05,
                    { x: 380 - n * 108, y: y + n * 62 + Math.sin(n * 1.6 + i) * 30, r: n * 80 + i * 30, a: 1 },
                  ] as const,
              ),
              [begins + 0.37, { x: -400, y: y + 470, a: 0 }],
            ]);
          }),
          rise('glint', 8, 260, 420),
        ),
      },
    ),
};
