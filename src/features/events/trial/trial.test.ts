import { expect, test } from 'vitest';
import { Panel, startGame } from '../../../../test/game';
import { HALF_HOUR } from '../../../base/durations';
import { clock } from '../../../engine/clock';
import { RewardCommonPanel } from '../../../gamekit/dialogs/RewardCommonPanel';
import { TrailDialog } from './TrailDialog';
import { TrailRankPanel } from './TrailRankPanel';
import { TrailTaskPanel } from './TrailTaskPanel';

test('a better fight raises damage and place, a worse one changes neither, and tasks pay once', async () => {
  // Every half hour the others move.
  clock.now = Math.ceil(clock.now / (1000 * HALF_HOUR)) * 1000 * HALF_HOUR;
  const game = await startGame();
  await game.open(TrailDialog, Panel.TRIAL_EVENT);
  expect([game.text('txtRank'), game.text('txtHurt'), ...game.faults()]).toEqual(['未上榜', '无']);
  const fight = async () => {
    await game.press('btnFight');
    const told = await game.fight('btnFight');
    const [best, hurt] = ['最高伤害：', '本次伤害'].map((line) =>
      Number(new RegExp(`${line}\\s*(\\d+)`).exec(told)?.[1]),
    );
    return { best, hurt, rank: Number(game.text('txtRank')) };
  };
  let last = await fight();
  expect(last.hurt).toBeGreaterThan(0);
  for (let i = 0; i < 5; i++) {
    const next = await fight();
    expect(next.best).toBe(Math.max(last.best, next.hurt));
    if (next.hurt <= last.best) expect(next.rank).toBe(last.rank);
    else expect(next.rank).toBeLessThanOrEqual(last.rank);
    last = next;
  }

  await game.press('btnTask');
  const { diamonds } = game.player;
  for (let taken = 0; taken < 2; taken++) {
    await game.press('tasks[0].claim.take');
    RewardCommonPanel.instance.close();
  }
  expect(game.player.diamonds).toBeGreaterThan(diamonds);
  expect(game.text('tasks[2]')).toContain('已领取');
  TrailTaskPanel.instance.close();

  await game.press('btnRank');
  expect([TrailRankPanel.instance.inStage(), ...game.faults()]).toEqual([true]);
  await game.press('tabs.item1');
  expect([game.text('txtTitle'), ...game.faults()]).toEqual(['排行奖励']);
});

test('a camp says what it brings, and no more when it is touched again', async () => {
  const game = await startGame();
  await game.open(TrailDialog, Panel.TRIAL_EVENT);
  await game.press('camps0');
  expect(game.text('boxTip')).toContain('蜀国');
  await game.press('camps1');
  expect(game.text('boxTip')).toContain('魏国');
  await game.press('camps1');
  expect(game.text()).not.toContain('魏国武将');
});
