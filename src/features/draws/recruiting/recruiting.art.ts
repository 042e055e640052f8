import {
  alpha,
  at,
  circle,
  company,
  curls,
  dais,
  down,
  drawPlace,
  type Figures,
  fade,
  glow,
  goldDown,
  type LightName,
  line,
  type Pictures,
  type PlaceName,
  picture,
  rect,
  rim,
  swirls,
  tint,
  title,
  type Words,
} from '../../../../art/draw';

interface Hall {
  place: PlaceName;
  light: LightName;
  name: Words;
  /** Of its board. */
  colour: string;
  /** The light that falls on the heroes. */
  shine: string;
}

/** Volunteers come to the camp, famous generals to the court, and friends meet in the garden of peaches. */
const halls: Readonly<Record<number, Hall>> = {
  1: { place: 'camp', light: 'day', name: ['普通招将', 'Recruits'], colour: '#2f7a5e', shine: '#fff6d0' },
  2: { place: 'hall', light: 'dusk', name: ['高级招将', 'Generals'], colour: '#a8301f', shine: '#ffd45a' },
  3: { place: 'garden', light: 'dawn', name: ['友情招将', 'Friends'], colour: '#a84f78', shine: '#ffd9e8' },
};
const pools = [1, 2, 3];

const HEIGHT = 1575;
/** The middle of the dais. */
const FLOOR = 985;

const ground = ({ place, light, name, shine }: Hall) => {
  const caption = title(name, 460, 130);
  return picture(720, HEIGHT, (width, height, language) =>
    [
      drawPlace(place, { width, height, light, seed: 5, horizon: 0.5, tone: 'red' }),
      fade(0.9, circle(360, FLOOR - 240, 460, glow(`${shine}dd`, `${shine}55`, `${shine}00`))),
      at(360, FLOOR + 52, dais('red'), 1.75),
      `<rect width="${width}" height="420" fill="${down('#1f0d08e6', '#1f0d0888', '#1f0d0800')}"/>`,
      at(130, 236, caption.body(460, 130, language)),
    ].join(''),
  );
};

/** Lacquer with a golden edge. */
const board = (colour: string) =>
  picture(720, 250, (width, height) =>
    [
      rect(4, 10, width - 8, height + 30, 26, down(tint(colour, 0.12), colour, tint(colour, -0.5)), line(5)),
      rect(16, 22, width - 32, height, 18, `#1f0d08${alpha(0.28)}`),
      rim(12, 18, width - 24, height + 20, 20, 3),
      swirls(width, 40, 36, 0.8, '#f3cb66', 2.4),
    ].join(''),
  );

const SIZE = 116;
const MIDDLE = SIZE / 2;

export const pictures: Pictures = {
  ...Object.fromEntries(
    pools.flatMap((pool) => [
      [`cn/drawcard/zj_yqzjbg${pool}.jpg`, ground(halls[pool]!)],
      [`drawcard/zj_yqzjbootom${pool}.png`, board(halls[pool]!.colour)],
    ]),
  ),
  'drawcard/ring.png': picture(SIZE, SIZE, () =>
    [
      circle(MIDDLE, MIDDLE, 55, goldDown, line(4)),
      circle(MIDDLE, MIDDLE, 49, down('#2c1610', '#4d2a1c'), line(2.4, '#5d3a0c')),
    ].join(''),
  ),
  'drawcard/ring_top.png': picture(76, 76, () =>
    [
      circle(38, 38, 35, down('#c8402f', '#7d1f12'), line(3, '#5d3a0c')),
      circle(38, 38, 30, 'none', line(1.8, '#f3cb66')),
      at(6, 12, curls('#f3cb6655', 2)),
    ].join(''),
  ),
};

const three = (left: string, middle: string, right: string) => () =>
  company([
    { name: left, x: -205, y: -40, size: 1.4, breaths: 2 },
    { name: right, x: 205, y: -40, size: 1.4, looksLeft: true },
    { name: middle, x: 0, y: 22, size: 1.8 },
  ]);

export const figures: Figures = {
  zhaojiangbg01: three('丁奉', '关银屏', '曹休'),
  zhaojiangbg02: three('诸葛亮', '赵云', '吕布'),
  zhaojiangbg03: three('关羽', '刘备', '张飞'),
};
