import { createCanvas, GlobalFonts } from '@napi-rs/canvas';
import { expect, test } from 'vitest';
import { languagePack } from '../../tools/languages';
import { fontFiles } from '../paint';
import { heroes } from '../people';
import { charactersOf } from '.';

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
  expect([...signs].filter((sign) => shape('Titles, Texts', sign) === shape('Texts', sign))).toEqual([]);
});

test('players in traditional Chinese read everyday names of either script in one typeface', () => {
  const known = charactersOf('text', 'traditional');
  expect([...'龍騰萬里龙腾万里阿凯浩宇'].filter((char) => !known.includes(char))).toEqual([]);
});
