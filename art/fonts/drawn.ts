// Names of heroes that the typeface for titles lacks, put together from the strokes of its other characters.
import { createHash } from 'node:crypto';
import { existsSync, mkdirSync, readFileSync, renameSync, writeFileSync } from 'node:fs';
import { dirname, join } from 'node:path/posix';
import { threadId } from 'node:worker_threads';
import { fileAt } from '../../tools/project';
import type { Contour } from './glyph';
import { TrueType } from './truetype';

/** Some lines of a character: [from which, those with these numbers, moved and stretched so far]. */
type Piece = readonly [
  from: string,
  lines: readonly number[],
  place?: readonly [x: number, y: number, wide: number, high: number],
];

const recipes: Readonly<Record<string, readonly Piece[]>> = {
  惇: [
    ['情', [0, 2]],
    ['淳', [0, 1, 2, 3], [78, 0, 0.967, 1]],
  ],
  郃: [
    ['颌', [0, 3, 4, 5], [26, 0, 1.05, 1]],
    ['部', [1]],
  ],
  彧: [
    ['或', [0, 1, 2, 3, 4]],
    ['形', [2], [120, 40, 0.7, 0.72]],
    ['形', [2], [90, -110, 0.7, 0.72]],
  ],
  ü: [
    ['u', [0]],
    ['i', [0], [25, 0, 1, 1]],
    ['i', [0], [191, 0, 1, 1]],
  ],
  // It is there, but what it encloses is filled: lines that go round the other way leave it open.
  回: [
    ['回', [0]],
    ['回', [2], [1018, 0, -1, 1]],
    ['口', [0, 1], [226, 203, 0.56, 0.52]],
  ],
};

const shaped = (font: TrueType, [from, lines, [x, y, wide, high] = [0, 0, 1, 1]]: Piece): Contour[] => {
  const all = font.outline(from);
  return lines.map((line) => all[line].map((point) => ({ ...point, x: point.x * wide + x, y: point.y * high + y })));
};

/** The path of the typeface with these characters in it. */
export function withDrawn(file: string): string {
  const here = fileAt('.', import.meta.url);
  const sum = createHash('sha1').update(file);
  for (const name of ['drawn.ts', 'glyph.ts', 'truetype.ts']) sum.update(readFileSync(join(here, name)));
  const path = join(here, '../../.cache/art', `title-${sum.digest('hex').slice(0, 12)}.ttf`);
  if (existsSync(path)) return path;
  const font = new TrueType(readFileSync(file));
  const drawn = Object.entries(recipes).map(
    ([char, pieces]) => [char, pieces.flatMap((piece) => shaped(font, piece))] as const,
  );
  for (const [char, lines] of drawn) font.draw(char, lines, font.advanceOf(recipes[char][0][0]));
  mkdirSync(dirname(path), { recursive: true });
  // Tests make it in several threads at once.
  const part = `${path}.${process.pid}-${threadId}.part`;
  writeFileSync(part, font.file());
  renameSync(part, path);
  return path;
}
