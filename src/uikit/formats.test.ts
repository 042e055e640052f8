/*
 * Pins down by example what the interface's text helpers return: durations, moments, short counts,
 * rankings, cut texts, versions, names and markup. Most cases compare a returned value with a
 * literal; setRankText writes into a Label, which is read back. Some results depend on shared
 * state, the current language and its dictionary, which single tests change.
 */
import { beforeEach, expect, test } from 'vitest';
import { DAY } from '../base/durations';
import { Global } from '../base/Global';
import { Lang } from '../base/Lang';
import { set } from '../engine/set';
import { resetStores } from '../engine/store';
import { Label } from '../engine/text/Label';
import { RoleBaseInfo } from '../net/records';
import { font, fontA, logLine, replaceColor } from './markup';
import { getCampStr, getDayStr, getHeroStarSkin, roleName } from './names';
import { compareVersion, getUpperNum, numberFix, setRankText, subStr } from './numbers';
import { toClockHMS, toClockHMSBefore, toClockMS, toDate, toDate4, toDate6, toDateTwo, toMonthAndDay } from './times';

// Two tests switch the language to English, while others expect Chinese units whatever ran before
// them.
beforeEach(resetStores);

test.each<[(seconds: number) => string, Record<number, string>]>([
  [toClockHMS, { 0: '00:00:00', 3725: '01:02:05', 360000: '100:00:00', [-5]: '00:00:00' }],
  [toClockMS, { 59: '0:59', 3725: '2:05' }],
  [toClockHMSBefore, { 0: '', 59: '59秒前', 60: '1分钟前', 3600: '1小时前', 90000: '1天前' }],
  [toDateTwo, { 0: '0秒', 59: '59秒', 60: '1分0秒', 3600: '1时0分', [DAY + 7300]: '1天2时' }],
  [toDate6, { 3599: '小于1小时', 3600: '1小时', [2 * DAY]: '2天0小时' }],
])('%o writes durations', (write, cases) => {
  // Object keys arrive as strings, even -5, so they become numbers again before the call.
  for (const [seconds, text] of Object.entries(cases)) expect(write(Number(seconds))).toBe(text);
});

test('moments read as the clock of the player does', () => {
  // Built from local parts, so the expected texts hold in any time zone; month 2 is March.
  const moment = new Date(2024, 2, 5, 7, 8, 9).getTime() / 1000;
  expect([toDate(moment), toDate(moment, '-'), toDate4(moment, '/')]).toEqual([
    '2024年3月5日',
    '2024-3-5',
    '2024/3/5 07:08:09',
  ]);
  expect([toMonthAndDay(moment), toMonthAndDay(moment, '-')]).toEqual(['03月05日', '03-05']);
});

test('large counts are short, in the units of the language', () => {
  const counts = [99_999, 100_000, 123_456, 99_999_999, 100_000_000, 123_456_789];
  // Digits are cut, not rounded: 99,999,999 stays 9999万.
  expect(counts.map((n) => numberFix(n))).toEqual(['99999', '10万', '12万', '9999万', '1.00亿', '1.23亿']);
  // The second argument lowers the count from which texts get short; 12,000 would otherwise stay
  // whole.
  expect(numberFix(12_000, 10_000)).toBe('1万');
  Global.GLOBAL_LANG = 'en';
  expect(counts.map((n) => numberFix(n))).toEqual(['99999', '100K', '123K', '99.9M', '100M', '123M']);
});

test.each([
  [2, 3, '2-3', 30],
  [3, 3, '', 36],
  [7, 7, '7', 36],
  [4, 10, '4-10', 30],
  [11, 1000, '11-1000', 26],
  [5001, 10_000, '5001-1万', 24],
  [10_001, 20_000, '1万-2万', 24],
])('the places %i to %i of a ranking', (from, to, text, size) => {
  const label = new Label();
  setRankText(label, from, to);
  expect([label.text, label.fontSize]).toEqual([text, size]);
});

test('texts are cut by how wide they look', () => {
  // A Chinese character is as wide as two letters: 关羽 takes 4 of 5, and a third would need 6. The
  // star appears only when asked for.
  expect([subStr('ab关', 3, true), subStr('ab关', 4, true), subStr('关羽张飞', 5)]).toEqual(['ab*', 'ab关', '关羽']);
});

test('versions compare part by part', () => {
  const pairs = [
    ['1.10', '1.9'],
    ['1.2', '1.2.0'],
    ['1.2', '1.2.1'],
  ];
  // Parts compare as numbers, so 10 beats 9, and a missing part equals 0.
  expect(pairs.map(([a, b]) => compareVersion(a, b))).toEqual([1, 0, -1]);
});

test('what has no name gives an empty text', () => {
  expect([getCampStr(1), getCampStr(8), getDayStr(7), getDayStr(0)]).toEqual(['吴', '', '星期天', '']);
  expect([getUpperNum(12), getUpperNum(13), getUpperNum(-1)]).toEqual(['十二', '', '']);
  expect([5, 6, 10, 12].map((star) => getHeroStarSkin(star))).toEqual([
    'grid/image_xingxing.png',
    'grid/image_xingxing2.png',
    'grid/image_xingxing3.png',
    'grid/image_xingxing5.png',
  ]);
});

test('players keep their names, and opponents of the server’s making speak the player’s language', () => {
  Global.GLOBAL_LANG = 'en';
  Lang.init({ lang: { 山贼: 'Bandit' }, svr: {} });
  // Both carry the same name, so only the empty uuid can cause the translation.
  const names = ['me', ''].map((uuid) => roleName(set(new RoleBaseInfo(), { uuid, name: '山贼' })));
  expect(names).toEqual(['山贼', 'Bandit']);
});

test('what a player wrote is no markup', () => {
  const name = `<a href='x'>&'`;
  expect(font(name, '#ff0000')).not.toMatch(/<a|&'/);
  // Eight are the marks of the link's own markup; one left unescaped from either argument would
  // raise the count.
  expect(fontA(name, `'><br>`, '#ff0000').match(/[<>']/g)).toHaveLength(8);
});

test('colours of servers change to those of the ground', () => {
  const html = "<span color='#41ff96'>#123456</span>";
  expect([replaceColor(html), replaceColor(html, 1)]).toEqual([
    "<span color='#42b272'>#123456</span>",
    "<span color='#63eb9d'>#123456</span>",
  ]);
});

test('a log line shows who got what, whatever he is called', () => {
  const line = '<b>阿斗|抽中了|铜币*500|#ff0000';
  const gain = font('铜币x500', '#ff0000');
  expect(logLine(line, '#8a655f')).toBe(`${font('<b>阿斗', '#8a655f')}&nbsp;抽中了${gain}`);
  expect(logLine(line)).toBe(`抽中了${gain}`);
  // slice(5) drops the old name and keeps its separator. The new name contains separators itself
  // and must still come out whole.
  expect(logLine(`a||b${line.slice(5)}`, '#8a655f')).toContain(font('a||b', '#8a655f'));
  expect(logLine('活动已结束')).toBe('活动已结束');
});
