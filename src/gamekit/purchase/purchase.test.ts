/*
 * Plays whole purchases against the practice server. A test calls `PurchaseFlow.payItem`, steps
 * the game on, and then reads which goods arrived in `bought`, which pay pages were opened, and
 * what stands on the screen. `shopping` starts the game with a number of vouchers and puts its own
 * `loadPayPage` in place of the global one, so that a page is noted in `payments` and answered at
 * once with the chosen result. `bought` is shared by all tests and emptied after each, while
 * `payments` belongs to one call of `shopping`.
 */
import { afterEach, expect, test, vi } from 'vitest';
import { serve } from '../../../practice/frame';
import { connection } from '../../../practice/frame/server';
import { product, sells } from '../../../practice/purchases';
import { startGame } from '../../../test/game';
import { Global } from '../../base/Global';
import { ItemConst } from '../../data/ItemConst';
import { set } from '../../engine/set';
import { BuyItemInfo } from '../../net/records';
import { PurchaseFlow } from './PurchaseFlow';

const bought: number[] = [];
/**
 * All three cost 6. The pack is sold for 3 the first time, the fund takes no vouchers and can't be
 * returned: the tests below rest on these differences.
 */
const goods = [
  product(901, 6, '月卡'),
  product(902, 6, '礼包', { isFirst: 1, firstCost: 3 }),
  product(903, 6, '基金', { noCash: 1, notRefund: 1 }),
];
const [card, pack, fund] = goods.map((item) => set(new BuyItemInfo(), item));
sells(() => goods.map((item) => ({ item, bought: () => bought.push(item.buyID) })));

/** A page on which the player pays at once, or does something else. */
async function shopping(result = 'paid', vouchers = 0) {
  const game = await startGame({ player: { items: { [ItemConst.ITEM_DJQ]: vouchers } } });
  const payments: string[] = [];
  vi.stubGlobal('loadPayPage', (purchase: string) => {
    payments.push(purchase);
    return serve({ url: `/practice/pay?${purchase}`, body: `result=${result}`, host: 'practice' });
  });
  return { game, payments };
}
afterEach(() => {
  vi.unstubAllGlobals();
  bought.length = 0;
});

test.each([
  ['paid', [901], ''],
  ['refused', [], '支付失败'],
  ['silent', [], ''],
])('a payment that is %s leaves the player free to buy again', async (result, got, said) => {
  const { game, payments } = await shopping(result);
  PurchaseFlow.payItem(card);
  await game.step(200);
  expect(bought).toEqual(got);
  expect(game.text()).toContain(said);
  await game.step(3000);
  PurchaseFlow.payItem(card);
  await game.step(200);
  expect(payments).toHaveLength(2);
});

test('nothing is paid twice, or after the player has turned to something else', async () => {
  const { game, payments } = await shopping();
  connection.late = 4000;
  PurchaseFlow.payItem(card);
  await game.step(3500);
  // The answer to the first check is still on its way after 3500, so `check` finds the same buyID
  // waiting and sends nothing.
  PurchaseFlow.payItem(card);
  await game.step(5000);
  expect(payments).toHaveLength(1);

  PurchaseFlow.payItem(card);
  // The pack takes the place of the card in `nowItem`. The answer for 901 then no longer matches
  // and is dropped, so only 902 is added to the payments.
  PurchaseFlow.payItem(pack);
  await game.step(5000);
  expect(payments.map((purchase) => new URLSearchParams(purchase).get('payid'))).toEqual(['901', '902']);

  PurchaseFlow.payItem(card);
  // A lost connection makes the flow forget its item, so no third payment follows however long the
  // game runs on.
  connection.cut();
  await game.step(9000);
  expect(payments).toHaveLength(2);
});

// Vouchers are measured against the regular cost of 6: 4 would cover the pack's first price of 3,
// yet nobody is asked. The fund is not asked about even with 9, because of its `noCash`.
test.each([
  ['that cover the regular price', card, 6, true],
  ['that cover the first price alone', pack, 4, false],
  ['that are too few', card, 5, false],
  ['for what they can not pay', fund, 9, false],
])('vouchers %s', async (_, item, vouchers, isAsked) => {
  const { game, payments } = await shopping('paid', vouchers);
  PurchaseFlow.payItem(item);
  await game.step(500);
  expect(game.text().includes(`当前剩余${vouchers}张Quor币`)).toBe(isAsked);
  expect(payments).toHaveLength(isAsked ? 0 : 1);
  if (!isAsked) return;
  await game.press('btnConfirm');
  expect([bought, payments]).toEqual([[item.buyID], []]);
  expect(game.player.items[ItemConst.ITEM_DJQ]).toBe(vouchers - item.cost);
});

test('prices are those of the region, and what can not be returned is asked for in Korea', async () => {
  const { game, payments } = await shopping();
  Global.GLOBAL_REGION = 'HK';
  expect([PurchaseFlow.getPrice(pack), PurchaseFlow.getSourcePrice(pack)]).toEqual(['HK$ 3', 'HK$ 6']);
  Global.GLOBAL_LANG = 'kr';
  PurchaseFlow.payItem(fund);
  await game.step(500);
  // In Korean the question comes before the check, so nothing may have been sent for the fund
  // until the player confirms.
  expect(game.sent.at(-1)?.[0]).not.toBe('CG_BUY_CHECK');
  await game.press('btnConfirm');
  await game.step(200);
  expect(payments).toHaveLength(1);
});
