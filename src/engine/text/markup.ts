import type { Align, Look, Piece } from './layout';

/** Puts a player's text into markup: it shows as it was typed. */
export const escapeText = (text: string) => text.replace(/[&<>"']/g, (sign) => `&#${sign.charCodeAt(0)};`);

const ENTITIES: Record<string, string> = {
  nbsp: '\u00a0',
  lt: '<',
  gt: '>',
  amp: '&',
  quot: '"',
  apos: "'",
  ldquo: '“',
  rdquo: '”',
  lsquo: '‘',
  rsquo: '’',
  hellip: '…',
  mdash: '—',
  ndash: '–',
  middot: '·',
  bull: '•',
  times: '×',
  copy: '©',
};
const TAG = /<(?:!(--)?|(\/?)([a-z][a-z0-9]*))([^>]*)>/gi;
const BLOCKS = /^(p|div|h[1-6]|ul|ol|li|table|tr|hr|center|section|article|blockquote)$/;
const BOLD = /^(b|strong|h[1-6]|th)$/;
const ITALIC = /^(i|em)$/;
const UNDERLINED = /^(u|a|ins)$/;
const SINGLE = /^(br|hr|img|input|link|meta)$/;
const SILENT = /^(script|style|title|template)$/;
const COLOR = /^(#[0-9a-f]{3,8}|[a-z]+|rgba?\([\d\s.,%]+\))$/i;
/** What the sizes 1 to 7 of older pages stand for. */
const STEPS = [0.65, 0.8, 1, 1.15, 1.5, 2, 3];

interface Style {
  tag: string;
  look: Look;
  align?: Align;
}

/**
 * Reads markup, ours and what servers send, into pieces of text. There is a closed list of tags, and nothing is ever
 * given to the page: unknown tags vanish and their text stays.
 */
export function parseMarkup(markup: string, base: Look): Piece[] {
  const pieces: Piece[] = [];
  const open: Style[] = [{ tag: '', look: base }];
  let atStart = true;
  /** A block has ended: whatever follows stands on a new line. */
  let edge = false;
  /** Line breaks of the source. They count only between two texts. */
  let breaks = 0;

  const put = (text: string) => {
    const { look, align } = open[open.length - 1];
    pieces.push({ text, look, align });
    atStart = text === '\n';
  };
  const read = (text: string) => {
    for (const [i, line] of text.split('\n').entries()) {
      if (i) breaks++;
      const part = decode(i || atStart || edge ? line.replace(/^[ \t\r]+/, '') : line.replace(/[\t\r]/g, ' '));
      if (!part) continue;
      if (!atStart) for (let n = edge ? 1 : breaks; n > 0; n--) put('\n');
      edge = false;
      breaks = 0;
      put(part);
    }
  };
  const enter = (tag: string, attributes: string) => {
    if (tag === 'br') {
      if (edge) put('\n');
      put('\n');
      edge = false;
      breaks = 0;
    }
    if (BLOCKS.test(tag)) edge = !atStart;
    if (!SINGLE.test(tag)) open.push(styleOf(tag, attributes, open[open.length - 1], base.size));
    if (tag === 'li') read('• ');
  };
  const leave = (tag: string) => {
    const from = open.findLastIndex((style) => style.tag === tag);
    if (from > 0) open.length = from;
    if (BLOCKS.test(tag)) edge = !atStart;
  };

  let at = 0;
  for (const match of markup.slice(0, markup.lastIndexOf('>') + 1).matchAll(TAG)) {
    // Inside something that has been skipped.
    if (match.index < at) continue;
    read(markup.slice(at, match.index));
    at = match.index + match[0].length;
    const [, comment, slash, name = '', attributes] = match;
    const tag = name.toLowerCase();
    if (comment) at = skip(markup, match.index, /-->/);
    else if (slash) leave(tag);
    else if (SILENT.test(tag)) at = skip(markup, at, new RegExp(`</${tag}\\s*>`, 'i'));
    else if (tag) enter(tag, attributes);
  }
  read(markup.slice(at));
  // As on any page, a break at the very end adds no line.
  if (pieces.at(-1)?.text === '\n') pieces.pop();
  return pieces;
}

const plain: Look = { font: '', size: 20, color: '', bold: false, italic: false, underline: false };

/** What is left of a text without its markup. */
export const lettersOf = (markup: string) =>
  parseMarkup(markup, plain)
    .map(({ text }) => text)
    .join('');

function skip(text: string, from: number, end: RegExp) {
  const found = end.exec(text.slice(from));
  return found ? from + found.index + found[0].length : text.length;
}

function styleOf(tag: string, attributes: string, outer: Style, baseSize: number): Style {
  const look = { ...outer.look };
  let align = outer.align;
  if (BOLD.test(tag)) look.bold = true;
  if (ITALIC.test(tag)) look.italic = true;
  if (UNDERLINED.test(tag)) look.underline = true;
  if (tag === 'center') align = 'center';
  const set = (name: string, value: string) => {
    if (name === 'color' && COLOR.test(value)) look.color = value;
    else if (name === 'href' && tag === 'a') look.link = value;
    else if (name === 'size' || name === 'font-size') look.size = sizeOf(value, name === 'size', baseSize) ?? look.size;
    else if (name === 'font-weight') look.bold = value === 'bold' || Number(value) > 500;
    else if (name === 'font-style') look.italic = value === 'italic';
    else if (name === 'text-decoration') look.underline = value.includes('underline');
    else if (name === 'align' || name === 'text-align') align = alignOf(value) ?? align;
  };
  for (const [name, value] of attributesIn(attributes)) {
    if (name !== 'style') set(name.toLowerCase(), value);
    else for (const rule of value.split(';')) set(...ruleOf(rule));
  }
  return { tag, look, align };
}

/** Names and values: `id="101" name='A'`. */
export const attributesIn = (text: string) =>
  Array.from(
    text.matchAll(/([\w-]+)\s*=\s*(?:"([^"]*)"|'([^']*)'|([^\s"']+))/g),
    ([, name, double, single, bare]): [string, string] => [name, decode(double ?? single ?? bare)],
  );

function ruleOf(rule: string): [string, string] {
  const [name, value = ''] = rule.split(':');
  return [name.trim().toLowerCase(), value.trim()];
}

const alignOf = (value: string) => (['left', 'center', 'right'] as const).find((align) => align === value);

function sizeOf(value: string, inSteps: boolean, base: number) {
  const size = Number.parseFloat(value);
  if (!(size > 0)) return undefined;
  let pixels = size;
  if (inSteps && size <= STEPS.length) pixels = base * STEPS[Math.ceil(size) - 1];
  else if (value.endsWith('em')) pixels = size * base;
  else if (value.endsWith('%')) pixels = (size / 100) * base;
  else if (value.endsWith('pt')) pixels = (size * 4) / 3;
  return Math.min(Math.max(pixels, 8), 100);
}

function decode(text: string) {
  if (!text.includes('&')) return text;
  return text.replace(/&(?:#(\d+)|#x([0-9a-f]+)|([a-z]+));/gi, (entity, decimal, hexadecimal, name) => {
    if (name) return ENTITIES[name.toLowerCase()] ?? entity;
    const code = decimal ? Number(decimal) : Number.parseInt(hexadecimal, 16);
    return code > 0 && code <= 0x10ffff ? String.fromCodePoint(code) : '';
  });
}
