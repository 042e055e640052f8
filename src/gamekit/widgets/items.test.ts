import { beforeEach, expect, test } from 'vitest';
import { textsIn } from '../../../test/screen';
import { memorySource } from '../../../test/source';
import '../../engine/controls';
import '../cells';
import { Attr } from '../../data/Attr';
import { set } from '../../engine/set';
import { setSource } from '../../engine/source';
import { stage } from '../../engine/stage';
import { resetStores } from '../../engine/store';
import { HeroBriefInfo, ItemInfo } from '../../net/records';
import type { MagicEffect } from '../../uikit/figures/MagicEffect';
import { lack } from '../../uikit/kit/colours';
import { ItemBag } from '../bags/ItemBag';
import { updateHeldCounts } from '../cells/heldCounts';
import { attributeGrowth } from '../growth/showGrowth';
import { AttrItem } from './AttrItem';
import { Chenghao } from './Chenghao';
import { ExchangeShopItem } from './ExchangeShopItem';
import { HeroRankItem } from './HeroRankItem';
import { MoneyItem3 } from './MoneyItem3';

beforeEach(() => {
  resetStores();
  setSource(memorySource);
});

test.each([
  [Attr.ATK, 320, ['攻击', '320']],
  [Attr.BAOJI, -1500, ['暴击', '15%']],
  [Attr.BAOJI, 0, ['暴击', '0']],
  [Attr.STATUS_MIANYI_RATE1, 10_000, ['眩晕免疫']],
])('attribute %i of %i reads as it should', (key, value, texts) => {
  const item = new AttrItem();
  item.setData({ key, value });
  expect(textsIn(item)).toEqual(texts);
});

test('a title has one light, and what is no title shows nothing', () => {
  const badge = new Chenghao();
  const lights = () => badge.ui.boxMagic.children.map((light) => (light as MagicEffect).bodyID);
  badge.setData(91001);
  badge.setData(8101);
  expect([textsIn(badge), lights()]).toEqual([['天公将军'], ['8101']]);
  badge.setData(5);
  expect([textsIn(badge), lights()]).toEqual([[], []]);
});

test('a price turns red as soon as the player can not pay it any more', () => {
  const hold = (cnt: number) => {
    ItemBag.GC_BAG_LIST([set(new ItemInfo(), { id: 112, cnt })], 1);
    updateHeldCounts();
  };
  hold(200_000);
  const price = stage.add(new MoneyItem3());
  price.showsHeld = true;
  price.setCost(112, 150_000);
  const isRed = () => price.ui.txtNeedItemCnt.color === lack;
  expect([textsIn(price), isRed()]).toEqual([['20万/15万'], false]);
  hold(149_999);
  expect([textsIn(price), isRed()]).toEqual([['14万/15万'], true]);
});

test('attributes grow by their names, not by their places', () => {
  const attrs = (...all: [key: number, value: number][]) => all.map(([key, value]) => ({ key, value }));
  const growth = attributeGrowth(attrs([Attr.ATK, 10], [Attr.HP, 20]), attrs([Attr.HP, 25], [Attr.BAOJI, 1500]));
  expect(growth.map(({ name, now, next }) => [name, now, next])).toEqual([
    ['血量', '20', '25'],
    ['暴击', '0', '15%'],
  ]);
  expect(attributeGrowth(attrs([Attr.ATK, 10]))).toMatchObject([{ name: '攻击', now: '10', next: undefined }]);
});

test('heroes have a place only if they are ranked', () => {
  const item = new HeroRankItem();
  const texts = (rank: number, ...more: [1 | 2, number?]) => {
    item.setTxtData(set(new HeroBriefInfo(), { rank, name: 'Ma Chao' }), ...more);
    return textsIn(item);
  };
  expect([texts(7, 1), texts(7, 1, 3), texts(7, 2, 3), texts(0, 1, 3)]).toEqual([
    ['全服第7\nMa Chao'],
    ['全服第3\nMa Chao'],
    ['全服第7'],
    [],
  ]);
});

test('a tab without a name of its own keeps the one that it had', () => {
  const tab = new ExchangeShopItem();
  tab.setData(14, false, true);
  tab.setData(4, true, false);
  expect(textsIn(tab)).toEqual(['折扣']);
});
