import { expect, test } from 'vitest';
import { step } from '../../test/time';
import { NoSuchFile, setSource } from '../engine/source';
import { familyOf } from '../engine/text/fonts';
import { webSource } from '../engine/webSource';
import { FontManager } from './FontManager';

test('texts change over to a font as soon as its first part or the whole has come, and only then', async () => {
  const files = ['UVNVan.ttf', 'Parted.first.ttf', 'Parted.ttf'];
  const asked: string[] = [];
  const font = async (url: string) => {
    asked.push(url);
    if (!files.includes(url)) throw new NoSuchFile(url);
  };
  setSource({ ...webSource, font });
  const usual = familyOf('text');
  FontManager.init(FontManager.TEXT, 'Missing');
  FontManager.init(FontManager.TEXT1, 'UVNVan');
  await step(10_000);
  expect([familyOf('text'), familyOf('title')]).toEqual([usual, 'UVNVan']);

  FontManager.init(FontManager.TEXT, 'Parted');
  await step(100);
  expect([familyOf('text'), asked.includes('Parted.ttf')]).toEqual(['Parted', false]);
  FontManager.complete();
  await step(100);
  expect(asked).toContain('Parted.ttf');
});
