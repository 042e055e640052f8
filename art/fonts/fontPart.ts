import { GRID, GRID_START, SHARED } from '../../src/engine/app/typeface';
import type { TrueType } from './truetype';

/** No shared table says more than this. */
const LONGEST = 96;

/** Some characters of a typeface. `src/engine/app/typeface.ts` says how they are written, and puts such parts together. */
export function fontPart(font: TrueType, characters: string): Buffer {
  const letters = [...characters].filter(font.has);
  // Behind these there may be names of glyphs.
  const shared = SHARED.map((name) => font.table(name).subarray(0, LONGEST));
  const outlines = letters.map((char) => font.outline(char));
  const lines = outlines.flat();
  const points = lines.flat();
  return Buffer.concat([
    words([...shared.map(({ length }) => length), letters.length]),
    ...shared,
    words(letters.flatMap((char) => [char.codePointAt(0)! >> 16, char.codePointAt(0)! & 0xffff])),
    words(letters.map((char) => font.advanceOf(char))),
    Buffer.from(outlines.map(({ length }) => length)),
    words(lines.map(({ length }) => length)),
    Buffer.from(points.map(({ isOn }) => Number(isOn))),
    stepsOf(points.map(({ x }) => x)),
    stepsOf(points.map(({ y }) => y)),
  ]);
}

function words(values: readonly number[]) {
  const bytes = Buffer.alloc(2 * values.length);
  values.forEach((value, i) => void bytes.writeUInt16BE(value, 2 * i));
  return bytes;
}

/** From each point to the next, round the grid's edge where that is needed. */
function stepsOf(places: readonly number[]) {
  const onGrid = places.map((place) => Math.round(place / GRID) - GRID_START);
  if (onGrid.some((place) => place < 0 || place > 255)) throw new Error('A character reaches beyond the grid');
  return Buffer.from(onGrid.map((place, i) => (place - (onGrid[i - 1] ?? 0)) & 255));
}
