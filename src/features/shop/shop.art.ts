// Shops have a counter, a place of their own behind it, and somebody who sells there.
import {
  circle,
  down,
  type Figures,
  goldDown,
  heroes,
  heroRig,
  type LightName,
  line,
  type Pictures,
  type PlaceName,
  picture,
  range,
  rect,
  shelf,
  stall,
  view,
  woodDown,
} from '../../../art/draw';

interface Look {
  keeper: string;
  place: PlaceName;
  light: LightName;
  /** What stands behind the counter. */
  things?: readonly (readonly [x: number, depth: number, drawing: string, size?: number])[];
}

const stalls = [
  [0.5, 0.1, stall('jade', 2), 3.4],
  [0.86, 0.2, stall('red', 1), 3.6],
] as const;
const shelves = [
  [0.45, 0.05, shelf, 3.1],
  [0.68, 0.05, shelf, 3.1],
  [0.91, 0.05, shelf, 3.1],
] as const;

/** By the server's numbers of the shops. */
const looks: Readonly<Record<number, Look>> = {
  4: { keeper: '小乔', place: 'market', light: 'day', things: stalls },
  21: { keeper: '诸葛亮', place: 'study', light: 'dusk', things: shelves },
  // Where something is changed
  14: { keeper: '大乔', place: 'market', light: 'dusk', things: stalls },
  1: { keeper: '左慈', place: 'altar', light: 'spirit' },
  15: { keeper: '甄姬', place: 'garden', light: 'dawn' },
  2: { keeper: '典韦', place: 'arena', light: 'day' },
  5: { keeper: '张飞', place: 'camp', light: 'dusk' },
  3: { keeper: '刘备', place: 'hall', light: 'day' },
  16: { keeper: '貂蝉', place: 'mountain', light: 'dawn' },
  17: { keeper: '司马懿', place: 'forest', light: 'night' },
  18: { keeper: '甘宁', place: 'river', light: 'day' },
  19: { keeper: '曹操', place: 'treasure', light: 'day' },
  20: { keeper: '吕布', place: 'mountain', light: 'spirit' },
  22: { keeper: '黄盖', place: 'river', light: 'dawn' },
};

const SIZE = [720, 300] as const;

const bodyOf = (name: string) => String(heroes.find((one) => one.name === name)!.body);

/** Lacquered wood with brass, and a cloth over its middle. */
function counter(width: number, height: number): string {
  const boards = range(9).map((i) => `M${i * 90} 30 V${height - 6}`);
  const studs = range(17).map((i) => circle(22 + i * 42.2, 24, 4, '#fff0b8', line(2, '#6b3f0e')));
  return [
    rect(0, 18, width, height - 18, 0, woodDown),
    `<path d="${boards.join('')}" fill="none" ${line(2.6, '#3b2118')} opacity=".55"/>`,
    rect(0, 26, width, 10, 0, down('#00000066', '#00000000')),
    rect(-6, 2, width + 12, 24, 6, down('#c98a4f', '#a0683a', '#6b4526'), line(4)),
    rect(-6, 16, width + 12, 12, 0, goldDown, line(2.4, '#6b3f0e')),
    studs.join(''),
    rect(0, height - 10, width, 10, 0, goldDown, line(2.4, '#6b3f0e')),
  ].join('');
}

export const pictures: Pictures = {
  'shop/counter.png': picture(720, 112, counter),
  ...Object.fromEntries(
    Object.entries(looks).map(([shop, { place, light, things }]) => [
      `shop/wall_${shop}.jpg`,
      view(place, { light, things, width: SIZE[0], height: SIZE[1], horizon: 0.62 }),
    ]),
  ),
};

export const figures: Figures = Object.fromEntries(
  Object.entries(looks).map(([shop, { keeper }]) => [`panel/keeper_${shop}`, () => heroRig(bodyOf(keeper))]),
);
