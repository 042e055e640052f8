// Words that are painted: titles, stamps and badges, in the language of whoever looks at them.
import { Converter } from 'opencc-js/cn2t';
import { textWidth } from './fonts/textWidth';
import { text } from './glyphs';
import { controls } from './kit/controls';
import { edge } from './kit/shapes';
import { type Language, picture } from './rules/rule';
import { down, line, tint, turn } from './svg';

/** Traditional only where it says something else. */
export type Words = readonly [chinese: string, english: string, traditional?: string];

/**
 * Kept between calls: the converter is built at the first word that needs it, and not at all if
 * none does.
 */
let convert: ((text: string) => string) | undefined;
function traditionalOf(chinese: string) {
  convert ??= Converter({ from: 'cn', to: 'tw' });
  return convert(chinese);
}

/**
 * The third entry replaces the whole converted text. Because of `??`, only a missing one leads to
 * conversion; an empty string would be painted as it is.
 */
const say = ([chinese, english, traditional]: Words, language: Language) =>
  language === 'cn' ? chinese : language === 'tw' ? (traditional ?? traditionalOf(chinese)) : english;

/**
 * Text width grows in step with the letter size, so one measurement is enough. If 60 gives a width
 * of 400 and 300 is free, the result is 45. Short text keeps its size and is never enlarged.
 */
const fitted = (content: string, size: number, width: number) =>
  Math.min(size, (size * width) / textWidth(content, size));

type Paint = (content: string, width: number, height: number) => string;

/** Golden letters with a dark red edge. */
const golden: Paint = (content, width, height) => {
  const size = fitted(content, height * 0.66, width - 30);
  const hangs = /[Qgjpqy]/.test(content);
  // Letters with tails need room below, so such text sits higher: at size 72.6 the difference is
  // about 4.4.
  const y = height / 2 + size * (hangs ? 0.3 : 0.36);
  const gold = down('#fffde6', '#ffe07a', '#f09a2c');
  // The first text is a shadow, 3 lower and with a broader edge. It must come first or it would
  // cover the gold.
  return (
    text(width / 2, y + 3, content, { size, fill: '#2b0d07', stroke: '#2b0d07', width: size * 0.3 }) +
    text(width / 2, y, content, { size, fill: gold, stroke: '#8b2113', width: size * 0.2 })
  );
};

const stamped =
  (colour: string): Paint =>
  (content, width, height) => {
    // The text gets 0.74 of the width to stay inside the inner frame: 77 against 79.5 for a width
    // of 104.
    const size = fitted(content, height * 0.44, width * 0.74);
    return turn(
      -12,
      `<rect x="${width * 0.06}" y="${height * 0.2}" width="${width * 0.88}" height="${height * 0.6}" rx="9" fill="#fff9ea" fill-opacity=".92" ${line(4.6, colour)}/>${edge(width * 0.06 + 6, height * 0.2 + 6, width * 0.88 - 12, height * 0.6 - 12, 5, colour, 1.8)}${text(width / 2, height / 2 + size * 0.36, content, { size, fill: colour })}`,
      width / 2,
      height / 2,
    );
  };

const ribboned =
  (colour: string): Paint =>
  (content, width, height) => {
    const size = fitted(content, height * 0.5, width - 22);
    // The right end is notched 10 deep, so the text moves 3 to the left to look centred.
    return `<path d="M3 8 Q3 3 8 3 H${width - 4} L${width - 14} ${height * 0.42} L${width - 4} ${height - 9} H12 L3 ${height - 2}z" fill="${down(tint(colour, 0.3), colour, tint(colour, -0.25))}" ${line(3, tint(colour, -0.6))}/><path d="M8 7 H${width - 12}" ${line(2, '#ffe9a8')}/>${text(width / 2 - 3, height / 2 + size * 0.32, content, { size, fill: '#fffdf0', stroke: tint(colour, -0.55), width: size * 0.18 })}`;
  };

const buttoned: Paint = (content, width, height) =>
  controls['common/btn_red_large.png'](width, height) +
  text(width / 2, height / 2 + 9, content, {
    size: fitted(content, 42, width - 60),
    fill: '#fff9e6',
    stroke: '#5d130a',
    width: 8,
  });

/**
 * The size given here is only a default, which each call may override. The language arrives when
 * `picture` runs the callback, so callers pass all versions of the words and never choose one.
 */
const caption =
  (paint: Paint, wide: number, high: number) =>
  (words: Words, width = wide, height = high) =>
    picture(width, height, (w, h, language) => paint(say(words, language), w, h));

/** Golden letters: `title(['恭喜获得', 'You received'])`. Like all words, it belongs under 'cn/'. */
export const title = caption(golden, 420, 110);
/** A red stamp on what is over: "lost", "sold out". */
export const stamp = caption(stamped('#c8402f'), 104, 70);
/** A green one on what was taken. */
export const stampOfClaim = caption(stamped('#2f8a5b'), 104, 70);
/** A small red ribbon: "rare", "new". */
export const badge = caption(ribboned('#d9432f'), 84, 36);
export const redButton = caption(buttoned, 300, 100);
