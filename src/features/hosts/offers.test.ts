/*
 * Tests what the hosts offer around the game: side bar, club button, drawer of games, download
 * reward, follow panel and notice of a move. Hosts are played by stubbed globals, replaced
 * adapters or a practice page, while the practice server answers the messages. Global, settings
 * and adapters decide what is offered, so each test sets them before it opens the panel concerned.
 */
import { afterEach, expect, test, vi } from 'vitest';
import { playerOf, turn } from '../../../practice/frame';
import { publisherPage } from '../../../practice/hosts/publisherPage';
import { Panel, startGame } from '../../../test/game';
import { beginInHost, playInHost } from '../../../test/inHost';
import { until } from '../../../test/time';
import { ServerMainPanel } from '../../boot/login/ServerMainPanel';
import { Channel, HostKind } from '../../boot/platform/codes';
import { logics } from '../../boot/platform/hooks';
import { settings } from '../../boot/platform/settings';
import { PopupQueue } from '../../data/PopupQueue';
import { stage } from '../../engine/stage';
import { RewardCommonPanel } from '../../gamekit/dialogs/RewardCommonPanel';
import { Alert, Global, PanelManager, set } from '../../uikit/panel';
import { follow } from '../../uikit/panels/mainButtons';
import { MainScreen } from '../city/main/MainScreen';
import { GuideManager } from '../guide/GuideManager';
import { ChangeName1st } from '../profile/ChangeName1st';
import { GameClubPanel } from './club/GameClubPanel';
import { FocusPanel } from './following/FocusPanel';
import { gamesIn } from './games/gamesIn';
import { ConvertTiktokPanel } from './moving/ConvertTiktokPanel';
import { DyRecommendPanel } from './sidebar/DyRecommendPanel';

const { screenWidth, screenHeight } = stage;
/**
 * A copy, since the tests overwrite entries of logics itself.
 */
const adapters = { ...logics };
// Globals, screen size and adapters outlive a single test and would change the next one.
afterEach(() => {
  vi.unstubAllGlobals();
  stage.fitScreen(screenWidth, screenHeight);
  for (const kind of Object.values(HostKind)) logics[kind] = adapters[kind];
});

test('the way through the app’s side bar is told as it is in each build', async () => {
  const game = await startGame();
  const showGameRecommend = vi.fn();
  for (const [GLOBAL_PF, GAME_PLATFORM, step, picture] of [
    [HostKind.BILI_MINI_GAME, Channel.PELV8, '2.在【最近】栏目中即可找到最近使用的小程序', 'pelv14.png'],
    [HostKind.DY_MINI_GAME, Channel.PELV8, '2.点击Brastel', 'pelv8.jpg'],
    [HostKind.DY_MINI_GAME, Channel.DOMBI, '2.点击Quorrin', 'dombi.png'],
    [HostKind.DY_MINI_GAME, Channel.ZU_XYX, '第二步：点击Quorrin', 'dombi.png'],
  ]) {
    // Host and channel are set before the panel opens, because its text and picture depend on
    // both: one host appears here with three channels and two pictures.
    set(Global, { GLOBAL_PF, GAME_PLATFORM });
    logics[GLOBAL_PF] = { showGameRecommend };
    const { ui } = await game.open(DyRecommendPanel, () => follow('btnTuiJian'));
    expect([game.text('txtStep'), ui.imgEntry.skin]).toEqual([step, `res/image/cn/dySideBar/${picture}`]);
    await game.press('btnGo');
    expect(DyRecommendPanel.instance.inStage()).toBe(false);
  }
  // One call for each of the four builds, so each press of btnGo reached the adapter once.
  expect(showGameRecommend).toHaveBeenCalledTimes(4);
});

test('the app’s button into the club is only there while nothing lies over the panel’s own', async () => {
  const game = await startGame();
  Global.GLOBAL_PF = HostKind.WX_MINI_GAME;
  stage.fitScreen(1080, 1920);
  const told: string[] = [];
  // Stands in for the host's own button and writes down each show and hide in order.
  const gameClub = vi.fn((_: object) => ({ show: () => told.push('show'), hide: () => told.push('hide') }));
  vi.stubGlobal('wx', { getSystemInfoSync: () => ({ screenWidth: 1080 }) });
  vi.stubGlobal('mini_sdk', { gameClub });
  const open = () => game.open(GameClubPanel, Panel.GAME_CLUB);
  await open();
  await game.step(500);
  const style = { left: 589.5, top: 1140, width: 369, height: 210 };
  expect(gameClub.mock.calls).toEqual([[{ image: 'images/blank.png', icon: 'light', style }]]);
  expect(told).toEqual(['show']);
  // An alert over the panel must hide the host's button, and closing the alert must bring it back.
  Alert.show('...');
  await game.step(500);
  expect(told).toEqual(['show', 'hide']);
  await game.press('btnConfirm');
  await game.step(500);
  GameClubPanel.instance.close();
  // No step lies between close() and this check, so closing has to hide the button at once.
  expect(told).toEqual(['show', 'hide', 'show', 'hide']);

  // On a screen that was turned it lies elsewhere.
  stage.fitScreen(720, 1560);
  await open();
  await game.step(500);
  // Two calls in all: the alert hid and showed the first button without making another, and
  // opening on the new screen size made the second.
  expect([gameClub.mock.calls.length, told.at(-1)]).toEqual([2, 'show']);
});

test('the drawer has the games that can be shown and played, in one publisher’s builds', async () => {
  // Just the first entry is complete. The second has no picture, the third no appid, and 7 is no
  // object.
  const list = [{ appid: 'a', path: 'p', cdnurl: 'https://x/1.png' }, { appid: 'b' }, { cdnurl: 'https://x/2.png' }, 7];
  expect(gamesIn(JSON.stringify({ adexpList: list }))).toEqual([{ appId: 'a', path: 'p', picture: 'https://x/1.png' }]);
  // A page instead of JSON, a missing list, null, and a list that is no array all give no games
  // and throw nothing.
  for (const reply of ['<html>', '{}', 'null', '{"adexpList":{}}']) expect(gamesIn(reply)).toEqual([]);

  const game = await startGame();
  const navigateToMiniProgram = vi.fn();
  vi.stubGlobal('wx', { navigateToMiniProgram });
  settings.recommendations = 'http://practice';
  // The main screen is opened anew after each change of channel, before its text is checked.
  const comeBack = async () => {
    MainScreen.instance.close();
    await game.open(MainScreen);
  };
  set(Global, { GLOBAL_PF: HostKind.WX_MINI_GAME, GAME_PLATFORM: Channel.KP });
  await comeBack();
  expect(game.text()).not.toContain('好游推荐');
  Global.GAME_PLATFORM = Channel.PARDOMEL;
  await comeBack();
  // Index 1 is the second game, which is why game2 is expected below.
  await game.press('btnShow', 'games[1]');
  expect(navigateToMiniProgram.mock.calls).toEqual([[{ appId: 'game2', path: 'pages/main' }]]);
  // The drawer must still open after it has been shut.
  await game.press('btnHide', 'btnShow');
});

test('whoever gets the client for computers is rewarded for it, once', async () => {
  const game = await beginInHost(publisherPage, { channel: Channel.ZUHF, player: { diamonds: 0 } });
  await until('the login screen', () => ServerMainPanel.instance.inStage());
  await game.press('btnEnter');
  await game.arrive();
  await game.step(1000);
  // Queued popups lie over the main screen, so they are closed one after another until its buttons
  // can be pressed.
  while (PopupQueue.isBusy) await game.press('btnClose');
  await game.press('btnH5Download', 'btnDo');
  // The download goes through the page, under the name that WebHost.startH5Download uses.
  expect(game.names().at(-1)).toBe('startMicroDownload');
  await game.press('btnH5Get', 'btnDo');
  RewardCommonPanel.instance.close();
  await game.step(500);
  const { btnH5Download, btnH5Get } = MainScreen.instance.ui;
  // Once the reward is taken, both the download and the claim button are gone.
  expect([game.player.diamonds, btnH5Download.visible, btnH5Get.visible]).toEqual([200, false, false]);
  game.host.leave();
});

test('offers of the host wait until a newcomer is led no more', async () => {
  const game = await playInHost(publisherPage, { isNewcomer: true });
  await game.step(3000);
  // Naming the character comes first; the offer to follow has to wait although time has passed.
  expect([ChangeName1st.instance.inStage(), FocusPanel.instance.inStage()]).toEqual([true, false]);
  ChangeName1st.instance.close();
  // The name dialog is closed and the guide ended before the offer may appear.
  GuideManager.end();
  await game.step(2000);
  expect(FocusPanel.instance.inStage()).toBe(true);
});

test('the notice of a move shows what the server has chosen, and asks nothing when there is none', async () => {
  const game = await startGame();
  // The host is set on the server's player, since it is the server that chooses the notice.
  playerOf('test').host = HostKind.WX_MINI_GAME;
  turn('moving.notice', '2');
  await game.open(ConvertTiktokPanel, Panel.MIGRATION_NOTICE);
  expect(ConvertTiktokPanel.instance.ui.imgNotice.skin).toContain('convertTiktok2.png');
  await game.press('btnClose');
  turn('moving.notice', '0');
  PanelManager.open(Panel.MIGRATION_NOTICE);
  await game.step(500);
  // The last message is still the question for the list of events. With no notice in it, the
  // panel's own query is not sent after it.
  expect(game.sent.at(-1)).toEqual(['CG_YUNYING_GROUP_LIST', Panel.MIGRATION_NOTICE]);
});
