/*
 * Plays the desktop reward in practice hosts, from the button to the claimed gift, and checks when
 * the panel comes up by itself and how often the server is asked. Each test begins a game of its
 * own with `play`, drives it by presses and by reports from the host, and waits with `until` for
 * what follows later.
 */
import { expect, test } from 'vitest';
import { turn } from '../../../../practice/frame';
import type { HostPlan } from '../../../../practice/hosts/Host';
import { bilibili, douyin, meituan, taobao } from '../../../../practice/hosts/platforms';
import { playInHost } from '../../../../test/inHost';
import { until } from '../../../../test/time';
import { Channel } from '../../../boot/platform/codes';
import { PopupQueue } from '../../../data/PopupQueue';
import { RewardCommonPanel } from '../../../gamekit/dialogs/RewardCommonPanel';
import { Msg, Panel } from '../../../uikit/panel';
import { MTAddDesktopPanel } from './MTAddDesktopPanel';

/**
 * The player starts with no diamonds, so the 200 found later are the reward alone. Options come
 * last: a test that gives its own `player` replaces this one as a whole.
 */
async function play(plan: HostPlan, options?: Parameters<typeof playInHost>[1]) {
  const game = await playInHost(plan, { player: { diamonds: 0, items: {} }, ...options });
  await game.closePopups();
  return game;
}
const panel = () => MTAddDesktopPanel.instance;
/**
 * Counts from the start of the game, so a later stage has to compare with a count taken before it.
 */
const asked = ({ sent }: Awaited<ReturnType<typeof play>>) =>
  sent.filter(([name]) => name === 'CG_ADD_DESKTOP_CANGET').length;

test.each([
  [douyin, Channel.DOMBI],
  [bilibili, Channel.PELV14],
  [taobao, Channel.PELV14],
])('on $name the game is put on the desktop, and a start from there is rewarded once', async (plan, channel) => {
  const game = await play(plan, { channel });
  expect([panel().inStage(), asked(game)]).toEqual([false, 0]);
  await game.open(MTAddDesktopPanel, Panel.DESKTOP_SHORTCUT);
  await game.press('btnDo');
  await game.press('btnClose');

  await game.report('The player comes back from his desktop');
  await until('the reward', () => panel().inStage());
  expect(panel().ui.btnDo.label).toBe('领取奖励');
  await game.press('btnDo');
  expect(game.player.diamonds).toBe(200);
  RewardCommonPanel.instance.close();
  expect([panel().ui.btnDo.disabled, panel().ui.taken.visible]).toEqual([true, true]);
  await game.press('btnClose');

  // Taken after the claim: the second start must not send even one more question.
  const before = asked(game);
  await game.report('The player comes back from his desktop');
  await game.step(2000);
  expect([panel().inStage(), PopupQueue.isBusy, asked(game)]).toEqual([false, false, before]);
  game.check();
});

test.each([
  ['tells that it was added', 'agrees', '领取奖励'],
  ['leaves the game and tells nothing', 'is silent', '领取奖励'],
  ['can not add it', 'refuses', '添加桌面'],
] as const)('an app that %s', async (_, mood, label) => {
  const game = await play(meituan, { moods: { 'mt.addShortcut': mood } });
  await game.open(MTAddDesktopPanel, Panel.DESKTOP_SHORTCUT);
  await game.press('btnDo');
  expect(game.text().includes('添加桌面失败')).toBe(mood === 'refuses');
  // Silent apps have added the game too, so this is 1 for them and 0 only for a refusal. The label
  // then has to come from the server's answer, not from the app's.
  game.known.isOnDesktop = Number(mood !== 'refuses');
  await game.report('The game comes back');
  expect(panel().ui.btnDo.label).toBe(label);
});

test('a late answer does not open the dialog again', async () => {
  const game = await play(bilibili, { channel: Channel.PELV14 });
  await game.open(MTAddDesktopPanel, Panel.DESKTOP_SHORTCUT);
  await game.press('btnDo');
  // The answer comes to a closed panel whose `start` is still 'none', as no start from the desktop
  // was told. It is kept, but nothing goes into the queue.
  panel().close();
  await game.step(1000);
  expect([panel().inStage(), PopupQueue.isBusy]).toEqual([false, false]);
});

test('a start from the desktop counts, also when an answer to an earlier question comes in between', async () => {
  const game = await play(bilibili, { channel: Channel.PELV14 });
  panel().changeReward();
  // This answer arrives while `start` is 'to ask'. Only 'asked' may be set back to 'none' by an
  // answer; otherwise the start would be forgotten here and the wait below would fail.
  panel().GC_ADD_DESKTOP_QUERY({ activityId: 1, reward: { id: 1, state: 0, items: [] } });
  await until('the reward', () => panel().inStage());
  expect(asked(game)).toBe(1);
});

test('a start from the desktop also counts when the line was lost in the background', async () => {
  const game = await play(bilibili, { channel: Channel.PELV14 });
  game.known.isOnDesktop = 1;
  turn('connection.cut', '');
  await until('the end of the line', () => !Msg.isConnect);
  // Without a line `greet` in `sideBar` returns before it clears `way`, so the next entry into the
  // city still finds how the player came. The count of 1 shows that the start is not counted
  // twice.
  await game.report('The player comes back from his desktop');
  await until('the way back', () => Msg.isConnect);
  await until('the reward', () => panel().inStage());
  expect(asked(game)).toBe(1);
});
