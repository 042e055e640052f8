/*
 * Plays the moving panels against the practice server: the web rewards in both kinds of host, and
 * the two invitations from opening to reward. Messages sent, diamonds and visible text are what is
 * checked.
 */
import { expect, test } from 'vitest';
import { playerOf, turn } from '../../../../practice/frame';
import { Panel, startGame } from '../../../../test/game';
import { HostKind } from '../../../boot/platform/codes';
import { logics } from '../../../boot/platform/hooks';
import { RewardCommonPanel } from '../../../gamekit/dialogs/RewardCommonPanel';
import { Global, PanelManager } from '../../../uikit/panel';
import { AchieveLevelPanel } from './AchieveLevelPanel';
import { JoinShequnPanel } from './JoinShequnPanel';
import { WxToH5Panel } from './WxToH5Panel';

// One panel goes through both roles here, first as the web version, then as the app.
test('on the web the days are claimed one by one; the app only leads there', async () => {
  const game = await startGame({ player: { diamonds: 0 } });
  const open = () => game.open(WxToH5Panel, Panel.MOVE_TO_WEB);
  await open();
  await game.press('days[0].claim.take');
  expect(game.sent).toContainEqual(['CG_ABS_TRANSFER_GET', 1]);
  expect(game.player.diamonds).toBe(200);
  expect(game.text()).toContain('第3天');
  // The reward dialog lies over the panel and has to go before the list is looked at again.
  RewardCommonPanel.instance.close();
  // A shorter list leaves nothing of the longer one.
  playerOf('test').send.GC_ABS_TRANSFER_QUERY({ days: [{ status: 1 }], account: 'web' });
  await game.step(100);
  expect(game.text()).not.toMatch(/第[23]天/);

  let moves = 0;
  // The table of adapters is shared, so the entry is kept and put back at the end.
  const adapter = logics[HostKind.WX_MINI_GAME];
  logics[HostKind.WX_MINI_GAME] = { miniGameToH5: () => moves++ };
  Global.GLOBAL_PF = HostKind.WX_MINI_GAME;
  const { length } = game.sent;
  // onShow must run again, since it decides by host which buttons are visible.
  WxToH5Panel.instance.refresh();
  await game.press('days[0].claim.take', 'btnTiShen');
  // Both buttons led to the web version, hence two moves, and the count of sent messages has not
  // grown.
  expect([moves, game.sent.length]).toEqual([2, length]);
  logics[HostKind.WX_MINI_GAME] = adapter;
});

test.each([
  [JoinShequnPanel, Panel.COMMUNITY, 'btnDo', 200],
  [AchieveLevelPanel, Panel.LEVEL_ACHIEVED, 'btnConfirm', 300],
] as const)('%o: whoever says yes is rewarded, once', async (panel, id, button, diamonds) => {
  const game = await startGame({ player: { diamonds: 0 } });
  turn('moving.invites', 'true');
  await game.open<JoinShequnPanel | AchieveLevelPanel>(panel, () => PanelManager.open(id));
  await game.press(button);
  expect([panel.instance.inStage(), game.player.diamonds]).toEqual([false, diamonds]);
  // The switch is still on, yet the panel stays shut and the diamonds stay the same: the reward
  // has been taken.
  PanelManager.open(id);
  await game.step(500);
  expect([panel.instance.inStage(), game.player.diamonds]).toEqual([false, diamonds]);
});
