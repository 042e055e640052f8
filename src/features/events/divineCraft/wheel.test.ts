/*
 * Tests the wheel of the forge with its goals and its shop. `placeOf` is checked alone; the rest
 * runs the pages against the practice server, with `treasureLuck` fixing the prize and
 * `connection.late` holding back the answer. The order of steps matters: the tests look at the
 * page before the answer, during the turn and after it, since prizes and counts must not show too
 * early.
 */
import { expect, test } from 'vitest';
import { treasureLuck } from '../../../../practice/events/draws/treasures';
import { connection } from '../../../../practice/frame/server';
import { Panel, startGame } from '../../../../test/game';
import { ItemConst } from '../../../data/ItemConst';
import { PanelManager } from '../../../uikit/panels/PanelManager';
import { RewardSuccessPanel } from '../../draws/RewardSuccessPanel';
import { hostOf } from '../host/hosts';
import { SGDraw } from './SGDraw';
import { SGdabiaoPanel } from './SGdabiaoPanel';
import { SGShopPanel } from './SGShopPanel';
import { placeOf } from './wheelPlaces';

const { ITEM_XINGYUNSHI: STONE } = ItemConst;
const cards = () => RewardSuccessPanel.instance;
/** The first touch turns all cards over. */
const putAway = () => {
  cards().close();
  cards().close();
};
const open = () => PanelManager.open(Panel.DIVINE_CRAFT_DRAW);

test('the sword stops at the last prize, by its id or by its place', () => {
  const slots = Array.from({ length: 8 }, (_, i) => ({ id: i + 1 }));
  // Id 6 has index 5 in the row and index 2 in the reversed one. Without slots the id counts as a
  // place, so 3 gives 3 - 1 = 2.
  expect([placeOf(slots, [4, 6]), placeOf(slots.toReversed(), [4, 6]), placeOf([], [3])]).toEqual([5, 2, 2]);
});

test('on a slow line ten prizes come one time, the last one under the sword', async () => {
  const game = await startGame({ player: { items: { [STONE]: 25 } } });
  const wheel = await game.open(SGDraw, open);
  expect(game.faults()).toEqual([]);
  treasureLuck.slot = 4;
  const wins = game.text('list');
  connection.late = 1200;
  // Three taps at once, but one draw of ten: the count falls from 25 to 15, not further.
  await game.pressAtOnce('btnTen.press', 'btnTen.press', 'btnOne.press');
  expect(game.text()).toContain('请稍后,正在抽奖中');
  await game.step(2200);
  // Nobody can skip what has only just begun.
  expect(game.text()).not.toContain('点击跳过');
  await game.step(1500);
  // The stones are already paid while the wheel still turns, but neither the cards nor the list of
  // wins may give the result away.
  expect([cards().inStage(), game.text('list'), game.text('moneyAll')]).toEqual([false, wins, '15']);
  connection.late = 0;
  await game.press('skip');
  // Slot 4 is the place with index 3, and eight places stand 45 degrees apart: 3 × 45 = 135.
  expect(wheel.ui.pointer.rotation).toBe(135);
  await game.step(3000);
  expect([cards().inStage(), game.text('btnAgain'), game.text('list') === wins]).toEqual([true, '转十次', false]);
  await game.press('btnAgain');
  await game.step(6000);
  // Drawing ten again takes the stones from 15 to 5.
  expect([cards().inStage(), game.player.items[STONE]]).toEqual([true, 5]);
});

test('after a refusal nothing turns and nothing looks won', async () => {
  const game = await startGame({ player: { items: { [STONE]: 1 } } });
  await game.open(SGDraw, open);
  // One stone does not pay for ten draws, and it must still be there afterwards.
  await game.press('btnTen.press');
  await game.step(3000);
  expect(game.text()).not.toContain('点击跳过');
  expect([cards().inStage(), game.player.items[STONE]]).toEqual([false, 1]);
  await game.press('btnOne.press');
  await game.step(1000);
  // A tap on the way out shows the prizes first.
  hostOf(Panel.EVENTS_289).close();
  // The turn had not ended when the page was closed, so the cards have to come up by themselves.
  await game.step(800);
  expect(cards().inStage()).toBe(true);
});

test('goals lead to where they are earned, and have moved on when the player comes back', async () => {
  const game = await startGame({ player: { diamonds: 99_999, items: { [STONE]: 1 } } });
  const show = (id: Panel) => game.open(SGdabiaoPanel, () => PanelManager.open(id));
  await show(Panel.DIVINE_CRAFT_GOALS_298);
  expect(game.faults()).toEqual([]);
  // The button of an unfinished goal leads to the wheel, where the single stone pays for one draw.
  await game.press('tasks[0].claim.take');
  await game.step(500);
  await game.press('btnOne.press');
  await game.step(8000);
  putAway();
  await show(Panel.DIVINE_CRAFT_GOALS_298);
  expect(game.text('tasks[0]')).toContain('1/1');

  await show(Panel.DIVINE_CRAFT_GOALS);
  // From the goal to a purchase in the shop it leads to, and back by the return button, without
  // opening the goals anew.
  await game.press('tasks[0].claim.take', 'goods[0].buy.press', 'btnSure', 'btnGuide', 'btnReturn');
  await game.step(500);
  expect(game.text('tasks[0]')).toContain('1/1');
});

test('the shop of the forge has room for nine packs', async () => {
  const game = await startGame({ player: { items: { 830: 100 } } });
  await game.open(SGShopPanel, Panel.DIVINE_CRAFT_SHOP);
  expect(game.faults()).toEqual([]);
  await game.press('packs[0].buy.press', 'btnConfirm');
  expect(game.player.items[2003]).toBe(5);
});
