import { expect, test } from 'vitest';
import { connection, playerOf } from '../../../../practice/frame/server';
import { Deed, deed } from '../../../../practice/kit';
import { Panel, startGame } from '../../../../test/game';
import { RewardCommonPanel } from '../../../gamekit/dialogs/RewardCommonPanel';
import { deliver } from '../../../net/receive';
import { PanelManager } from '../../../uikit/panels/PanelManager';
import { hostOf } from '../host/hosts';
import { KFArriveGiftPanel } from './KFArriveGiftPanel';
import { latestFirst, QMFuLi } from './QMFuLi';

test('the latest targets stand first among those that are alike', () => {
  const targets = [
    [5, 2],
    [6, 0],
    [8, 0],
    [7, 1],
  ].map(([id, state]) => ({ id, state }));
  expect(targets.toSorted(latestFirst).map(({ id }) => id)).toEqual([7, 8, 6, 5]);
});

test('targets and levels share a page, but neither their lists nor their looks', async () => {
  const game = await startGame({ player: { lv: 25 } });
  deed(playerOf('test'), Deed.DRAW, 10);
  const host = hostOf(Panel.EVENTS_300);
  await game.open(QMFuLi, Panel.OPENING_TARGETS);
  expect(game.faults()).toEqual([]);
  const look = () => /bg_\d+/.exec(QMFuLi.instance.ui.ground.skin)?.[0];
  expect([game.text('tasks[0]'), look()]).toEqual([expect.stringContaining('招募武将10次'), 'bg_11608']);
  connection.late = 300;
  host.show(Panel.LEVEL_GIFTS);
  await game.step(50);
  // About the page that is still shown.
  deliver('GC_ABS_ACT_QUANMING_TARGET_QUERY', { ad: 11603, targets: [], leftTime: 0 });
  await game.step(100);
  expect(look()).toBe('bg_11603');
  await game.step(1500);
  expect([game.text('tasks[2]'), look()]).toEqual([expect.stringContaining('25/30'), 'bg_11610']);
  connection.late = 0;
  await game.press('tasks[0].claim.take');
  expect(RewardCommonPanel.instance.inStage()).toBe(true);
  RewardCommonPanel.instance.close();
  // They stay in their order.
  expect(game.text('tasks[0]')).toContain('已领取');
});

test('goals of a new server are taken once they are reached, on any of its pages', async () => {
  const game = await startGame();
  deed(playerOf('test'), Deed.HERO_LEVEL, 10);
  for (const [page, state] of [
    [Panel.OPENING_GOALS, '未达成'],
    [Panel.OPENING_GOALS_419, '领取'],
  ] as const) {
    await game.open(KFArriveGiftPanel, () => PanelManager.open(page));
    expect([game.text('tasks[0].claim'), ...game.faults()]).toEqual([state]);
  }
});
