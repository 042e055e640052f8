// Solids that stand on a map of diamonds. Measures along the ground are in cells from the middle of the one they stand on,
// heights in pixels; light falls from the upper left.
import { line, range, tint } from '../svg';

export const HALF_WIDTH = 63;
export const HALF_HEIGHT = 31.5;

export type Spot = readonly [col: number, row: number, high?: number];

const round = (value: number) => +value.toFixed(1);
/** A point on the picture. */
export const on = ([col, row, high = 0]: Spot) =>
  `${round(HALF_WIDTH * (col - row))} ${round(HALF_HEIGHT * (col + row) - high)}`;
export const face = (...spots: readonly Spot[]) => `M${spots.map(on).join('L')}z`;
/** Whatever is drawn in it lies flat on the ground, measured in cells. */
export const flat = (body: string) => `<g transform="matrix(63 31.5 -63 31.5 0 0)">${body}</g>`;

export interface Block {
  from: readonly [col: number, row: number];
  to: readonly [col: number, row: number];
  high: number;
  /** Where it begins above the ground. */
  low?: number;
  colour: string;
  top?: string;
  ink?: number;
  /** What is drawn on its sides, from their lower left corner; a side is so many pixels wide. */
  left?: (width: number) => string;
  right?: (width: number) => string;
}

/** A side to draw on: its lower left corner is at 0,0. */
const side = (at: Spot, slope: number, body: string) => {
  const [x, y] = on(at).split(' ');
  return `<g transform="matrix(1 ${slope} 0 1 ${x} ${y})">${body}</g>`;
};

/** A block with its upper side and the two that can be seen. */
export function block({ from, to, high, low = 0, colour, top = tint(colour, 0.3), ink = 3.4, left, right }: Block) {
  const [c0, r0] = from;
  const [c1, r1] = to;
  const up = low + high;
  return [
    `<path d="${face([c0, r1, low], [c1, r1, low], [c1, r1, up], [c0, r1, up])}" fill="${colour}" ${line(ink)}/>`,
    left ? side([c0, r1, low], 0.5, left((c1 - c0) * HALF_WIDTH)) : '',
    `<path d="${face([c1, r1, low], [c1, r0, low], [c1, r0, up], [c1, r1, up])}" fill="${tint(colour, -0.28)}" ${line(ink)}/>`,
    right ? side([c1, r1, low], -0.5, right((r1 - r0) * HALF_WIDTH)) : '',
    `<path d="${face([c0, r0, up], [c1, r0, up], [c1, r1, up], [c0, r1, up])}" fill="${top}" ${line(ink)}/>`,
  ].join('');
}

/** Rows of stones or boards on the side of a block: `left: courses(90, 18, '#6f665c')` */
export const courses =
  (high: number, step: number, colour: string, long = 26) =>
  (width: number) => {
    const joints = range(Math.floor(high / step)).flatMap((i) =>
      range(Math.ceil(width / long)).map((k) => {
        const x = k * long + (i % 2 ? long * 0.55 : long * 0.1);
        return x < width - 4
          ? `M${round(x)} ${round(-(i + 0.5) * step)} h${round(Math.min(long * 0.5, width - x - 3))}`
          : '';
      }),
    );
    return `<path d="${joints.join('')}" fill="none" ${line(2.2, colour)}/>`;
  };

export interface IsoHouse {
  /** In cells. */
  long: number;
  deep: number;
  walls: number;
  roof: number;
  wall: string;
  tiles: string;
  /** What lies on the roof, snow for one. */
  cover?: string;
  lit?: string;
}

/** A house with its gable to the right. Its front corner is the cell that it stands on. */
export function isoHouse({ long, deep, walls, roof, wall, tiles, cover, lit = '#ffd98a' }: IsoHouse) {
  const [c0, c1, r0, r1] = [0.42 - long, 0.42, 0.42 - deep, 0.42];
  const out = 0.2;
  const eaves = walls - 6;
  const ridge = walls + roof;
  const middle = (r0 + r1) / 2;
  const slope: Spot[] = [
    [c0 - out, r1 + out, eaves],
    [c1 + out, r1 + out, eaves],
    [c1 + out, middle, ridge],
    [c0 - out, middle, ridge],
  ];
  const step = 0.19;
  const rows = range(Math.floor((long + 2 * out) / step))
    .map((i) => {
      const col = c0 - out + (i + 0.5) * step;
      return `M${on([col, r1 + out, eaves])}L${on([col, middle, ridge])}`;
    })
    .join('');
  const window = (x: number, width: number) =>
    `<rect x="${x}" y="${-walls * 0.72}" width="${width}" height="${walls * 0.36}" fill="${lit}" ${line(2.8)}/><path d="M${x + width / 2} ${-walls * 0.72} v${walls * 0.36} M${x} ${-walls * 0.54} h${width}" ${line(1.8, '#8e4a2a')}/>`;
  const posts = (width: number) =>
    [0, width / 2, width].map((x) => `<path d="M${x} 0 V${-walls}" ${line(5, '#7d3a26')}/>`).join('');
  const gable = [
    [c1, r1, walls],
    [c1, r0, walls],
    [c1, middle, ridge - 8],
  ] as const;
  return [
    block({
      from: [c0 - 0.08, r0 - 0.08],
      to: [c1 + 0.08, r1 + 0.08],
      high: 7,
      colour: '#a89c8b',
    }),
    block({
      from: [c0, r0],
      to: [c1, r1],
      low: 7,
      high: walls - 7,
      colour: wall,
      left: (width) =>
        posts(width) +
        window(width * 0.12, width * 0.26) +
        `<path d="M${width * 0.6} 0 V${-walls * 0.66} h${width * 0.24} V0z" fill="#5a2f1e" ${line(3)}/>`,
      right: (width) => posts(width) + window(width * 0.16, width * 0.22) + window(width * 0.62, width * 0.22),
    }),
    `<path d="${face(...gable)}" fill="${tint(wall, -0.34)}" ${line(3.2)}/>`,
    // The far slope shows its edge only.
    `<path d="M${on([c1 + out, r0 - out, eaves])}L${on([c1 + out, middle, ridge])}L${on([c1 + out, r1 + out, eaves])}" fill="none" ${line(10)}/>`,
    `<path d="M${on([c1 + out, r0 - out, eaves])}L${on([c1 + out, middle, ridge])}L${on([c1 + out, r1 + out, eaves])}" fill="none" ${line(4.6, tint(tiles, 0.1))}/>`,
    `<path d="${face(...slope)}" fill="${cover ?? tiles}" ${line(4)}/>`,
    `<path d="${rows}" fill="none" ${line(2.2, tint(cover ?? tiles, cover ? -0.12 : -0.34))} opacity=".8"/>`,
    `<path d="M${on(slope[0]!)}L${on(slope[1]!)}" fill="none" ${line(7)}/><path d="M${on(slope[0]!)}L${on(slope[1]!)}" fill="none" ${line(3.4, '#e9b949')}/>`,
    `<path d="M${on(slope[3]!)}L${on(slope[2]!)}" fill="none" ${line(9)}/><path d="M${on(slope[3]!)}L${on(slope[2]!)}" fill="none" ${line(4.4, tint(cover ?? tiles, 0.25))}/>`,
  ].join('');
}
