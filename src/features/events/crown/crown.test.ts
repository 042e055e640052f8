/*
 * Plays the crown event against the practice server: the wait for the start, a server that lags
 * behind, one contest after another, leaving early, and the two boards. Each test starts a game of
 * its own with contests of the kind arena. Where the exact answer matters it is delivered by hand,
 * and game.step lets the time pass.
 */
import { expect, test } from 'vitest';
import { turn } from '../../../../practice/frame';
import { connection } from '../../../../practice/frame/server';
import { Panel, startGame } from '../../../../test/game';
import { deliver } from '../../../net/receive';
import { KfextactRankInfo } from '../../../net/records';
import { PanelManager } from '../../../uikit/panels/PanelManager';
import { KFCrownBoardPanel, KFCrownTopupBoardPanel } from './crownBoards';
import { OpenActRankRewardKFCrownPanel } from './crownRanks';
import { KFCrownADFightPanel } from './KFCrownADFightPanel';
import { KFCrownADPrePanel } from './KFCrownADPrePanel';
import { KFCrownEnterPanel } from './KFCrownEnterPanel';

type Game = Awaited<ReturnType<typeof startGame>>;
/**
 * How often the contest has been asked for since the game began, to catch a page that asks too
 * much.
 */
const asked = (game: Game) => game.sent.filter(([name]) => name === 'CG_KFEXTACT_QUERY').length;
/**
 * What the answers made by hand have in common; state and leftTime are added where they are
 * delivered.
 */
const told = { actType: 1, unused: 0, panelId: 1, openText: '', unused2: [] };
/**
 * The text goes on the end of the address, so '&contests.start=60' gives a contest that starts in
 * 60 seconds.
 */
const begin = (more = '') => startGame({ url: `?contests.kind=arena${more}` });

test('a minute before its start the contest is waited for, begins once by itself, and can be joined', async () => {
  const game = await begin('&contests.start=60');
  await game.open(KFCrownADPrePanel, Panel.CROWN);
  expect(game.faults()).toEqual([]);
  await game.press('btnGo');
  expect(game.text()).toContain('稍等一下，活动马上开始了');
  expect(asked(game)).toBe(1);
  // Ten seconds past the start.
  await game.step(70_000);
  expect([KFCrownADPrePanel.instance.inStage(), KFCrownADFightPanel.instance.inStage()]).toEqual([false, true]);
  // The first query, and at most two more around the start.
  expect(asked(game)).toBeLessThanOrEqual(3);
  const before = asked(game);
  await game.step(30_000);
  expect(asked(game)).toBe(before);
  expect(game.faults()).toEqual([]);
  await game.press('btnGo');
  expect(PanelManager.getPanel(Panel.LEAGUE)?.inStage()).toBe(true);
});

test('when the server is a moment behind, nothing covers the page, and it asks now and then', async () => {
  const game = await begin();
  await game.open(KFCrownADFightPanel, Panel.CROWN);
  // Silenced, so that the answers that count are the ones delivered below.
  connection.silent = true;
  const before = asked(game);
  for (let i = 0; i < 4; i++) {
    // State 1 is not started, and leftTime 0 lies within the 3 seconds in which the page asks
    // again instead of bringing up the countdown. A step of 3500 leaves room for that one query,
    // so four rounds give about four.
    deliver('GC_KFEXTACT_QUERY', { ...told, state: 1, leftTime: 0 });
    await game.step(3500);
  }
  expect(KFCrownADPrePanel.instance.inStage()).toBe(false);
  expect(asked(game) - before).toBeLessThanOrEqual(5);
});

test('the next contest follows on the same page, which goes when there is none', async () => {
  const game = await begin();
  await game.open(KFCrownADFightPanel, Panel.CROWN);
  const outlast = async () => {
    // State 2 is running with 2 seconds left, so the 4 seconds that follow take in the end and the
    // question for the next contest.
    deliver('GC_KFEXTACT_QUERY', { ...told, state: 2, leftTime: 2 });
    await game.step(4000);
    return KFCrownEnterPanel.instance.inStage();
  };
  expect([await outlast(), game.text('txtEnd')]).toEqual([true, expect.stringContaining('时')]);
  // From here on there is no contest to follow, so the same end closes the event.
  turn('contests.kind', 'none');
  expect(await outlast()).toBe(false);
  await game.press('btnBag');
});

test('leaving the countdown leaves the event', async () => {
  const game = await begin('&contests.start=600');
  await game.open(KFCrownADPrePanel, Panel.CROWN);
  await game.press('btnClose');
  await game.step(2000);
  expect([KFCrownADPrePanel, KFCrownEnterPanel].map(({ instance }) => instance.inStage())).toEqual([false, false]);
  // An answer that comes when he has gone opens nothing.
  connection.late = 500;
  PanelManager.open(Panel.CROWN);
  // Answers are 500 late by now, so after 300 the event is closed while its answer is still on the
  // way.
  await game.step(300);
  KFCrownEnterPanel.instance.close();
  await game.step(2000);
  expect(KFCrownADPrePanel.instance.inStage()).toBe(false);
});

test('both boards stand under their tabs, and what is told of the fantasy land changes none of them', async () => {
  const game = await begin();
  await game.open(KFCrownBoardPanel, Panel.CROWN_RANKING);
  expect(game.faults()).toEqual([]);
  const name = game.text('podium.first.txtName');
  // The server stands in the value, as in [S12], and is kept out of the name.
  expect([name, game.text('podium.first.txtValue')]).toEqual([
    expect.not.stringContaining(']'),
    expect.stringMatching(/^\[S\d+\]$/),
  ]);
  await game.press('btnRank');
  // The faults are spread into the list, so a lone true also says that there were none.
  expect([OpenActRankRewardKFCrownPanel.instance.inStage(), ...game.faults()]).toEqual([true]);
  OpenActRankRewardKFCrownPanel.instance.close();
  // Board type 0 is the one on show, so it is actType 4, the fantasy land, that keeps this empty
  // list from replacing the names.
  deliver('GC_KFEXTACT_BOARD_QUERY', {
    boardType: 0,
    actType: 4,
    ranks: [],
    ownRank: new KfextactRankInfo(),
    leftTime: 9,
    unused: '',
    ownText: '',
    rewards: [],
  });
  await game.step(100);
  expect(game.text('podium.first.txtName')).toBe(name);
  await game.press('tabs[2]');
  expect([KFCrownTopupBoardPanel.instance.inStage(), ...game.faults()]).toEqual([true]);
  // The wording that paidPrize gives when showPriceType is not 1.
  expect(game.text('race.prizes[0]')).toContain('元以上可上榜');
});
