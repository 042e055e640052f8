import { ResLoader } from '../base/ResLoader';
import { loader, type Wanted } from '../engine/loader';
import { FIRST, type FontStyle, setFont } from '../engine/text/fonts';

/** Tells the family under which the font can be used; none when it could not be loaded. */
type LoadFont = (url: string, done: (family?: string) => void) => void;

const STYLES: Record<number, FontStyle> = { 1: 'text', 2: 'title' };

const nameOf = (url: string) => url.replace(/\.ttf$/, '');

/**
 * Binds the two styles of the texts to the fonts of the player's language. The game's own fonts come in two parts: the
 * characters of the first screens, which those wait for, and the whole.
 */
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

  /** What views with texts in that style wait for. */
  static first(style: FontStyle): Wanted[] {
    const url = FontManager.bound.get(style) ?? '';
    return FontManager.own.has(url) ? [{ url: `${nameOf(url)}${FIRST}.ttf`, type: 'font' }] : [];
  }

  /** For the first screen. A font that is in one piece is on its way as a whole then. */
  static fetchFirst(done: () => void) {
    const files = FontManager.first('text');
    ResLoader.load(files, {
      priority: 0,
      patience: 'network',
      done: () => {
        if (!files.every(({ url }) => loader.has(url))) FontManager.complete();
        done();
      },
    });
  }

  /** Players and servers can write anything, but titles are known, and can wait. */
  static complete() {
    for (const [style, url] of FontManager.bound) {
      if (!FontManager.own.has(url)) continue;
      ResLoader.load(FontManager.first(style), { priority: 2 });
      ResLoader.load([{ url, type: 'font' }], { priority: style === 'text' ? 2 : 5 });
    }
  }

  /** Gives the font to set on a text of that style. */
  static setCustomTTF(style: number, take: (font: string) => void) {
    take(STYLES[style]);
  }
}
