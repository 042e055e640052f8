// How TrueType writes down the lines of a character.
import { glyphOf, SAME, SHORT } from '../../src/engine/app/typeface';

/** A point between two others that bend around it is not on the line itself. */
export interface Point {
  x: number;
  y: number;
  isOn: boolean;
}
export type Contour = readonly Point[];

/** More bits of a point: on the line; and so many more like this one. */
const ON = 1;
const REPEAT = 8;

/** Nothing for characters that are put together from others: `readPieces` says from which. */
export function readGlyph(data: Buffer): Contour[] | undefined {
  // Blanks have none.
  if (!data.length) return [];
  const contours = data.readInt16BE(0);
  if (contours < 0) return undefined;
  const ends = Array.from({ length: contours }, (_, i) => data.readUInt16BE(10 + 2 * i));
  const count = (ends.at(-1) ?? -1) + 1;
  let at = 10 + 2 * contours;
  at += 2 + data.readUInt16BE(at);
  const flags: number[] = [];
  while (flags.length < count) {
    const flag = data[at++];
    const times = flag & REPEAT ? 1 + data[at++] : 1;
    for (let i = 0; i < times; i++) flags.push(flag);
  }
  const along = (axis: 'x' | 'y') => {
    let place = 0;
    return flags.map((flag) => {
      if (flag & SHORT[axis]) place += flag & SAME[axis] ? data[at++] : -data[at++];
      else if (!(flag & SAME[axis])) {
        place += data.readInt16BE(at);
        at += 2;
      }
      return place;
    });
  };
  const xs = along('x');
  const ys = along('y');
  const points = flags.map((flag, i) => ({ x: xs[i], y: ys[i], isOn: (flag & ON) > 0 }));
  return ends.map((end, i) => points.slice(i ? ends[i - 1] + 1 : 0, end + 1));
}

/** Bits of a piece: its place takes two bytes for each number; it is larger, or wider, or leans; and another one follows. */
const WORDS = 1;
const SCALES = [
  [0x8, 1],
  [0x40, 2],
  [0x80, 4],
] as const;
const MORE = 0x20;

interface Piece {
  glyph: number;
  /** How x and y change: a, b, c, d, and so far to the right and up. */
  place: readonly [a: number, b: number, c: number, d: number, right: number, up: number];
}

export function readPieces(data: Buffer): Piece[] {
  const pieces: Piece[] = [];
  let at = 10;
  for (let flags = MORE; flags & MORE; ) {
    flags = data.readUInt16BE(at);
    const glyph = data.readUInt16BE(at + 2);
    const size = flags & WORDS ? 2 : 1;
    const [right, up] = [at + 4, at + 4 + size].map((place) => data.readIntBE(place, size));
    at += 4 + 2 * size;
    const [, count = 0] = SCALES.find(([bit]) => flags & bit) ?? [];
    const scales = Array.from({ length: count }, (_, i) => data.readInt16BE(at + 2 * i) / 0x4000);
    at += 2 * count;
    const [a = 1, b = a] = scales;
    pieces.push({ glyph, place: count === 4 ? [a, b, scales[2], scales[3], right, up] : [a, 0, 0, b, right, up] });
  }
  return pieces;
}

export function writeGlyph(contours: readonly Contour[]): Buffer {
  const points = contours.flat();
  const along = (axis: 'x' | 'y') => points.map((point) => Math.round(point[axis]));
  let end = -1;
  const ends = contours.map(({ length }) => {
    end += length;
    return end;
  });
  const isOn = points.map((point) => Number(point.isOn));
  return Buffer.from(glyphOf(ends, isOn, along('x'), along('y')));
}
