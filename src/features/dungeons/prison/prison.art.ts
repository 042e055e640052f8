import {
  across,
  at,
  circle,
  dice,
  down,
  drum,
  each,
  type Figures,
  figure,
  flag,
  flame,
  glow,
  go,
  halo,
  line,
  loop,
  mist,
  mountains,
  type Pictures,
  palettes,
  picture,
  range,
  shade,
  spark,
  tent,
  things,
  tint,
  torch,
  weaponRack,
} from '../../../../art/draw';
import { torches } from './places';

/** Pointed logs side by side, tied together; their feet are at 0. */
const stakes = (width: number, height: number, seed: number) => {
  const next = dice(seed);
  const logs = range(Math.ceil(width / 34)).map((i) => {
    const [x, top] = [i * 34, height - 14 + next() * 26];
    return `<path d="M${x} 6 V${-top + 20} L${x + 17} ${-top} L${x + 34} ${-top + 20} V6z" fill="${across('#94633c', '#6f4529', '#4a2c1a')}" ${line(4)}/>`;
  });
  const rope = (y: number) =>
    `<path d="M0 ${-y} H${width}" ${line(13)}/><path d="M0 ${-y} H${width}" ${line(6, '#b98a52')}/>`;
  return logs.join('') + rope(height * 0.3) + rope(height * 0.72);
};

/** The enemy's camp at night, ringed by stakes: whoever rides in has fire on all sides. */
const ring = (width: number, height: number) => {
  const ground = 640;
  const next = dice(5);
  const stones = range(46).map(() => {
    const [x, y] = [next() * width, ground + 40 + next() * (height - ground)];
    return `<ellipse cx="${x}" cy="${y}" rx="${6 + next() * 18}" ry="${3 + next() * 5}" fill="#1c0f12" opacity="${0.14 + next() * 0.2}"/>`;
  });
  const tents = range(6).map((i) =>
    at(40 + i * 132, ground - 52 + (i % 2) * 12, tent(i % 3 ? '#8a3428' : '#5a3a6a', 0.92), 1),
  );
  return [
    `<rect width="${width}" height="${height}" fill="${down('#120b22', '#3a1730', '#a8402a', '#f08a3c')}"/>`,
    ...range(60).map(() => circle(next() * width, next() * 360, 0.8 + next() * 1.8, '#ffe9c8', 'opacity=".6"')),
    mountains(width, 560, 240, '#4a2236', '#c8562e', 14),
    mist(width, 470, 150, '#e0702e'),
    ...tents,
    at(-10, ground, stakes(width + 20, 96, 3)),
    ...[70, 250, 470, 650].map((x, i) => at(x, ground - 30, flag(i % 2 ? '#c8402f' : '#2f2a44', '', 210), 1)),
    `<path d="M0 ${ground} H${width} V${height} H0z" fill="${down('#7a4630', '#5a3226', '#34201c')}"/>`,
    `<ellipse cx="${width / 2}" cy="${ground + 190}" rx="430" ry="130" fill="${glow('#ffb86a66', '#ff9a4a22', '#ff9a4a00')}"/>`,
    ...stones,
    at(66, ground + 66, drum, 0.8),
    at(width - 70, ground + 60, weaponRack, 0.74),
    ...torches.map(({ x, y }) => shade(x, y, 30, 7, 0.4) + at(x, y, torch(1.5))),
  ].join('');
};

/** Of wood, of silver, of gold. */
const metals: Readonly<Record<number, string>> = { 1: '#b0713c', 2: '#a9b8c8', 3: '#ffc53a' };
const box = (kind: number) =>
  picture(170, 160, (width) =>
    [
      circle(width / 2, 78, 78, glow(`${tint(metals[kind]!, 0.5)}aa`, `${metals[kind]}00`)),
      shade(width / 2, 140, 62, 10, 0.35),
      at(25, 24, things.chest(metals[kind]!, '#c8402f'), 1.2),
    ].join(''),
  );

export const pictures: Pictures = {
  'dilao/yingxiongchuzhan_bg.jpg': picture(720, 1575, ring),
  ...each('dilao/icon_baoxiang*.png', [1, 2, 3], box),
};

const { fire, gold } = palettes;

export const figures: Figures = {
  // The torches burn, and sparks fly over the camp
  DiLao_HuoBa: () =>
    figure(
      { flame: flame(fire, 44), light: halo(fire, 90), ember: spark(gold, 7) },
      {
        animation: loop(
          2400,
          ...torches.flatMap(({ x, y }, i) => {
            const spot = { x: x - 360, y: y - 787 - 96 };
            return [
              go(
                'light',
                range(5).map((k) => [k / 4, { s: k % 2 ? 1.1 : 0.9, a: k % 2 ? 0.6 : 0.42 }] as const),
                spot,
              ),
              go(
                'flame',
                range(9).map((k) => [k / 8, { s: 0.9 + ((k * 3 + i) % 4) * 0.07, r: ((k + i) % 3) * 4 - 4 }] as const),
                spot,
              ),
            ];
          }),
          ...range(12).map((i) => {
            const x = ((i * 197) % 680) - 340;
            const starts = i / 12;
            return go('ember', [
              [0, { x: x + 20 * starts, y: 60 - 420 * starts, a: starts < 0.9 ? 0.9 - starts : 0 }],
              [1 - starts, { x: x + 40, y: -360, a: 0 }],
              [Math.min(0.999, 1.001 - starts), { x, y: 60, a: 0 }],
              [1, { x: x + 20 * starts, y: 60 - 420 * starts, a: starts < 0.9 ? 0.9 - starts : 0 }],
            ]);
          }),
        ),
      },
    ),
};
