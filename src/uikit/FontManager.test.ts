import { expect, test } from 'vitest';
import { step } from '../../test/time';
import { pageSource } from '../engine/page/source';
import { NoSuchFile, setSource } from '../engine/source';
import { cssFont } from '../engine/text/fonts';
import { FontManager } from './FontManager';

test('the first part of a font comes before the whole, which comes at once where there are no parts', async () => {
  const files = ['UVNVan.ttf', ...['letters', 'first', 'more', 'rest'].map((part) => `Parted.${part}.ttf`)];
  const come: string[] = [];
  const font = async (url: string) => {
    if (!files.includes(url)) throw new NoSuchFile(url);
    come.push(url);
  };
  setSource({ ...pageSource, font });
  const first = async (name: string) => {
    FontManager.init(FontManager.TEXT, name);
    FontManager.fetchFirst(() => come.push('screen'));
    await step(100);
    return come.splice(0);
  };
  expect(await first('UVNVan')).toEqual(['screen', 'UVNVan.ttf']);
  expect(await first('Parted')).toEqual(['Parted.letters.ttf', 'Parted.first.ttf', 'screen']);
  FontManager.complete();
  await step(100);
  expect(come).toEqual(['Parted.more.ttf']);
  await step(2000);
  expect(come).toEqual(['Parted.more.ttf', 'Parted.rest.ttf']);
  // Titles fall back to the texts' font, and that to its first part.
  expect(cssFont('title', 20, false)).toMatch(/"Parted", "Parted.letters", "Parted.first"/);
});
