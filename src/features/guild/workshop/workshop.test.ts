import { expect, test } from 'vitest';
import { turn } from '../../../../practice/frame/switches';
import { guild } from '../../../../practice/guild';
import { startGame } from '../../../../test/game';
import { Panel, PanelManager, set, UnionMillTaskInfo } from '../../../uikit/panel';
import { orderOf, timeLeft } from './orders';
import { UnionTaskDoneTip } from './UnionTaskDoneTip';
import { UnionWorkshop } from './UnionWorkshop';

test('an order of many hours runs on past the number that stands for none', () => {
  const order = (taskLeftTime: number) => orderOf(set(new UnionMillTaskInfo(), { taskLeftTime }));
  const running = order(70_001);
  const from = running.doneAt! - 70_001_000;
  expect([1, 2, 70_001, 90_000].map((seconds) => timeLeft(running, from + seconds * 1000))).toEqual([
    70_000, 69_999, 0, 0,
  ]);
  expect(timeLeft(order(70_000), from)).toBeUndefined();
  expect(timeLeft(order(0), from)).toBe(0);
});

async function inWorkshop(panel: number = Panel.GUILD_WORKSHOP) {
  const game = await startGame({ player: { gold: 2_000_000, diamonds: 30, items: {} } });
  guild.member();
  await game.open(UnionWorkshop, () => PanelManager.open(panel));
  return game;
}

test('orders are fetched, improved, begun and collected', async () => {
  const game = await inWorkshop();
  await game.press('btnGetOrder');
  expect(game.text('orders[0]')).toMatch(/^3小时/);
  expect(game.text('txtOrderTime')).toMatch(/^(12:00:00|11:59:5\d)$/);
  await game.press('orders[2].btnUp', 'btnConfirm');
  expect(game.player.diamonds).toBe(10);
  expect(game.text('orders[2]')).toMatch(/^3小时/);
  await game.press('orders[0].btnUp', 'btnConfirm');
  expect(game.text()).toContain('元宝不足');

  await game.press('orders[0].btnStart');
  await game.step(2000);
  expect(game.text('orders[0].running')).toMatch(/^02:59:5\d$/);
  turn('workshop.finish', '');
  await game.step(1200);
  await game.pressAtOnce('orders[0].btnGet', 'orders[0].btnGet');
  expect(UnionTaskDoneTip.instance.inStage()).toBe(true);
  expect(game.player.items[109]).toBe(16);
  UnionTaskDoneTip.instance.close();
  await game.step(300);
  expect(UnionWorkshop.instance.ui.orders.items).toHaveLength(3);
  expect(game.faults()).toEqual([]);
});

test('donations let the workshop grow, and bring the player among the donors', async () => {
  const game = await inWorkshop(Panel.GUILD_WORKSHOP_LEVEL);
  expect(game.text('now')).toMatch(/^Lv\.2/);
  await game.press('btnDonate10');
  await game.step(1500);
  expect(game.text('now')).toMatch(/^Lv\.3/);
  expect(game.player.gold).toBe(1_000_000);
  await game.press('tabs.item2');
  expect(game.text('ranks.own')).toContain('捐赠:100万');
  expect(game.faults()).toEqual([]);
});
