import { expect, test } from 'vitest';
import { day } from '../../../../practice/kit';
import { Panel, startGame } from '../../../../test/game';
import { ItemConst } from '../../../data/ItemConst';
import { RewardCommonPanel } from '../../../gamekit/dialogs/RewardCommonPanel';
import { cheapest, sumOf } from '../../../gamekit/events/TogetherPage';
import { BuyItemInfo, PremiumGiftInfo, set } from '../../../uikit/panel';
import { CaiShenGiftPanel } from './CaiShenGiftPanel';
import { splitOffer } from './oneKey';

const pack = (id: number, cost: number, cnt = 1, first = 0) =>
  set(new PremiumGiftInfo(), {
    id,
    cnt,
    buyMsg: set(new BuyItemInfo(), { buyID: id, cost, firstCost: first, isFirst: Number(first > 0) }),
  });

test.each([
  ['one pack stands for all', [pack(1, 30), pack(2, 6), pack(3, 98)], 3, [2, 1], 3],
  ['nothing stands for all', [pack(1, 30), pack(2, 6), pack(3, 98), pack(4, 12)], 0, [2, 4, 1], undefined],
  ['the one for all is not there', [pack(1, 30), pack(2, 6)], 9, [2, 1], undefined],
  ['nothing is left of it', [pack(1, 30), pack(2, 6), pack(3, 98, 0)], 3, [2, 1], undefined],
  ['the first purchase is cheaper', [pack(1, 30, 1, 1), pack(2, 6)], 0, [1, 2], undefined],
])('packs go by their prices when %s', (_, gifts, oneKey, places, together) => {
  const { packs, all } = splitOffer(gifts, oneKey);
  const offers = packs.map(({ id, buyMsg: product }) => ({ id, product }));
  expect([cheapest(offers).map(({ id }) => id), all?.buyID]).toEqual([places, together]);
});

test('what packs cost one by one has no traces of a calculation', () => {
  expect(sumOf([1.1, 6.2].map((cost) => ({ product: set(new BuyItemInfo(), { cost }) })))).toBe(7.3);
});

test('three packs are bought together once a day, or one by one', async () => {
  const game = await startGame({ player: { diamonds: 0, items: { [ItemConst.ITEM_DJQ]: 500 } } });
  await game.open(CaiShenGiftPanel, Panel.EVENTS_300);
  expect(game.faults()).toEqual([]);
  await game.press('all.press', 'btnConfirm');
  expect(game.player.diamonds).toBe(2380);
  RewardCommonPanel.instance.close();
  expect([game.text(), game.text('packs[0]')]).toEqual([
    expect.not.stringContaining('一键购买'),
    expect.stringContaining('已购买'),
  ]);

  day.next();
  CaiShenGiftPanel.instance.present();
  await game.step(200);
  await game.press('packs[1].buy.press');
  expect(game.text()).toContain('优惠将会消失');
  await game.press('btnConfirm', 'btnConfirm');
  RewardCommonPanel.instance.close();
  await game.press('packs[0].buy.press');
  expect(game.text()).not.toContain('优惠将会消失');
});
