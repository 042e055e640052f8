import {
  ball,
  blur,
  circle,
  down,
  fade,
  glow,
  goldDown,
  type LightName,
  line,
  medallion,
  type Pictures,
  type PlaceName,
  picture,
  range,
  rect,
  star,
  things,
  tint,
  title,
  turn,
  view,
  type Words,
} from '../../../../art/draw';
import { CELLS } from './ring';
import { DIAL, REACH, STEP, TRACK } from './sizes';

const BOARD = 568;
const MIDDLE = BOARD / 2;
const gem = (x: number, y: number, colour: string) => circle(x, y, 11, glow('#fff6e0', colour), line(3.4));

/** Jade and gold around a dark pool, on which the prizes lie. */
const board = () => {
  const inner = 158;
  const studs = range(5).flatMap((i) =>
    [
      [50 + i * 117, 15],
      [50 + i * 117, BOARD - 15],
      [15, 50 + i * 117],
      [BOARD - 15, 50 + i * 117],
    ].map(([x, y]) => circle(x!, y!, 5, goldDown, line(2))),
  );
  const scales = range(12).flatMap((row) =>
    range(12).map(
      (i) =>
        `<path d="M${MIDDLE - inner + 6 + i * 26 + (row % 2) * 13} ${MIDDLE - inner + 8 + row * 26} q13 18 26 0" fill="none" ${line(2, '#58a8a0')} opacity=".35"/>`,
    ),
  );
  return [
    rect(6, 12, BOARD - 12, BOARD - 14, 40, '#1a0d0655'),
    rect(4, 4, BOARD - 8, BOARD - 12, 38, goldDown, line(5)),
    rect(14, 14, BOARD - 28, BOARD - 32, 30, down('#4fae8c', '#2f7a5e', '#1f5a48'), line(4)),
    rect(26, 26, BOARD - 52, BOARD - 56, 24, down('#173f40', '#0f2c30'), line(3)),
    studs.join(''),
    rect(MIDDLE - inner, MIDDLE - inner, 2 * inner, 2 * inner, 26, goldDown, line(4.6)),
    rect(
      MIDDLE - inner + 9,
      MIDDLE - inner + 9,
      2 * inner - 18,
      2 * inner - 18,
      20,
      glow('#3f9c9a', '#1c5a62', '#0e3038'),
      line(3.4),
    ),
    scales.join(''),
    [
      [24, 24],
      [BOARD - 24, 24],
      [24, BOARD - 30],
      [BOARD - 24, BOARD - 30],
    ]
      .map(([x, y], i) => gem(x!, y!, i % 2 ? '#c8402f' : '#e89a2c'))
      .join(''),
  ].join('');
};

/** Around the prize that the light has come to. */
const light = () =>
  [
    rect(10, 10, 140, 140, 34, 'none', `stroke="#ffb03a" stroke-width="18" opacity=".35" ${blur(8)}`),
    rect(18, 18, 124, 124, 24, 'none', `stroke="#ffd45a" stroke-width="10" opacity=".8" ${blur(3)}`),
    rect(20, 20, 120, 120, 22, 'none', 'stroke="#fffbe0" stroke-width="6"'),
  ].join('');

/** Where each of these events is. */
const places: Readonly<
  Record<number, { place: PlaceName; light: LightName; name: Words; colour: string; water: string; group: number }>
> = {
  225: {
    place: 'altar',
    light: 'spirit',
    name: ['龙宫寻宝', 'Sea hoard'],
    colour: '#7a5cd0',
    water: '#4a3a8c',
    group: 105,
  },
  278: {
    place: 'heaven',
    light: 'dawn',
    name: ['云海寻宝', 'Sea of clouds'],
    colour: '#3f9c7f',
    water: '#2f7a72',
    group: 108,
  },
  306: {
    place: 'plain',
    light: 'autumn',
    name: ['大漠寻宝', 'Desert hunt'],
    colour: '#d99a4c',
    water: '#744a28',
    group: 301,
  },
  307: {
    place: 'river',
    light: 'day',
    name: ['沧海寻宝', 'Ocean hunt'],
    colour: '#3f7fb5',
    water: '#1f5f8a',
    group: 302,
  },
  308: {
    place: 'mountain',
    light: 'night',
    name: ['星夜寻宝', 'Starry hunt'],
    colour: '#553080',
    water: '#43346e',
    group: 303,
  },
};
const orb = things.orb('#4a9fe0', '#ffc53a');
const places2 = Object.keys(places).map(Number);

/** A compass of lacquer and gold, in whose middle waves run around. */
const dial = (colour: string) => {
  const center = DIAL / 2;
  const tick = (i: number) =>
    turn(i * 7.5, rect(center - 1.5, center - TRACK - 20, 3, i % 2 ? 8 : 14, 1, '#ffe08a'), center, center);
  const ring = (i: number) =>
    turn(
      i * STEP + STEP / 2,
      `<path d="${star(center, center - REACH, 10, 5, 4)}" fill="${goldDown}" ${line(2.6)}/>`,
      center,
      center,
    );
  const rose = [
    [172, 60, 0.1],
    [132, 44, 0.16],
  ].map(([outer, inner, seen], i) =>
    fade(seen!, `<path d="${star(center, center, outer!, inner, 8, i * 22.5)}" fill="#ffffff"/>`),
  );
  return [
    circle(center, center + 7, center - 6, '#1a0d0655'),
    circle(center, center, center - 8, goldDown, line(5)),
    circle(center, center, center - 18, glow('#8a3426', '#8a3426', '#6e2219', '#45130f'), line(4)),
    range(CELLS).map(ring).join(''),
    circle(center, center, REACH - 50, goldDown, line(4.6)),
    circle(center, center, REACH - 58, glow(tint(colour, 0.12), colour, tint(colour, -0.35)), line(3.6)),
    circle(center, center, TRACK, 'none', `stroke="${tint(colour, -0.55)}" stroke-width="34" opacity=".55"`),
    range(48).map(tick).join(''),
    circle(center, center, TRACK - 22, goldDown, line(3)),
    circle(center, center, TRACK - 27, glow(tint(colour, 0.05), tint(colour, -0.12), tint(colour, -0.42)), line(3)),
    rose.join(''),
  ].join('');
};

const pearl = () =>
  [
    circle(40, 40, 39, glow('#ffffffee', '#ffe08a88', '#ffc53a00')),
    circle(40, 40, 17, ball('#ffffff', '#ffe9a8', '#e89a2c'), line(3.6)),
    circle(34, 34, 5, '#ffffff'),
  ].join('');

export const pictures: Pictures = {
  ...Object.fromEntries(
    places2.flatMap((id) => {
      const { place, light, name, colour, water, group } = places[id]!;
      return [
        [`dragonTreasure/${id}.jpg`, view(place, { width: 720, height: 1200, light, horizon: 0.26 })],
        [`dragonTreasure/dial_${id}.png`, picture(DIAL, DIAL, () => dial(water))],
        [`cn/dragonTreasure/${id}.png`, title(name)],
        [`yunying/sub/${id}.png`, medallion(orb, colour)],
        [`yunying/main/${group}.png`, medallion(orb, colour)],
      ];
    }),
  ),
  'dragonTreasure/pearl.png': picture(80, 80, pearl),
  'dragonTreasure/BG_longlingduobao.jpg': view('treasure', {
    width: 720,
    height: 1200,
    light: 'fire',
    tone: 'red',
    horizon: 0.3,
  }),
  'dragonTreasure/board.png': picture(BOARD, BOARD, board),
  'dragonTreasure/light.png': picture(160, 160, light),
  'cn/dragonTreasure/113.png': title(['神龙寻宝', 'Dragon hoard']),
  'yunying/sub/113.png': medallion(things.orb('#ee9a2d', '#e8402a'), '#b8452f'),
  'yunying/main/159.png': medallion(things.orb('#ee9a2d', '#e8402a'), '#c8402f'),
};
