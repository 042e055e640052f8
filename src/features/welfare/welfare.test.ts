/*
 * Plays through the panels of packs, codes, sales, recharging and weekly gifts, from pressed
 * buttons to what the player then has and reads. Each test starts a game of its own, opens a
 * panel, presses controls by their path and checks `player`, `sent` or the shown text. Where more
 * is to be pressed after a reward, RewardCommonPanel is closed first. Answers that the player did
 * not ask for are handed in with `deliver`.
 */
import { expect, test } from 'vitest';
import { connection } from '../../../practice/frame/server';
import { day } from '../../../practice/kit';
import { Panel, startGame } from '../../../test/game';
import { ItemConst } from '../../data/ItemConst';
import { RewardCommonPanel } from '../../gamekit/dialogs/RewardCommonPanel';
import { deliver } from '../../net/receive';
import { hostOf } from '../events/host/hosts';
import { MailPanel } from '../mail/MailPanel';
import { CDKeyPanel } from './code/CDKeyPanel';
import { WonderfulGiftPanel } from './flash/WonderfulGiftPanel';
import { LimitDayPanel } from './packs/limitPacks';
import { ChargeActPanel } from './targets/ChargeActPanel';
import { WorkGiftPanel } from './targets/WorkGiftPanel';

/**
 * No diamonds at the start, so the sums below show just what the packs have brought.
 */
const vouchers = (count: number) => ({ player: { diamonds: 0, items: { [ItemConst.ITEM_DJQ]: count } } });

test('packs are free or bought until none is left, and are there again on the next day', async () => {
  const game = await startGame(vouchers(6));
  await game.open(LimitDayPanel, Panel.DAILY_PACKS);
  // Both presses come before anything else is done; a second payment would show in the 20
  // diamonds.
  await game.pressAtOnce('packs[0].buy.press', 'packs[0].buy.press');
  expect(game.player.diamonds).toBe(20);
  RewardCommonPanel.instance.close();
  await game.press('packs[1].buy.press', 'btnConfirm');
  // The 20 from before and 60 from the second pack.
  expect(game.player.diamonds).toBe(80);
  expect(game.text('packs[1]')).toContain('已购买');
  RewardCommonPanel.instance.close();

  day.next();
  LimitDayPanel.instance.present();
  await game.step(100);
  expect(game.text('packs[0]')).toContain('免费');
  // Weekly packs, which are not shown.
  deliver('GC_RICHANGLIBAO_QUERY', { type: 2, gifts: [], leftTime: 0 });
  expect(game.text('packs')).toContain('免费');
});

test('a code brings its gift by mail, and a text of any length does no harm', async () => {
  const game = await startGame();
  const { ui } = await game.open(CDKeyPanel, Panel.GIFT_CODE);
  await game.press('btnSend');
  // Far longer than what is sent: 5000 characters go in and 64 go out.
  ui.inputCDKey.text = '长'.repeat(5000);
  await game.press('btnSend');
  ui.inputCDKey.text = 'sanguo';
  await game.press('btnSend');
  // All three presses send something, even the one with an empty field.
  expect(game.sent.filter(([name]) => name === 'CG_CDK')).toEqual([
    ['CG_CDK', ''],
    ['CG_CDK', '长'.repeat(64)],
    ['CG_CDK', 'sanguo'],
  ]);
  expect(game.text()).toContain('兑换成功');
  await game.open(MailPanel);
  expect(game.text()).toContain('兑换码');
});

test('buying one pack of the sale loses the discount for all, and asks first', async () => {
  const game = await startGame(vouchers(20));
  await game.open(WonderfulGiftPanel, Panel.FLASH_SALE);
  expect(game.text('boxOne')).toContain('￥10');
  await game.press('packs[0].buy.press');
  expect(game.text()).toContain('优惠将会消失');
  // Two questions are confirmed in turn, beginning with the warning. One voucher of the 20 is
  // spent after that, which leaves 19.
  await game.press('btnConfirm', 'btnConfirm');
  expect(game.player.items[ItemConst.ITEM_DJQ]).toBe(19);
  expect(game.text()).not.toContain('一键购买所有礼包');
  RewardCommonPanel.instance.close();
  // The discount is gone by now, so there is nothing left to warn about.
  await game.press('packs[1].buy.press');
  expect(game.text()).not.toContain('优惠将会消失');
});

test('recharging pays by day and in all, and a day without it is lost', async () => {
  const game = await startGame(vouchers(30));
  const recharge = hostOf(Panel.RECHARGE_EVENTS);
  await game.open(ChargeActPanel, Panel.RECHARGE_EVENTS);
  await game.press('tasks[0].claim.take', 'offers[1]', 'btnConfirm');
  RewardCommonPanel.instance.close();
  // Taken after the earlier rewards, so that the 60 below come from the daily claim alone.
  const before = game.player.diamonds;
  await game.open(ChargeActPanel, () => recharge.show(Panel.DAILY_RECHARGE));
  await game.press('tasks[0].claim.take');
  expect(game.player.diamonds).toBe(before + 60);
  RewardCommonPanel.instance.close();
  // The answer about the days comes when the player wants to see the whole.
  connection.late = 300;
  // Days are asked for first and the total right after, while answers are 300 late. The late
  // answer about the days must not replace the total.
  recharge.show(Panel.DAILY_RECHARGE);
  ChargeActPanel.instance.present();
  recharge.show(Panel.TOTAL_RECHARGE);
  await game.step(2000);
  connection.late = 0;
  // The one recharge of 30 counts here too, hence 30/30. The s flag lets the pattern run across
  // line breaks.
  expect(game.text('tasks[0]')).toMatch(/七日累计充值30元.*30\/30.*领取/s);
  // Two steps from day 1 lead to day 3, so day 2 has passed without a recharge.
  day.next();
  day.next();
  await game.open(ChargeActPanel, () => recharge.show(Panel.DAILY_RECHARGE));
  expect(game.text('tasks[0]')).toMatch(/第2天充值30元.*已过期/s);
});

test('gifts of the week belong to the tab under which they stand', async () => {
  const game = await startGame();
  await game.open(WorkGiftPanel, Panel.WORK_GIFTS_264);
  expect(game.text('tasks[0]')).toContain('星期二登录');
  // An empty list for another tab must leave the shown gifts as they are.
  deliver('GC_WORKGIFT_QUERY', { panelId: Panel.WORK_GIFTS, gifts: [] });
  expect(game.text('tasks[0]')).toContain('星期二登录');
  // This message names a gift but no tab.
  deliver('GC_WORKGIFT_GET', { giftId: 2 });
  expect(game.text('tasks[0]')).toContain('已领取');
});
