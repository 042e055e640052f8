import { Lang } from '../base/Lang';
import { lateCode } from '../base/lateCode';
import { ResLoader } from '../base/ResLoader';
import { loader, type Wanted } from '../engine/loader';
import { type FontPart, type FontStyle, fonts, setFont } from '../engine/text/fonts';

/** Tells the family under which the font can be used; none when it could not be loaded. */
type LoadFont = (url: string, done: (family?: string) => void) => void;

const STYLES: Record<number, FontStyle> = { 1: 'text', 2: 'title' };

const nameOf = (url: string) => url.replace(/\.ttf$/, '');
const fileOf = (url: string, part: FontPart): Wanted => ({
  url: `${fonts.partOf(nameOf(url), part)}.ttf`,
  type: 'font',
});

/** What the first screens need: some languages are written in letters alone. */
const firstParts = (): FontPart[] => (Lang.isWordLang() ? ['letters'] : ['letters', 'first']);

/** With which priority the others come. Features that come late have titles of their own. */
const later = (style: FontStyle): [FontPart, number][] =>
  Lang.isWordLang()
    ? [
        ['first', 6],
        ['more', 6],
        ['rest', 7],
      ]
    : [
        ['more', style === 'title' ? 6 : 2],
        ['rest', 7],
      ];

/** Binds the two styles of the texts to the fonts of the player's language, which come in parts or as a whole. */
export class FontManager {
  /** Controls and numbers. */
  static readonly TEXT = 1;
  /** Stories and titles. */
  static readonly TEXT1 = 2;

  private static readonly own = new Set<string>();
  private static readonly bound = new Map<FontStyle, string>();
  /** The usual way, from among the game's own files. Texts may name a font before it is there. */
  static readonly ownFont: LoadFont = (url, done) => {
    FontManager.own.add(url);
    done(nameOf(url));
  };
  private static load = FontManager.ownFont;

  /** Some hosts load fonts by themselves, and name them as they like. */
  static initLoadFunc(load: LoadFont) {
    FontManager.load = load;
  }

  /** Texts change over as soon as the font is there, and keep the one that they have if it never comes. */
  static init(style: number, font: string) {
    const url = `${font}.ttf`;
    FontManager.bound.set(STYLES[style], url);
    FontManager.load(url, (family) => {
      if (family) setFont(STYLES[style], family);
    });
  }

  private static parts(style: FontStyle, ...parts: FontPart[]): Wanted[] {
    const url = FontManager.bound.get(style) ?? '';
    return FontManager.own.has(url) ? parts.map((part) => fileOf(url, part)) : [];
  }

  /** What views with titles wait for. */
  static titles() {
    const isEnough = lateCode.isAwaited || Lang.isWordLang();
    return FontManager.parts('title', ...firstParts(), ...(isEnough ? [] : (['more'] as const)));
  }

  /** What all of the game says, for those who play. */
  static more() {
    const isParted = FontManager.parts('text', ...firstParts()).every(({ url }) => loader.has(url));
    return isParted && !Lang.isWordLang() ? FontManager.parts('text', 'more') : [];
  }

  /** For the first screen. A font that is in one piece is on its way as a whole then. */
  static fetchFirst(done: () => void) {
    const files = FontManager.parts('text', ...firstParts());
    ResLoader.load(files, {
      priority: 0,
      patience: 'network',
      done: () => {
        if (!files.every(({ url }) => loader.has(url))) FontManager.complete();
        done();
      },
    });
  }

  /** Brings all that is still missing. */
  static complete() {
    for (const [style, url] of FontManager.bound) {
      const parts = later(style);
      const first = FontManager.parts(style, ...firstParts());
      if (!first.length) continue;
      const next = () => {
        const isParted = first.every((file) => loader.has(file.url));
        if (!isParted) ResLoader.load([{ url, type: 'font' }], { priority: parts[0][1] });
        else for (const [part, priority] of parts) ResLoader.load([fileOf(url, part)], { priority });
      };
      ResLoader.load(first, { priority: 2, done: next });
    }
  }

  /** Gives the font to set on a text of that style. */
  static setCustomTTF(style: number, take: (font: string) => void) {
    take(STYLES[style]);
  }
}
