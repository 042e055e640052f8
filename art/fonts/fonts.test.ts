/*
 * Checks which characters the game's fonts cover, and that fonts cut into parts can be put
 * together again. The tests of texts and everyday names only compare sets of characters; the
 * others register real typefaces with the canvas or read their outlines. Where characters are
 * missing, the failed test lists them.
 */
import { readFileSync } from 'node:fs';
import { createCanvas, GlobalFonts } from '@napi-rs/canvas';
import { expect, test } from 'vitest';
import { partOf, typefaceOf } from '../../src/engine/app/typeface';
import { languagePack } from '../../tools/client/languages';
import { fontFiles } from '../paint';
import { heroes } from '../people';
import { charactersOf } from '.';
import { fontPart } from './fontPart';
import { TrueType } from './truetype';

test.each(['tw', 'hk'] as const)('nothing that players in %s read needs a second typeface', (language) => {
  const { lang, svr } = languagePack(language);
  const known = new Set(charactersOf('text', 'traditional'));
  const texts = Object.values({ ...lang, ...svr })
    .join('')
    .replace(/\s/g, '');
  expect([...new Set(texts)].filter((char) => !known.has(char))).toEqual([]);
});

test.each(['text', 'title'] as const)('the first part of the %s font has all that English says', (style) => {
  const { lang, svr } = languagePack('en');
  // Asking for `letters` stops `charactersOf` before it reads any game text, so each sign in the
  // English pack must be among its fixed letters and signs.
  const known = new Set(charactersOf(style, 'simplified', 'letters'));
  const said = Object.values({ ...lang, ...svr })
    .join('')
    .replace(/\s/g, '');
  expect([...new Set(said)].filter((char) => !known.has(char))).toEqual([]);
});

test('the typeface for titles has all heroes’ names', () => {
  GlobalFonts.registerFromPath(fontFiles.title, 'Titles');
  GlobalFonts.registerFromPath(fontFiles.text, 'Texts');
  const pen = createCanvas(1, 1).getContext('2d');
  const shape = (font: string, char: string) => {
    pen.font = `100px ${font}`;
    const { actualBoundingBoxLeft, actualBoundingBoxRight, actualBoundingBoxAscent } = pen.measureText(char);
    return [actualBoundingBoxLeft, actualBoundingBoxRight, actualBoundingBoxAscent].join();
  };
  const signs = new Set([...heroes.map(({ name }) => name).join(''), '回', 'ü']);
  // The canvas takes a sign from Texts when Titles lacks it, so equal bounds in both measurements
  // mean that it is missing.
  expect([...signs].filter((sign) => shape('Titles, Texts', sign) === shape('Texts', sign))).toEqual([]);
});

test('players in traditional Chinese read everyday names of either script in one typeface', () => {
  const known = charactersOf('text', 'traditional');
  expect([...'龍騰萬里龙腾万里阿凯浩宇'].filter((char) => !known.includes(char))).toEqual([]);
});

test.each(['text', 'title'] as const)('apps put the %s font together from its parts', (style) => {
  const whole = new TrueType(readFileSync(fontFiles[style]));
  const parts = ['Lü 0', '三国，。', '关羽'];
  // The copy has a buffer of its own, while a `Buffer` may be a view into a larger one.
  const files = parts.map((characters) => partOf(new Uint8Array(fontPart(whole, characters)).buffer));
  const file = Buffer.from(typefaceOf(files, 'Put together'));
  expect(GlobalFonts.register(file, 'Put together')).not.toBeNull();
  const font = new TrueType(file);
  for (const char of parts.join('')) {
    expect(font.advanceOf(char)).toBe(whole.advanceOf(char));
    const [lines, known] = [font, whole].map((one) => one.outline(char).flat());
    expect(lines).toHaveLength(known.length);
    const steps = lines.map(({ x, y }, i) => Math.hypot(x - known[i].x, y - known[i].y));
    // Points were rounded to the grid, so they may move a little. The space has no points: without
    // the 0, `Math.max` would give -Infinity.
    expect(Math.max(0, ...steps)).toBeLessThan(6);
  }
  expect(font.has('张')).toBe(false);
});
