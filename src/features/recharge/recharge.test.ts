import { afterEach, expect, test, vi } from 'vitest';
import { turns } from '../../../practice/events/frame';
import { pushed } from '../../../practice/events/shops/pushed';
import { serve } from '../../../practice/frame';
import { connection } from '../../../practice/frame/server';
import { startGame } from '../../../test/game';
import { CityState } from '../../boot/cityEntry';
import { SessionHandler } from '../../boot/SessionHandler';
import { RoleData } from '../../data/RoleData';
import { set } from '../../engine/set';
import { BuyItemInfo, TopupInfo } from '../../net/records';
import { PanelManager } from '../../uikit/panels/PanelManager';
import { TuisongGiftPanel } from './pushed/TuisongGiftPanel';
import { extraOf, offersToShow } from './vip/offers';
import { VipPanel } from './vip/VipPanel';

/** The page on which players pay. */
const payAtOnce = () =>
  vi.stubGlobal('loadPayPage', (purchase: string) =>
    serve({ url: `/practice/pay?${purchase}`, body: 'result=paid', host: 'practice' }),
  );
afterEach(() => vi.unstubAllGlobals());

test('ingots are bought, twice as many at first, and bring the next VIP level', async () => {
  const game = await startGame({ player: { diamonds: 0, vipLv: 3, items: {} } });
  payAtOnce();
  await game.open(VipPanel, () => PanelManager.open(99));
  expect(game.text('need')).toBe('再购买\n480\n升级到\nVIP4');
  await game.press('offers[2]');
  expect(game.player.diamonds).toBe(2 * 980);
  expect(game.text('need')).toContain('VIP5');
  expect(game.text('offers[2]')).not.toContain('首次双倍');
});

test('the packs of the levels are sold to those who have reached them', async () => {
  const game = await startGame({ player: { diamonds: 500, vipLv: 3 } });
  await game.open(VipPanel, (panel) => panel.show(VipPanel.VIP));
  await game.press('levels[3]', 'buy.press');
  expect(game.text()).toContain('达到VIP4时可兑换');
  await game.press('levels[1]', 'buy.press');
  expect(game.player.diamonds).toBe(500 - 120);
  expect(game.text('boxVip')).toContain('已购买');
  expect(game.control('bought').visible).toBe(true);
});

test('the level that was chosen last is shown, whatever comes late', async () => {
  const game = await startGame();
  const panel = await game.open(VipPanel, (one) => one.show(VipPanel.VIP));
  connection.late = 300;
  panel.show(VipPanel.VIP, 5);
  panel.show(VipPanel.VIP, 2);
  await game.step(1000);
  expect(game.text('title')).toBe('VIP2特权');
});

test('of all products only ingots are listed, with what comes on top', () => {
  const offer = (buyID: number, cnt: number, isFirst = 0, isDouble = 0) =>
    set(new TopupInfo(), { cnt, isDouble, buyItem: set(new BuyItemInfo(), { buyID, isFirst }) });
  expect(offersToShow([offer(4, 300), offer(39, 60), offer(100, 1)]).map(({ cnt }) => cnt)).toEqual([60, 300]);
  const extras = () => [offer(4, 300, 1), offer(4, 300, 0, 1), offer(4, 300)].map(extraOf);
  expect(extras()).toEqual([
    { value: '+300', label: '首次双倍' },
    { value: '+300', label: '双倍奖励' },
    { value: '', label: '' },
  ]);
  RoleData.projectName = 'tamrik';
  expect(extras()[0]).toEqual({ value: '首充送+900', label: '首次4倍' });
});

test('pushed packs come by themselves, are bought one by one, and go', async () => {
  const game = await startGame({ player: { diamonds: 0, items: {} } });
  payAtOnce();
  turns.left = 20;
  pushed.push();
  await game.step(1000);
  expect(game.text('txtRebate')).toContain('600%');
  await game.press('btnNext');
  expect(game.text('txtRebate')).toContain('800%');
  await game.press('btnPrev', 'btnBuy');
  expect(game.player.diamonds).toBe(360);
  expect(game.text('txtRebate')).toContain('800%');
  // The pack on show runs out, and with the last one the way there.
  expect(game.text('MainScreen')).toContain('限时特惠');
  await game.step(20_000);
  expect(TuisongGiftPanel.instance.inStage()).toBe(false);
  expect(game.text('MainScreen')).not.toContain('限时特惠');
});

test('pushed packs wait until a battle is over', async () => {
  const game = await startGame();
  CityState.isInCity = false;
  pushed.push();
  await game.step(1000);
  expect(TuisongGiftPanel.instance.inStage()).toBe(false);
  SessionHandler.GC_ENTER_CITY();
  await game.step(1000);
  expect(TuisongGiftPanel.instance.inStage()).toBe(true);
});
