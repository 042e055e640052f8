import { expect, test } from 'vitest';
import { turn } from '../../../practice/frame/switches';
import { startGame } from '../../../test/game';
import { RewardCommonPanel } from '../../gamekit/dialogs/RewardCommonPanel';
import { ItemInfoPanel } from '../bag/item/ItemInfoPanel';
import { TaskMoshouPanel } from './chapter/TaskMoshouPanel';
import { OnlineRewardPanel } from './online/OnlineRewardPanel';

const askedFor = (sent: readonly unknown[][], name: string) => sent.filter(([message]) => message === name).length;

test('a chapter of tasks is done, rewarded and followed by the next', async () => {
  const game = await startGame({ player: { diamonds: 0 } });
  await game.press('imgHang');
  await game.step(300);
  expect(game.text('txtProgress')).toBe('0/4');
  expect(game.text('tasks[3].txtCnt')).toBe('(10万/10万)');
  await game.pressAtOnce('tasks[0].btnGo', 'tasks[0].btnGo');
  RewardCommonPanel.instance.close();
  expect(askedFor(game.sent, 'CG_MAINTASK_SUB_GET')).toBe(1);
  expect(game.player.diamonds).toBe(50);
  expect(game.text('tasks[0]')).toContain('已领取');
  expect(game.control('btnGet')).toMatchObject({ disabled: true });
  turn('tasks.chapter', '');
  await game.step(100);
  await game.press('btnGet');
  RewardCommonPanel.instance.close();
  expect(game.text('txtProgress')).toBe('0/3');
  expect(TaskMoshouPanel.instance.ui.tasks[3].visible).toBe(false);
  await game.press('tasks[1].btnGo');
  expect(game.text()).toContain('尚未加入公会');
  expect(game.faults()).toEqual([]);

  turn('tasks.chapter', '');
  await game.step(100);
  await game.press('btnGet');
  expect(TaskMoshouPanel.instance.inStage()).toBe(false);
});

test('whoever stays online is rewarded, one thing after another', async () => {
  const game = await startGame({ player: { gold: 0 } });
  await game.press('onlineIconBox');
  await game.step(300);
  expect(game.text('list[0]')).toMatch(/00:0(1:00|0:5\d)/);
  await game.press('list[0].cell');
  expect(askedFor(game.sent, 'CG_ONLINE_GET_REWARD')).toBe(0);
  ItemInfoPanel.instance.close();
  await game.step(61_000);
  expect(game.text('list[0]')).toContain('可领取');
  await game.pressAtOnce('list[0].cell', 'list[0].cell');
  expect(game.player.gold).toBe(20_000);
  expect(askedFor(game.sent, 'CG_ONLINE_GET_REWARD')).toBe(1);
  expect(game.text('list[1]')).toMatch(/00:0(4:00|3:5\d)/);
  expect(OnlineRewardPanel.instance.inStage()).toBe(true);
});
