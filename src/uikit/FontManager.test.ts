import { expect, test } from 'vitest';
import { step } from '../../test/time';
import { setSource } from '../engine/source';
import { familyOf } from '../engine/text/fonts';
import { webSource } from '../engine/webSource';
import { FontManager } from './FontManager';

test('texts change over to a font that has come, and only to that', async () => {
  const font = async (url: string) => {
    if (url !== 'UVNVan.ttf') throw new Error(`There is no ${url}`);
  };
  setSource({ ...webSource, font });
  const usual = familyOf('text');
  FontManager.init(FontManager.TEXT, 'Missing');
  FontManager.init(FontManager.TEXT1, 'UVNVan');
  await step(10_000);
  expect([familyOf('text'), familyOf('title')]).toEqual([usual, 'UVNVan']);
});
