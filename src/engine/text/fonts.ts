import { DOMAdapter } from 'pixi.js';

/** 'text' for controls and numbers, 'title' for stories and titles. Any other name is a font family. */
export type FontStyle = 'text' | 'title';

const FALLBACK = 'Noto Sans SC Black';
const families: Record<string, string> = { text: FALLBACK, title: 'ZCOOL XiaoWei' };

type Widths = Map<string, number>;
const widths = new Map<string, Widths>();
let tell = () => {};

/**
 * A font may come in parts, each a font of its own: Latin letters, what the first screens say besides, what the rest of the
 * game says, and what only players write.
 */
export const fontParts = ['letters', 'first', 'more', 'rest'] as const;
export type FontPart = (typeof fontParts)[number];
const withParts = (family: string) => [family, ...fontParts.map((part) => fonts.partOf(family, part))];
const stacks = new Map<string, string>();

export const fonts = {
  /** Counts up when measured texts are no longer right. */
  version: 0,
  partOf: (family: string, part: FontPart) => `${family}.${part}`,
  /** What a text is set in: whatever its own font lacks comes from the one for texts. */
  stackOf(own: string, texts: string): string {
    const key = `${own}|${texts}`;
    let stack = stacks.get(key);
    if (!stack) {
      const names = new Set([...withParts(own), ...withParts(texts), FALLBACK]);
      stack = `"${[...names].join('", "')}", sans-serif`;
      stacks.set(key, stack);
    }
    return stack;
  },
};

/** Another family for a style: languages bring their own. */
export function setFont(style: FontStyle, family: string) {
  if (families[style] === family) return;
  families[style] = family;
  fontsChanged();
}

const familyOf = (font: string) => families[font] ?? font;

/** A font file has arrived, so texts that were set before it are laid out anew. */
export function fontsChanged() {
  widths.clear();
  lacking.clear();
  fonts.version++;
  tell();
}

export const onFontsChanged = (run: () => void) => {
  tell = run;
};

export function cssFont(font: string, size: number, bold: boolean) {
  // The fonts for controls are bold by themselves. Made bolder still, their strokes run together.
  const weight = bold && font !== 'text' ? 'bold ' : '';
  return `${weight}${size}px ${fonts.stackOf(familyOf(font), familyOf('text'))}`;
}

/** A canvas for letters: each stands where its width says, whatever the system thinks of pairs. */
export function letterCanvas(width: number, height: number) {
  const canvas = DOMAdapter.get().createCanvas(width, height) as HTMLCanvasElement;
  const context = canvas.getContext('2d', { willReadFrequently: true }) as CanvasRenderingContext2D;
  context.textRendering = 'geometricPrecision';
  context.fontKerning = 'none';
  return context;
}

const SIZE = 100;
let ruler: CanvasRenderingContext2D | undefined;

/** The width of a character at font size 1. */
export function charWidth(char: string, font: string, bold: boolean): number {
  const key = bold ? `*${font}` : font;
  let known = widths.get(key);
  if (!known) {
    known = new Map();
    widths.set(key, known);
  }
  let width = known.get(char);
  if (width === undefined) {
    ruler ??= letterCanvas(1, 1);
    ruler.font = cssFont(font, SIZE, bold);
    // Fonts are drawn on a grid of a thousand.
    width = Math.round(ruler.measureText(char).width * (1000 / SIZE)) / 1000;
    known.set(char, width);
  }
  return width;
}

const CHINESE = /[\u3400-\u9fff]/g;
const lacking = new Map<string, boolean>();

/** Whether a sign comes from the font for texts instead: then it has the same outline there. */
function lacks(font: string, char: string) {
  const key = char + font;
  let isMissing = lacking.get(key);
  if (isMissing === undefined) {
    ruler ??= letterCanvas(1, 1);
    const [own, other] = [font, 'text'].map((one) => {
      ruler!.font = cssFont(one, SIZE, false);
      return ruler!.measureText(char);
    });
    // Some apps only know how wide a sign is, and then there is no difference to be told.
    isMissing =
      own.actualBoundingBoxLeft - other.actualBoundingBoxLeft === 0 &&
      own.actualBoundingBoxRight === other.actualBoundingBoxRight &&
      own.actualBoundingBoxAscent === other.actualBoundingBoxAscent;
    lacking.set(key, isMissing);
  }
  return isMissing;
}

/** The font that a text is set in as a whole: where one sign of it is not there (yet), two typefaces would stand in one word. */
export const fontFor = (text: string, font: string) =>
  font !== 'text' && text.match(CHINESE)?.some((char) => lacks(font, char)) ? 'text' : font;

// Marks over letters, and pictures of several parts.
const JOINED = /\p{M}|\u200d|[\u{10000}-\u{10ffff}]/u;
let segmenter: Intl.Segmenter | undefined;

/** The characters that a reader sees; one of them may be several in the string. */
export function charsOf(text: string): string[] {
  if (!JOINED.test(text)) return text.split('');
  // Some hosts of mini-games come without it.
  if (!globalThis.Intl?.Segmenter) return Array.from(text);
  segmenter ??= new Intl.Segmenter();
  return Array.from(segmenter.segment(text), ({ segment }) => segment);
}
