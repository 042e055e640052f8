// A box of paper with a lamp in it: layer behind layer, dark in front and bright where the light is.
import { at, blur, dice, down, glow, range } from '../../../../art/draw';

export const folder = 'MiniGame/hangUpGame';
/** Pictures that are counted from 1: `named('manor/img_item_', estates)` */
export const named = <T>(name: string, all: readonly T[]) =>
  Object.fromEntries(all.map((one, i) => [`${folder}/${name}${i + 1}.png`, one]));

export const WIDTH = 720;
export const HEIGHT = 1760;

/** From the front to the lamp. */
export type Papers = readonly [string, string, string, string, string, string];
export const papers = {
  ember: ['#3b1133', '#6b1c40', '#a93543', '#df6a3f', '#f6ae59', '#ffeab5'],
  valley: ['#10303a', '#1b5755', '#3c8c76', '#8cc186', '#dfe39c', '#fffad6'],
  dawn: ['#1b1d4c', '#363d8c', '#6c67bd', '#b58acb', '#f1b4b3', '#ffeccf'],
  night: ['#14142f', '#232a5c', '#35508a', '#4f87ab', '#8fc6c0', '#f3f6d2'],
} as const satisfies Record<string, Papers>;

type Point = readonly [x: number, y: number];

/** A soft line through all of these. */
const through = (points: readonly Point[]) => {
  const count = points.length;
  const halfway = (i: number): Point => {
    const [[x, y], [u, v]] = [points[i % count]!, points[(i + 1) % count]!];
    return [(x + u) / 2, (y + v) / 2];
  };
  const text = ([x, y]: Point) => `${x.toFixed(1)} ${y.toFixed(1)}`;
  return `M${text(halfway(count - 1))}${range(count)
    .map((i) => `Q${text(points[i]!)} ${text(halfway(i))}`)
    .join('')}z`;
};

/** A sheet of paper with a hole in it, and the shadow that it throws on what lies behind. */
export function sheet(colour: string, hole: string, width = WIDTH, height = HEIGHT) {
  const path = `<path fill-rule="evenodd" d="M-40 -40 H${width + 40} V${height + 40} H-40z ${hole}"`;
  return `${at(0, 9, `${path} fill="#12061a" opacity=".42" ${blur(9)}/>`)}${path} fill="${colour}"/>`;
}

/** A hole with clouds for edges: so far from the sides, from the top and from the bottom. */
export function cloudy(seed: string, side: number, top: number, bottom: number, width = WIDTH, height = HEIGHT) {
  const next = dice(seed);
  const points: Point[] = [];
  const wave = () => (next() - 0.5) * 2;
  const [across, along] = [6, 12];
  const [wide, high] = [width - 2 * side, height - top - bottom];
  for (const i of range(across)) points.push([side + (wide * (i + 0.5)) / across, top + wave() * 26]);
  for (const i of range(along)) points.push([width - side + wave() * 16, top + (high * (i + 0.5)) / along]);
  for (const i of range(across))
    points.push([width - side - (wide * (i + 0.5)) / across, height - bottom + wave() * 26]);
  for (const i of range(along)) points.push([side + wave() * 16, height - bottom - (high * (i + 0.5)) / along]);
  return through(points);
}

/** Hills from edge to edge, with what stands on them in the same paper. */
export function hills(
  colour: string,
  y: number,
  rise: number,
  seed: string,
  standing = '',
  width = WIDTH,
  depth = 900,
) {
  const next = dice(seed);
  const steps = 6;
  const tops = range(steps + 2).map((i): Point => [(width / steps) * (i - 0.5), y - next() * rise]);
  const line = tops
    .slice(1)
    .map(([x, top], i) => {
      const [before, last] = tops[i]!;
      return `Q${before.toFixed(0)} ${last.toFixed(0)} ${((before + x) / 2).toFixed(0)} ${((last + top) / 2).toFixed(0)}`;
    })
    .join('');
  const body = `<path d="M-60 ${y + depth} V${y}${line.replace('Q', 'L')} L${width + 60} ${y} V${y + depth}z"/>${standing}`;
  return `<g fill="#12061a" opacity=".3" ${blur(8)}>${at(0, -5, body)}</g><g fill="${colour}">${body}</g>`;
}

// Cut from the paper of the hills on which they stand.

export const pine = (x: number, y: number, size: number) =>
  at(x, y, '<path d="M-3 4 V-12 H-24 L-9 -34 H-18 L-6 -54 H-12 L0 -78 L12 -54 H6 L18 -34 H9 L24 -12 H3 V4z"/>', size);
export const pagoda = (x: number, y: number, size: number, floors = 4) =>
  at(
    x,
    y,
    `${range(floors)
      .map((i) => {
        const [wide, foot] = [40 - i * 6, -i * 34];
        return `<path d="M${-wide * 0.6} ${foot + 4} V${foot - 20} H${-wide - 8} Q${-wide * 0.7} ${foot - 22} ${-wide * 0.56} ${foot - 36} H${wide * 0.56} Q${wide * 0.7} ${foot - 22} ${wide + 8} ${foot - 20} H${wide * 0.6} V${foot + 4}z"/>`;
      })
      .join('')}<path d="M-3 ${-floors * 34} V${-floors * 34 - 26} H3 V${-floors * 34}z"/>`,
    size,
  );
export const banners = (x: number, y: number, size: number) =>
  at(
    x,
    y,
    '<path d="M-2 4 V-96 H2 V4z M2 -94 Q22 -102 34 -90 T58 -88 L50 -74 L58 -58 Q46 -66 34 -60 T2 -62z M36 4 V-70 H39 V4z M39 -68 Q54 -74 62 -66 L66 -44 Q54 -50 39 -44z"/>',
    size,
  );

/** The lamp, and rays that come through. */
export const lamp = (x: number, y: number, r: number, [, , , warm, light, core]: Papers) =>
  `<rect x="-40" y="-40" width="800" height="1840" fill="${down(warm, light, core, light)}"/><circle cx="${x}" cy="${y}" r="${r}" fill="${glow('#ffffff', core, `${core}00`)}"/>`;

/** Three sheets in front of all that is seen: on the smallest screen 240 of them are cut off above and below. */
export const frame = ([front, second, third]: Papers, seed: string, top = 40, bottom = 60) =>
  [
    sheet(third, cloudy(`${seed}3`, 40, 240 + top + 46, 240 + bottom + 56)),
    sheet(second, cloudy(`${seed}2`, 24, 240 + top + 22, 240 + bottom + 26)),
    sheet(front, cloudy(`${seed}1`, 8, 240 + top, 240 + bottom)),
  ].join('');
