import { textDefaults } from '../textDefaults';
import { charsOf, charWidth } from './fonts';
import { breakLines, type Joins } from './lines';

/** How a piece of text looks. */
export interface Look {
  font: string;
  size: number;
  color: string;
  bold: boolean;
  italic: boolean;
  underline: boolean;
  /** The address behind a link. */
  link?: string;
}

export interface Piece {
  text: string;
  look: Look;
  /** Of the line that begins with it, if not that of the whole text. */
  align?: Align;
}

export type Align = 'left' | 'center' | 'right';

/** What stands beside each other on one line with one look. */
export interface Run {
  chars: string[];
  look: Look;
  x: number;
  width: number;
}

export interface Line {
  runs: Run[];
  x: number;
  y: number;
  width: number;
  /** The size of its largest letters; as high is the line. */
  height: number;
  align?: Align;
}

export interface Block {
  lines: Line[];
  width: number;
  height: number;
  /** There was no room for the rest. */
  isCut?: boolean;
  /** A word is longer than the lines. */
  splitsWord?: boolean;
}

export interface Room {
  /** Lines are broken at this width. */
  width: number;
  leading: number;
  letterSpacing: number;
  align: Align;
  joins: Joins;
}

export const alignShare: Record<Align, number> = { left: 0, center: 0.5, right: 1 };

export function layOut(pieces: readonly Piece[], room: Room): Block {
  const chars: string[] = [];
  const widths: number[] = [];
  const owners: Piece[] = [];
  let slanted = 0;
  for (const piece of pieces) {
    const { font, size, bold, italic } = piece.look;
    if (italic) slanted = Math.max(slanted, size / 3);
    for (const char of charsOf(piece.text)) {
      chars.push(char);
      widths.push(char === '\n' ? 0 : charWidth(char, font, bold) * size + room.letterSpacing);
      owners.push(piece);
    }
  }
  const lines: Line[] = [];
  let y = 0;
  let widest = 0;
  const spans = breakLines(chars, widths, room.width - slanted, room.joins);
  for (const { from, to, width } of spans) {
    // An empty line is as high as the line break that ends it.
    const first = owners[from] ?? owners[from - 1] ?? pieces[0];
    const line: Line = { runs: [], x: 0, y, width: 0, height: first?.look.size ?? 0, align: first?.align };
    if (to > from) {
      line.width = width - room.letterSpacing;
      fillLine(line, chars, widths, owners, from, to);
    }
    lines.push(line);
    widest = Math.max(widest, line.width);
    y += line.height + room.leading;
  }
  // Lines that go their own way need the whole width to do so.
  if (Number.isFinite(room.width) && lines.some((line) => line.align)) widest = room.width - slanted;
  for (const line of lines) line.x = (widest - line.width) * alignShare[line.align ?? room.align];
  const splitsWord = spans.some(({ to }, i) => spans[i + 1]?.from === to && room.joins(chars[to - 1], chars[to]));
  return { lines, width: widest && widest + slanted, height: Math.max(0, y - room.leading), splitsWord };
}

/** In the middle of a Chinese line, and at the foot of all others. */
const dotsOf = () => (textDefaults.wordLanguage ? ['.', '.', '.'] : ['…']);
const widthOf = (chars: readonly string[], { font, size, bold }: Look, letterSpacing: number) =>
  chars.reduce((sum, char) => sum + charWidth(char, font, bold) * size + letterSpacing, 0);

/** A line that ends where the room does, and says so. */
export function cutLine(pieces: readonly Piece[], room: Room): Block {
  const dots = dotsOf();
  const width = widthOf(dots, pieces[0].look, room.letterSpacing);
  const block = layOut(pieces, { ...room, width: room.width - width, joins: () => false });
  const [line] = block.lines;
  const run = line.runs.at(-1);
  run?.chars.push(...dots);
  if (run) run.width += width;
  line.x = 0;
  line.width += width;
  return { lines: [line], width: line.width, height: line.height, isCut: true };
}

/** Breaks a line where both halves are as short as can be; none without a blank. */
export function inTwo(pieces: readonly Piece[], room: Omit<Room, 'width'>): Block | undefined {
  const [{ text, look }] = pieces;
  if (pieces.length > 1 || text.includes('\n')) return undefined;
  const halves = Array.from(text.matchAll(/ /g), ({ index }) =>
    layOut([{ text: `${text.slice(0, index)}\n${text.slice(index + 1)}`, look }], {
      ...room,
      leading: 0,
      width: Number.POSITIVE_INFINITY,
    }),
  );
  return halves.sort((a, b) => a.width - b.width)[0];
}

/** Leaves the lines that have room, and the first one in any case. The last one says that there are more. */
export function cutLines(block: Block, height: number, room: Room) {
  const lines = block.lines.filter((line, i) => i === 0 || line.y + line.height <= height);
  const last = lines[lines.length - 1];
  block.isCut = lines.length < block.lines.length;
  if (block.isCut) addDots(last, room);
  block.lines = lines;
  block.height = last.y + last.height;
}

/** In the place of as many letters as they need. */
function addDots(line: Line, { width, letterSpacing, align }: Room) {
  const run = line.runs.at(-1);
  if (!run) return;
  const dots = dotsOf();
  const before = line.width;
  const grow = (by: number) => {
    run.width += by;
    line.width += by;
  };
  grow(widthOf(dots, run.look, letterSpacing));
  while (line.width > width && run.chars.length > 1) grow(-widthOf([run.chars.pop()!], run.look, letterSpacing));
  run.chars.push(...dots);
  line.x -= (line.width - before) * alignShare[line.align ?? align];
}

/** The size of a text with one look, where there is no control for it. */
export function measureText(
  text: string,
  size: number,
  font = 'text',
  bold = false,
): { width: number; height: number } {
  const look: Look = { font, size, bold, color: '', italic: false, underline: false };
  return layOut([{ text, look }], OPEN);
}

const OPEN: Room = {
  width: Number.POSITIVE_INFINITY,
  leading: 4,
  letterSpacing: 0,
  align: 'left',
  joins: () => false,
};

function fillLine(line: Line, chars: string[], widths: number[], owners: Piece[], from: number, to: number) {
  let run: Run | undefined;
  let x = 0;
  for (let i = from; i < to; i++) {
    const { look } = owners[i];
    if (run?.look !== look) {
      run = { chars: [], look, x, width: 0 };
      line.runs.push(run);
      line.height = Math.max(line.height, look.size);
    }
    run.chars.push(chars[i]);
    run.width += widths[i];
    x += widths[i];
  }
}
