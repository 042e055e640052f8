import { SHARED } from '../../src/engine/app/typeface';
import { type Contour, writeGlyph } from './glyph';
import type { TrueType } from './truetype';

/** Lines that are a little less exact take much less room when they are packed, and nobody sees the difference. */
const GRID = 8;
const onGrid = (place: number) => GRID * Math.round(place / GRID);
const lighter = (contours: readonly Contour[]) =>
  contours.map((contour) => contour.map(({ x, y, isOn }) => ({ x: onGrid(x), y: onGrid(y), isOn })));

/** No shared table says more than this. */
const LONGEST = 96;

/** Some characters of a typeface. `src/engine/app/typeface.ts` says how they are written, and puts such parts together. */
export function fontPart(font: TrueType, characters: string): Buffer {
  const letters = [...characters]
    .filter(font.has)
    .map((char) => ({ char, lines: writeGlyph(lighter(font.outline(char))) }));
  // Behind these there may be names of glyphs.
  const shared = SHARED.map((name) => font.table(name).subarray(0, LONGEST));
  const head = Buffer.alloc(2 * SHARED.length + 2);
  [...shared.map(({ length }) => length), letters.length].forEach((value, i) => void head.writeUInt16BE(value, 2 * i));
  const measures = Buffer.alloc(8 * letters.length);
  letters.forEach(({ char, lines }, i) => {
    measures.writeUInt32BE(char.codePointAt(0)!, 4 * i);
    measures.writeUInt16BE(font.advanceOf(char), 4 * letters.length + 2 * i);
    measures.writeUInt16BE(lines.length, 6 * letters.length + 2 * i);
  });
  return Buffer.concat([head, ...shared, measures, ...letters.map(({ lines }) => lines)]);
}
