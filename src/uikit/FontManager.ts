import { ResLoader } from '../base/ResLoader';
import { loader, type Wanted } from '../engine/loader';
import { FIRST, type FontStyle, setFont } from '../engine/text/fonts';

/** Tells the family under which the font can be used; none when it could not be loaded. */
type LoadFont = (url: string, done: (family?: string) => void) => void;

const STYLES: Record<number, FontStyle> = { 1: 'text', 2: 'title' };

const nameOf = (url: string) => url.replace(/\.ttf$/, '');
const firstOf = (url: string) => `${nameOf(url)}${FIRST}.ttf`;

const loadWhole = (url: string, priority: number, done?: () => void) =>
  ResLoader.load([{ url, type: 'font' }], { priority, patience: 'always', done });

/** Binds the two styles of the texts to the fonts of the player's language. */
export class FontManager {
  /** Controls and numbers. */
  static readonly TEXT = 1;
  /** Stories and titles. */
  static readonly TEXT1 = 2;

  /** The usual way, from among the game's own files: what the first screens say comes before all the rest. */
  static readonly ownFont: LoadFont = (url, done) => {
    const tell = (file: string) => done(loader.has(file) ? nameOf(url) : undefined);
    const first = firstOf(url);
    ResLoader.load([{ url: first, type: 'font' }], {
      patience: 'always',
      done: () => {
        // Fonts that are in one piece are needed now.
        if (!loader.has(first)) loadWhole(url, 1, () => tell(url));
        else tell(first);
      },
    });
  };
  private static load = FontManager.ownFont;
  private static readonly bound = new Map<number, string>();

  /** Some hosts load fonts by themselves, and name them as they like. */
  static initLoadFunc(load: LoadFont) {
    FontManager.load = load;
  }

  /** Texts change over as soon as the font is there, and keep the one that they have if it never comes. */
  static init(style: number, font: string) {
    FontManager.bound.set(style, `${font}.ttf`);
    FontManager.load(`${font}.ttf`, (family) => {
      if (family) setFont(STYLES[style], family);
    });
  }

  /** What the first screens need, to be loaded with them. */
  static first(): Wanted[] {
    return [...new Set(FontManager.bound.values())].map((url) => ({ url: firstOf(url), type: 'font' }));
  }

  /** Brings the rest of the fonts. Players and servers can write anything, but titles are known. */
  static complete() {
    for (const [style, url] of FontManager.bound) {
      if (loader.has(firstOf(url))) loadWhole(url, style === FontManager.TEXT ? 2 : 5);
    }
  }

  /** Gives the font to set on a text of that style. */
  static setCustomTTF(style: number, take: (font: string) => void) {
    take(STYLES[style]);
  }
}
