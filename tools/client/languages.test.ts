import { expect, test } from 'vitest';
import { untranslated } from '../checks/untranslated';
import { englishTexts, languagePack, packPart } from './languages';
import { stages } from './stages';

test('every Chinese text has one translation, wherever it is written', () => {
  const { client, server, clashes } = englishTexts();
  expect(clashes).toEqual([]);
  // Texts are looked up without their line breaks.
  expect(Object.keys({ ...client, ...server }).filter((text) => /[\r\n]/.test(text))).toEqual([]);
  // Among English letters, the signs of Chinese typefaces leave holes.
  expect(Object.values({ ...client, ...server }).filter((text) => /[‘’“”：，。（）！？、；]/.test(text))).toEqual([]);
});

test('every Chinese text that players can read has its English', async () => {
  expect(await untranslated()).toEqual({ client: [], server: [] });
});

test('packs of the traditional script are made from the Chinese texts, languages without texts get an empty pack', () => {
  const { client } = englishTexts();
  expect(languagePack('en').lang).toMatchObject(client);
  expect(languagePack('tw').lang.攻击).toBe('攻擊');
  expect(languagePack('vi')).toEqual({ lang: {}, svr: {} });
});

test('a pack comes in parts, each with the code that needs it', () => {
  const parts = stages.map((stage) => packPart('en', stage));
  const whole = languagePack('en');
  expect(Object.assign({}, ...parts.flatMap(({ lang, both }) => [both, lang]))).toEqual(whole.lang);
  expect(Object.assign({}, ...parts.map(({ both }) => both))).toEqual(whole.svr);
  const partWith = (beginning: string) =>
    parts.findIndex(({ lang, both }) => Object.keys({ ...lang, ...both }).some((text) => text.startsWith(beginning)));
  expect(['进入游戏', '仓库', '祈福道具'].map(partWith)).toEqual([0, 1, 2]);
  // Written on several lines; said by the server before late code says it; in the tables of a small game.
  expect(['<p>欢迎来到三国！', '限时特惠', '使用宝剑进行一次攻击'].map(partWith)).toEqual([0, 1, 3]);
  // Small games are played before the other features have come that say the same.
  expect(parts.map(({ lang }) => '派出' in lang)).toEqual([false, false, true, true]);
});
