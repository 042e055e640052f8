/*
 * Tests the rune shop, the shop of the merged servers and the special shop, from the order of
 * their offers to what a purchase costs. The first two tests call the sorting and button functions
 * directly; the others start a game with a known purse and check what is left of it. Windows that
 * a purchase opens are closed by hand before the test goes on.
 */
import { expect, test } from 'vitest';
import { connection } from '../../../practice/frame/server';
import { Panel, startGame } from '../../../test/game';
import { ItemConst } from '../../data/ItemConst';
import { Shop } from '../../data/Shop';
import { CommonBuyPanel } from '../../gamekit/dialogs/CommonBuyPanel';
import { RewardCommonPanel } from '../../gamekit/dialogs/RewardCommonPanel';
import { inOrder as mergedInOrder } from '../../gamekit/events/ExchangePage';
import { ItemExchangeInfo, ItemInfo, ItemSuipianInfo, OwnShopGoodsInfo, set } from '../../uikit/panel';
import { buttonsFor, OfferButton } from '../shop/offer/offerButtons';
import { ShopBuyPanel } from '../shop/offer/ShopBuyPanel';
import { RuneShopPanel } from '../shop/runes/RuneShopPanel';
import { MergeShopPanel } from './mergeShop/MergeShopPanel';
import { OwnShopPanel } from './ownShop/OwnShopPanel';
import { inOrder } from './ownShop/offers';

const { ITEM_PATH_110: COIN, ITEM_SHENJIANGLING } = ItemConst;

type Game = Awaited<ReturnType<typeof startGame>>;
/**
 * Keeps whole messages, name first and arguments after it, so a test can also check what was asked
 * for.
 */
const sent = (game: Game, name: string) => game.sent.filter(([message]) => message === name);

test('what can still be had stands first', () => {
  const offers = [
    [5, 0],
    [9, 1],
    [2, 4],
  ].map(([id, cnt]) => set(new ItemExchangeInfo(), { id, cnt }));
  // Offer 5 has none left and goes last, although its id lies between the other two.
  expect(mergedInOrder(offers).map(({ id }) => id)).toEqual([2, 9, 5]);
  const own = [
    { index: 1, maxCanBuy: 2, nowCnt: 2 },
    { index: 2, maxCanBuy: 0 },
    { index: 3, maxCanBuy: 1, order: 7 },
    { index: 4, maxCanBuy: 1, order: 6 },
  ].map((offer) => set(new OwnShopGoodsInfo(), offer));
  // Offers 4 and 3 can be bought and follow their order, 6 before 7. Offer 1 is used up with 2 of
  // 2, and offer 2 allows none at all, so both come after them.
  expect(inOrder(own).map(({ index }) => index)).toEqual([4, 3, 1, 2]);
});

test('an offer shows what there is to know of it, and heroes of three stars have no page', () => {
  const { DETAIL, YULAN, BUY } = OfferButton;
  // Each operation is the place of a bit in opflag, not its value: operations 1 and 3 would give 2
  // | 8 = 10. The star sits in the first suipian entry, where the rule for heroes is tested.
  const item = (star: number, ...operations: number[]) =>
    set(new ItemInfo(), {
      opflag: operations.reduce((bits, operation) => bits | (1 << operation), 0),
      suipian: [set(new ItemSuipianInfo(), { star })],
    });
  const { ITEM_OP_DETAIL, ITEM_OP_YULAN } = ItemConst;
  expect(buttonsFor(item(5, ITEM_OP_DETAIL, ITEM_OP_YULAN))).toEqual([DETAIL, YULAN, BUY]);
  // The detail bit is set here too, so it is the three stars alone that take the button away.
  expect(buttonsFor(item(3, ITEM_OP_DETAIL))).toEqual([BUY]);
});

test('runes are looked at before they are bought, one by one or several', async () => {
  const game = await startGame({ player: { items: { [COIN]: 500 } } });
  await game.open(RuneShopPanel, Panel.RUNE_SHOP);
  expect(game.faults()).toEqual([]);
  await game.press('goods[0].buy.press');
  expect(game.faults()).toEqual([]);
  await game.press('buttons[0]', 'btnSure');
  expect(ShopBuyPanel.instance.inStage()).toBe(false);
  // The first rune costs 88: 500 - 88 = 412.
  expect(game.player.items[COIN]).toBe(412);
  RewardCommonPanel.instance.close();
  await game.press('goods[0].buy.press', 'buttons[0]');
  // The limit is two, and one has been bought. Both windows are then closed without buying, so the
  // purse stays at 412.
  expect(game.text('CommonBuyPanel')).toContain('剩余可兑换次数：1');
  CommonBuyPanel.instance.close();
  ShopBuyPanel.instance.close();

  await game.press('place.btnTab.item1', 'goods[0].buy.press', 'buttons[0]', 'btnConfirm');
  // The offer on the second tab costs 340: 412 - 340 = 72.
  expect(game.player.items[COIN]).toBe(72);
  RewardCommonPanel.instance.close();
  await game.press('place.btnTab.item0', 'place.btnTab.item1');
  // Each shop is asked for once, and told anew after what was bought.
  expect(sent(game, 'CG_SHOP_QUERY').map(([, type]) => type)).toEqual([Shop.RUNES, Shop.TREASURES]);
});

test('what was bought is bought, also when the player has gone on to the other runes meanwhile', async () => {
  const game = await startGame({ player: { items: { [COIN]: 500 } } });
  await game.open(RuneShopPanel, Panel.RUNE_SHOP);
  await game.press('goods[0].buy.press', 'buttons[0]');
  // Slowed only now, so that the offer opens at once and just the answer to the purchase comes
  // late.
  connection.late = 500;
  await game.press('btnSure');
  ShopBuyPanel.instance.close();
  await game.press('place.btnTab.item1');
  // Long enough for the answers to come in while the second tab is chosen. The purchase must still
  // be counted for the first tab, which shows 1/2 on return.
  await game.step(1500);
  RewardCommonPanel.instance.close();
  await game.press('place.btnTab.item0');
  expect(game.text('goods[0]')).toContain('限购:1/2');
});

test('the merged servers sell for what the player has', async () => {
  const game = await startGame({ player: { diamonds: 1000, items: {} } });
  await game.open(MergeShopPanel, Panel.MERGE_SHOP_3092);
  expect(game.faults()).toEqual([]);
  await game.press('goods[0].buy.press', 'btnSure');
  // Five pieces for 580 diamonds: 1000 - 580 = 420. The player starts without any, so the 5 are
  // all from this purchase.
  expect([game.player.diamonds, game.player.items[ITEM_SHENJIANGLING]]).toEqual([420, 5]);
  RewardCommonPanel.instance.close();
  expect(game.text('goods[0]')).toContain('限购:1');
});

test('the special shop has a gift each day, and some things for strong players only', async () => {
  const game = await startGame({ player: { gold: 100_000 } });
  await game.open(OwnShopPanel, Panel.OWN_SHOP);
  expect(game.faults()).toEqual([]);
  await game.press('btnDailyGift');
  RewardCommonPanel.instance.close();
  expect(OwnShopPanel.instance.ui.btnDailyGift.visible).toBe(false);
  await game.press('list[3].buy.press');
  expect(game.text()).toContain('战力50万解锁');
  // The locked offer is refused on the page and nothing is sent. The list covers the whole game,
  // so the daily gift has not used this message either.
  expect(sent(game, 'CG_ABS_ACT_GET')).toEqual([]);
  OwnShopPanel.instance.ui.list.toBottom();
  await game.press('list[8].buy.press', 'btnSure');
  // The ninth offer costs 60,000 gold. The list is scrolled to its end before the row is pressed.
  expect(game.player.gold).toBe(40_000);
});
