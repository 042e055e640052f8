import { ResLoader } from '../base/ResLoader';
import { loader } from '../engine/loader';
import { type FontStyle, setFont } from '../engine/text/fonts';

/** Tells the family under which the font can be used; none when it could not be loaded. */
type LoadFont = (url: string, done: (family?: string) => void) => void;

const STYLES: Record<number, FontStyle> = { 1: 'text', 2: 'title' };

const nameOf = (url: string) => url.replace(/\.ttf$/, '');

/** Binds the two styles of the texts to the fonts of the player's language. */
export class FontManager {
  /** Controls and numbers. */
  static readonly TEXT = 1;
  /** Stories and titles. */
  static readonly TEXT1 = 2;

  /** The usual way, from among the game's own files. */
  static readonly ownFont: LoadFont = (url, done) =>
    ResLoader.load([{ url, type: 'font' }], { done: () => done(loader.has(url) ? nameOf(url) : undefined) });
  private static load = FontManager.ownFont;

  /** Some hosts load fonts by themselves, and name them as they like. */
  static initLoadFunc(load: LoadFont) {
    FontManager.load = load;
  }

  /** Texts change over as soon as the font is there, and keep the one that they have if it never comes. */
  static init(style: number, font: string) {
    FontManager.load(`${font}.ttf`, (family) => {
      if (family) setFont(STYLES[style], family);
    });
  }

  /** Gives the font to set on a text of that style. */
  static setCustomTTF(style: number, take: (font: string) => void) {
    take(STYLES[style]);
  }
}
