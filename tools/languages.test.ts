/*
 * Holds the translation tables against the Chinese texts found in the project: one English for
 * each, none lacking, and packs of the right content for English, a traditional script and a
 * language without texts.
 */
import { expect, test } from 'vitest';
import { englishTexts, languagePack } from './languages';
import { untranslated } from './untranslated';

test('every Chinese text has one translation, wherever it is written', () => {
  const { client, server, clashes } = englishTexts();
  expect(clashes).toEqual([]);
  // Texts are looked up without their line breaks.
  expect(Object.keys({ ...client, ...server }).filter((text) => /[\r\n]/.test(text))).toEqual([]);
});

test('every Chinese text that players can read has its English', async () => {
  expect(await untranslated()).toEqual({ client: [], server: [] });
});

test('packs of the traditional script are made from the Chinese texts, languages without texts get an empty pack', () => {
  const { client } = englishTexts();
  // `lang` holds the server's texts too, so it may have more entries than `client`.
  expect(languagePack('en').lang).toMatchObject(client);
  expect(languagePack('tw').lang.攻击).toBe('攻擊');
  expect(languagePack('vi')).toEqual({ lang: {}, svr: {} });
});
