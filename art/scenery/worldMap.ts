// The map of the world war: one land, drawn in the part that a tile shows.
import { at, choose, dice, down, line, range } from '../svg';
import { flag, house, pine, tree, wall } from './parts';

/** It is a square of this many pixels. */
export const worldMapSize = 3000;

interface Mark {
  x: number;
  y: number;
  /** How far it reaches from its foot. */
  reach: number;
  body: string;
}

const rivers = [
  (x: number) => 900 + 210 * Math.sin(x / 520) + 70 * Math.sin(x / 190),
  (x: number) => 2160 + 180 * Math.sin(x / 610 + 2) + 60 * Math.sin(x / 230),
];
const wet = (x: number, y: number) => rivers.some((river) => Math.abs(river(x) - y) < 105);

const mountain = (snow: boolean) =>
  `<path d="M-78 20 Q-34 -58 -12 -84 Q0 -96 14 -82 Q36 -54 82 20 Q0 36 -78 20z" fill="${down('#a3bfa0', '#7f9f80', '#66866a')}" ${line(4.6)}/><path d="M2 -90 Q40 -54 82 20 Q50 30 22 30 Q30 -10 12 -30 Q18 -60 2 -90z" fill="#2f4f40" opacity=".35"/><path d="M-34 2 Q-24 -24 -14 -34 M-50 12 Q-44 -4 -38 -12" fill="none" ${line(3, '#4a6a50')}/>${snow ? `<path d="M-26 -64 Q-12 -84 -4 -90 Q8 -92 14 -82 L28 -62 L12 -66 L2 -54 L-10 -66z" fill="#ffffff" ${line(3)}/>` : ''}`;

let land: { ground: string; marks: Mark[] } | undefined;

function makeLand() {
  const next = dice('world');
  const spot = (): [number, number] => {
    for (;;) {
      const [x, y] = [60 + next() * (worldMapSize - 120), 90 + next() * (worldMapSize - 120)];
      if (!wet(x, y)) return [x, y];
    }
  };
  const marks: Mark[] = [];
  const cluster = (count: number, spread: number, make: (i: number) => [number, string]) => {
    const [cx, cy] = spot();
    for (const i of range(count)) {
      const [x, y] = [cx + (next() - 0.5) * spread * 2, cy + (next() - 0.5) * spread];
      const [reach, body] = make(i);
      if (!wet(x, y)) marks.push({ x, y, reach, body: at(x, y, body) });
    }
  };
  const towns = range(9).map(spot);
  for (const [x, y] of towns) {
    const body = `${at(0, 0, wall(190, 40, '#c2b193'))}${at(-50, -34, house({ width: 70, floors: 1, storey: 34, steps: false }))}${at(46, -34, house({ width: 76, floors: 2, storey: 32, roof: choose(['#2f6e62', '#3a6ea5', '#a8392a'], next()), steps: false }))}${at(88, -6, flag('#c8402f', '', 100))}`;
    marks.push({ x, y, reach: 230, body: at(x, y, body) });
  }
  for (const i of range(17)) {
    cluster(5 + Math.floor(next() * 5), 230, () => [150, at(0, 0, mountain(i % 4 === 0), 0.75 + next() * 0.7)]);
  }
  for (const i of range(26)) {
    cluster(6 + Math.floor(next() * 6), 150, (k) => [
      130,
      i % 3 ? tree(0.5 + next() * 0.2, i % 5 ? '#86ad5c' : '#e0a04c', k + i) : pine(0.5 + next() * 0.25, '#5c9068', k),
    ]);
  }
  marks.sort((a, b) => a.y - b.y);

  const patches = range(130).map(
    () =>
      `<ellipse cx="${(next() * worldMapSize).toFixed(0)}" cy="${(next() * worldMapSize).toFixed(0)}" rx="${(90 + next() * 240).toFixed(0)}" ry="${(50 + next() * 110).toFixed(0)}" fill="${choose(['#bcc67c', '#a9c078', '#e0cf98', '#cdbb7c'], next())}" opacity=".45"/>`,
  );
  const shores = rivers.map(
    (river) =>
      `M${range(62)
        .map((i) => `${i * 50 - 25} ${river(i * 50 - 25).toFixed(0)}`)
        .join('L')}`,
  );
  const roads = towns.slice(1).map(([x, y], i) => {
    const [a, b] = towns[i]!;
    return `M${a.toFixed(0)} ${b.toFixed(0)} Q${((a + x) / 2 + 90).toFixed(0)} ${((b + y) / 2 - 70).toFixed(0)} ${x.toFixed(0)} ${y.toFixed(0)}`;
  });
  const ground = [
    ...patches,
    ...roads.map(
      (road) =>
        `<path d="${road}" fill="none" ${line(30, '#b99c62')}/><path d="${road}" fill="none" ${line(21, '#ecdcb0')}/>`,
    ),
    ...shores.map(
      (shore) =>
        `<path d="${shore}" fill="none" ${line(118, '#e6d8a4')}/><path d="${shore}" fill="none" ${line(96, '#3f7f9a')}/><path d="${shore}" fill="none" ${line(84, '#74bcd6')}/><path d="${shore}" fill="none" stroke="#ffffff" stroke-width="4" stroke-dasharray="46 90" opacity=".6" transform="translate(0 -14)"/><path d="${shore}" fill="none" stroke="#ffffff" stroke-width="4" stroke-dasharray="30 120" opacity=".5" transform="translate(30 16)"/>`,
    ),
  ].join('');
  return { ground, marks };
}

/** The part that begins at x, y. */
export function drawWorldMap(width: number, height: number, x: number, y: number, scale = 1): string {
  land ??= makeLand();
  const [right, bottom] = [x + width / scale, y + height / scale];
  const seen = land.marks.filter(
    (mark) =>
      mark.x > x - mark.reach && mark.x < right + mark.reach && mark.y > y - mark.reach && mark.y < bottom + mark.reach,
  );
  return `<rect width="${width}" height="${height}" fill="#d2c586"/><g transform="scale(${scale}) translate(${-x} ${-y})">${land.ground}${seen.map((mark) => mark.body).join('')}</g>`;
}
