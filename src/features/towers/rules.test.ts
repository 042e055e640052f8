import { afterEach, expect, test } from 'vitest';
import { floorsOf } from '../../gamekit/towers/floorsOf';
import { BuyItemInfo, Global, set } from '../../uikit/panel';
import { inOrder } from './trial/goodsOrder';
import { priceText } from './trial/priceText';

const upTo = (last: number, from = 1) => Array.from({ length: last + 1 - from }, (_, i) => ({ lv: from + i }));

test.each([
  ['two floors below the end', upTo(2), 4, [0, 0, 2, 1]],
  ['the same in a lower tower', upTo(2), 3, [0, 2, 1]],
  ['enough of them, and nothing above', upTo(5), 4, [0, 5, 4, 3, 2, 1]],
  ['so many that the tower goes on', upTo(10), 4, upTo(10).map(({ lv }) => 11 - lv)],
  ['the top is reached', [], 3, [0, 0, 0]],
  ['the server tells of the end itself', [{ lv: 7 }, { lv: 8 }, { lv: 0 }], 3, [0, 8, 7]],
])('a tower of %s', (_, told, least, shown) => {
  expect(floorsOf(told, { lv: 0 }, least).map(({ lv }) => lv)).toEqual(shown);
});

test('what is sold out stands behind the rest', () => {
  const goods = (order: number, nowBuyCnt: number) => ({ order, nowBuyCnt, maxBuyCnt: 2 });
  const sorted = inOrder([goods(4, 0), goods(2, 2), goods(3, 1), goods(1, 3)]);
  expect(sorted.map(({ order }) => order)).toEqual([3, 4, 1, 2]);
});

const region = Global.GLOBAL_REGION;
afterEach(() => {
  Global.GLOBAL_REGION = region;
});

test.each([
  ['CN', '68元'],
  ['TW', 'NT$ 68'],
  ['HK', 'HK$ 68'],
  ['EN', '$68'],
  ['KR', '₩68'],
  ['RU', '$68'],
  ['TL', '฿68'],
  ['JP', 'DP68'],
  ['VI', '68元'],
])('a price in the region %s', (where, text) => {
  Global.GLOBAL_REGION = where;
  const product = set(new BuyItemInfo(), { cost: 68, firstCost: 6 });
  expect(priceText(product)).toBe(text);
  expect(priceText(set(product, { isFirst: 1 }))).toBe(text.replace('68', '6'));
});
