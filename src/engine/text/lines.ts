/** Whether a line must not be broken between two characters. */
export type Joins = (before: string, char: string) => boolean;

const both =
  (isPart: (char: string) => boolean): Joins =>
  (before, char) =>
    isPart(char) && isPart(before);
const isLatin = (char: string) => /[\p{Script=Latin}\p{Script=Cyrillic}\d_-]/u.test(char);
const isInValue = both((char) => (char > ' ' && char < '\u0100') || isLatin(char));

/** Languages with blanks between words: everything between two blanks. */
export const wholeWords = both((char) => char !== ' ');
/** Other languages break anywhere but inside names and numbers. */
export const latinWords = both(isLatin);
/**
 * Rich texts hold values and whole paragraphs: names, numbers and "+12.5%" stay whole, no line begins with a mark that ends
 * something, and none ends with one that begins it.
 */
export const latinValues: Joins = (before, char) =>
  isInValue(before, char) || '，。、；：！？）》」』】”’…'.includes(char) || '（《「『【“‘'.includes(before);

export interface Span {
  from: number;
  /** The first character that is no longer shown on the line. */
  to: number;
  width: number;
}

// Sums of widths are not exact.
const TOLERANCE = 0.01;

/**
 * Breaks characters into lines. A word that does not fit goes to the next line as a whole, unless it fills a line by
 * itself. Blanks at a break are not shown. At least one character stands on each line.
 */
export function breakLines(chars: readonly string[], widths: readonly number[], room: number, joins: Joins): Span[] {
  const lines: Span[] = [];
  let from = 0;
  let width = 0;
  for (let i = 0; i < chars.length; i++) {
    const char = chars[i];
    if (char === '\n') {
      lines.push({ from, to: i, width });
      from = i + 1;
      width = 0;
      continue;
    }
    width += widths[i];
    if (width <= room + TOLERANCE || i === from || char === ' ') continue;
    let next = i;
    while (next > from && joins(chars[next - 1], chars[next])) next--;
    if (chars.slice(from, next).every((before) => before === ' ')) next = i;
    let to = next;
    for (let j = i; j >= next; j--) width -= widths[j];
    while (to > from && chars[to - 1] === ' ') width -= widths[--to];
    lines.push({ from, to, width });
    from = next;
    width = 0;
    i = next - 1;
  }
  lines.push({ from, to: chars.length, width });
  return lines;
}
