import { beforeEach, expect, test } from 'vitest';
import { set } from '../engine/set';
import { resetStores } from '../engine/store';
import { textDefaults } from '../engine/textDefaults';
import { Global } from './Global';
import { Lang } from './Lang';

const pack = {
  lang: {
    攻击: 'Attack',
    第一行第二行: 'Two lines',
    '{1}消耗{2}': 'Spend {2} on {1}',
    售价: 'Price: NT 30',
    没有译文: '',
  },
  svr: { 欢迎: 'Welcome' },
};

beforeEach(resetStores);

const speak = (lang: string, region = 'CN') => {
  set(Global, { GLOBAL_LANG: lang, GLOBAL_REGION: region });
  Lang.init(pack);
};

test('Chinese needs no pack', () => {
  Lang.init(undefined);
  expect(Lang.getLang(5)).toBe(5);
  expect(Lang.getLang('第一行\n第二行')).toBe('第一行\n第二行');
  expect(Lang.getLangArg('还剩{1}次', [5])).toBe('还剩5次');
  expect(Lang.svrLang('欢迎')).toBe('欢迎');
});

test('other languages look texts up, and keep what they do not know', () => {
  speak('en');
  expect(Lang.getLang('第一行\r\n第二行')).toBe('Two lines');
  expect(Lang.getLang('未知\n文本')).toBe('未知\n文本');
  expect(Lang.getLang('没有译文')).toBe('没有译文');
  expect(Lang.getLang('constructor')).toBe('constructor');
  expect(Lang.svrLang('欢迎')).toBe('Welcome');
  expect(Lang.svrLang('再见')).toBe('');
  expect(textDefaults.words.攻击).toBe('Attack');
});

test('places are filled in the order of the translation, with translated arguments', () => {
  speak('en');
  expect(Lang.getLangArg('{1}消耗\n{2}', ['攻击', 30])).toBe('Spend 30 on Attack');
  expect(Lang.getLangArg('{10}、{2}、{1}', ['$&{1}'])).toBe('{10}、{2}、$&{1}');
});

test('Hong Kong reads the texts and pictures of Taiwan with its own price sign', () => {
  speak('hk', 'HK');
  expect(Lang.getLang('售价')).toBe('Price: HK$  30');
  expect(Lang.getPath('menu.png')).toBe('res/image/tw/menu.png');
  expect(Lang.packPath).toBe('res/image/hk/hk.json');
  speak('tw', 'TW');
  expect(Lang.getLang('售价')).toBe('Price: NT 30');
  expect(Lang.getPath('menu.png')).toBe('res/image/tw/menu.png');
});

test.each([
  ['hk', 'hk'],
  ['en-US', 'en'],
  ['zh-CN', 'cn'],
  ['zh_TW', 'tw'],
  ['fr', 'en'],
  ['constructor', 'en'],
])('where a build has some languages, whoever asks for %s reads %s', (wanted, found) => {
  expect(Lang.nearest(wanted)).toBe(wanted);
  Lang.brought = ['cn', 'en', 'tw', 'hk'];
  expect(Lang.nearest(wanted)).toBe(found);
  Lang.brought = undefined;
});
