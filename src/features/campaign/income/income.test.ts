/*
 * Checks what the campaign brings in, from plain sums to whole visits. The first tests call expAt
 * and perFiveSeconds directly; the others start a game against the practice server, press buttons
 * by name and step the time on. In them the switch campaign.away is what fills the chest.
 */
import { expect, test } from 'vitest';
import { campaign } from '../../../../practice/campaign';
import { playerOf, seconds } from '../../../../practice/frame/server';
import { turn } from '../../../../practice/frame/switches';
import { comeBack } from '../../../../test/fights';
import { startGame } from '../../../../test/game';
import { until } from '../../../../test/time';
import { CityState } from '../../../boot/cityEntry';
import { AttrId } from '../../../data/attributes';
import { Help } from '../../../data/Help';
import { PopupQueue } from '../../../data/PopupQueue';
import { Msg, Panel, PanelManager, RoleData } from '../../../uikit/panel';
import { ZhengZhanPanel } from '../page/ZhengZhanPanel';
import { ZzDropPanel } from '../page/ZzDropPanel';
import { ZzSdPanel } from '../sweep/ZzSdPanel';
import { ZzSdRewardPanel } from '../sweep/ZzSdRewardPanel';
import { expAt } from './expBar';
import { perFiveSeconds } from './rates';
import { ZZHasRewardPanel } from './ZZHasRewardPanel';

const exp = (lv: number, exp: number, max: number) => ({ lv, exp, max });

test.each([
  ['within a level', exp(5, 100, 1000), exp(5, 300, 1000), 0.5, exp(5, 200, 1000)],
  ['before the level is full', exp(5, 800, 1000), exp(6, 400, 2000), 0.25, exp(5, 950, 1000)],
  ['into the next one', exp(5, 800, 1000), exp(6, 400, 2000), 0.5, exp(6, 100, 2000)],
  ['over two at once', exp(5, 800, 1000), exp(7, 400, 3000), 0.5, exp(7, 100, 3000)],
  ['at its end', exp(5, 800, 1000), exp(6, 400, 2000), 1, exp(6, 400, 2000)],
  ['to the highest level', exp(99, 800, 1000), exp(100, 400, 0), 0, exp(100, 400, 0)],
])('the bar of experience runs %s', (_, before, now, share, shown) => {
  expect(expAt(before, now, share)).toEqual(shown);
});

test('rates of a minute are shown for five seconds, rounded up', () => {
  // 100 / 12 is 8.33 and becomes 9. Rounding up keeps a rate of 1 from reading as 0; only 0 itself
  // does.
  expect([100, 12, 1, 0].map(perFiveSeconds)).toEqual(['9/5s', '1/5s', '1/5s', '0/5s']);
});

test('a sweep brings two hours at once, and costs more each time', async () => {
  const game = await startGame({ player: { lv: 60, diamonds: 25 } });
  PanelManager.open(Panel.SWEEP_REWARDS);
  await game.step(500);
  // No sweep has been made yet, so there is nothing the dialog could show.
  expect(ZzSdRewardPanel.instance.inStage()).toBe(false);

  await game.press('btnZhengZhan', 'btnSD');
  expect([game.text('txtPrice'), game.text('btnSd')]).toEqual(['本次免费', '扫荡 (5/5)']);
  await game.step(300);
  // Two presses at once may count as one sweep only: the button must read 4/5 afterwards.
  await game.pressAtOnce('btnSd', 'btnSd');
  await game.step(1200);
  expect(game.text('txtExp')).toBe(`${RoleData.getAttr(AttrId.EXP)}/${RoleData.getAttr(AttrId.EXP_MAX)}`);
  expect(game.faults()).toEqual([]);
  await game.press('btnGuide');
  expect([game.text('txtPrice'), game.text('btnSd')]).toEqual(['本次20元宝', '扫荡 (4/5)']);
  // The 25 diamonds pay for one sweep at 20. The next one fails, which leaves 5 and keeps the
  // rewards closed.
  await game.press('btnSd', 'btnGuide', 'btnSd');
  expect(game.text()).toContain('道具不足');
  expect([game.player.diamonds, ZzSdRewardPanel.instance.inStage()]).toEqual([5, false]);
  await game.press('btnClose');
  // The page counts the sweeps made, here the free one and the paid one, while the button counted
  // those left.
  expect([ZzSdPanel.instance.inStage(), game.text('txtSDnum')]).toEqual([false, '2/5']);
});

test('a chest that can hold no more says so once, and leads to itself', async () => {
  const game = await startGame();
  const full = await game.open(ZZHasRewardPanel, () => turn('campaign.away', ''));
  expect(game.text('txtTime')).toBe('挂机时间：12:00:00');
  let offers = 0;
  // This offer waits in the same queue, and its count tells when the queue has gone on to it.
  PopupQueue.push({ open: () => offers++ }, PopupQueue.OFFER);
  await game.press('btnGo');
  expect([full.inStage(), ZhengZhanPanel.instance.inStage(), game.text('txtTime')]).toEqual([false, true, '12:00:00']);
  // Nothing comes between him and the chest.
  await game.step(8000);
  // 8000 is longer than the 5000 allowed for the way, so by now isFollowed holds only because the
  // campaign is in stage.
  expect(offers).toBe(0);
  await game.press('baoxiangTx', 'btnGuide');
  await game.step(2000);
  // Taking the income cleared the spill, and the offer gets its turn.
  expect(offers).toBe(1);
});

test('a full chest waits until the player is back from a fight, and says nothing once it was emptied', async () => {
  const game = await startGame();
  await game.press('btnZhengZhan', 'btnFightBoss', 'btnFight');
  await until('the fight', () => !CityState.isInCity);
  turn('campaign.away', '');
  await game.step(1000);
  // The chest is full by now, but its dialog must not come up over the fight.
  expect(ZZHasRewardPanel.instance.inStage()).toBe(false);
  await comeBack();
  await until('the chest', () => ZZHasRewardPanel.instance.inStage());
  await game.press('btnGo', 'baoxiangTx', 'btnGuide');
  PopupQueue.handup(true);
  turn('campaign.away', '');
  // The chest is filled and emptied again before the queue is opened below, so comeUp finds no
  // spill and opens nothing.
  Msg.CG_BATTLE_HANG_GET();
  await game.press('btnGuide');
  PopupQueue.open();
  await game.step(1000);
  expect(ZZHasRewardPanel.instance.inStage()).toBe(false);
});

test('a stage tells what it holds, and its rules are not those of another place', async () => {
  const game = await startGame();
  Object.assign(campaign(playerOf('test')), { stage: 12, since: seconds() });
  await game.press('btnZhengZhan', 'btnMap');
  expect(game.text('txtLevel')).toBe('关卡2-2');
  // Asks for the rules of another place just before the tab is pressed; the tab must still show
  // those of the campaign.
  Msg.CG_HELP_MISC_QUERY(Help.FIEF);
  await game.press('tabs.item1');
  expect(game.text('txtHelp')).toContain('越靠后的关卡');
  expect(ZzDropPanel.instance.ui.boxDrop.visible).toBe(false);
});
