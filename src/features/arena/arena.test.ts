import { expect, test } from 'vitest';
import { league } from '../../../practice/arena/league';
import { arena } from '../../../practice/arena/settings';
import { trial } from '../../../practice/arena/trial';
import { armyOf } from '../../../practice/fight/lineups';
import { turn } from '../../../practice/frame';
import { connection, playerOf } from '../../../practice/frame/server';
import { Panel, startGame } from '../../../test/game';
import { until } from '../../../test/time';
import { Combat } from '../../data/Combat';
import { ItemConst } from '../../data/ItemConst';
import { RoleData } from '../../uikit/panel';
import { LineupPanel } from '../lineup/LineupPanel';
import { MailPanel } from '../mail/MailPanel';
import { JingJiDoor } from './hall/JingJiDoor';
import { ChooseEnemyPanel } from './league/ChooseEnemyPanel';
import { QunYingJJPanel } from './league/QunYingJJPanel';
import { QunYingRewardPanel } from './league/QunYingRewardPanel';
import { JJTeamFightDetailPanel } from './servers/JJTeamFightDetailPanel';
import { JunZhuAdjustPanel } from './trial/JunZhuAdjustPanel';
import { JunZhuChangePanel } from './trial/JunZhuChangePanel';
import { JunZhuEnemyPanel } from './trial/JunZhuEnemyPanel';
import { JunZhuJJPanel } from './trial/JunZhuJJPanel';
import { JunZhuRankPanel } from './trial/JunZhuRankPanel';

const TICKET = ItemConst.ITEM_JJC_TICKET_ID;
const areOpen = (...panels: readonly { instance: { inStage(): boolean } }[]) =>
  panels.map(({ instance }) => instance.inStage());

test('a player climbs from no rank at all to the top of the league', async () => {
  const game = await startGame();
  await game.press('house301', 'btnQy');
  expect(game.text('own')).toContain('未上榜');
  for (let fights = 0; fights < 40 && game.text('podium.first.txtName') !== 'test'; fights++) {
    await game.press('btnCombat', 'scroll[0].btnFight');
    if (!fights) await game.press('btnQuick');
    await game.fight('btnFight');
  }
  expect(game.text('podium.first.txtName')).toBe('test');

  // Somebody takes revenge while the player looks on.
  turn('arena.attack', '');
  await game.press('btnRecord');
  const last = game.text('scroll[0].txtName');
  await game.fight('scroll[0].btnRecord');
  expect(areOpen(QunYingJJPanel)).toEqual([true]);
  expect(game.text('scroll[0].txtName')).toBe(last);
  expect(game.faults()).toEqual([]);
});

/** The heroes of each team, in the order in which the teams fight. */
const teams = (type: number) => armyOf(playerOf('test'), type).map(({ heros }) => heros.map(({ id }) => id).join());

test('three teams change their order, defend and attack in it, and can be seen again', async () => {
  const game = await startGame();
  // Whoever comes for the first time says who defends.
  await game.press('house301', 'btnJz', 'btnNext', 'btnNext', 'btnSave', 'btnDefind');
  const [first, second, third] = teams(Combat.LORD_TRIAL_LINEUP);
  await game.press('lines[0].btnChange', 'lines[2].btnChange', 'btnComfire');
  expect(teams(Combat.LORD_TRIAL_LINEUP)).toEqual([third, second, first]);

  await game.press('btnClose', 'btnCombat', 'scroll[2].btnFight');
  const before = teams(Combat.LORD_TRIAL);
  await game.press('btnChangeTeam', 'pairs[0].btnChange', 'pairs[1].btnChange', 'btnComfire');
  // The line-up below has heard of it, and does not send the old order with the fight.
  await game.fight('btnQuick', 'btnNext', 'btnNext', 'btnFight');
  expect(teams(Combat.LORD_TRIAL)).toEqual([before[1], before[0], before[2]]);
  expect(areOpen(JunZhuJJPanel, JunZhuEnemyPanel)).toEqual([true, true]);

  // Every way back leads through the hall.
  await game.press('btnClose', 'btnClose');
  expect(areOpen(JingJiDoor)).toEqual([true]);
  await game.press('btnJz');
  await game.fight('btnRecord', 'scroll[0].btnRecord', 'scroll[1].btnRecord');
  expect(areOpen(JunZhuJJPanel, JJTeamFightDetailPanel)).toEqual([true, true]);
  expect(game.text('scroll[2].txtNo')).toBe('队伍3');
  await game.press('btnClose', 'btnClose');
  expect(areOpen(JingJiDoor)).toEqual([true]);
  expect(game.faults()).toEqual([]);
});

test('an order that was refused can be saved again, and a lost line takes no later line-up away', async () => {
  const game = await startGame();
  await game.open(JunZhuChangePanel, (dialog) => dialog.show(RoleData.roleBase));
  const [first, second] = teams(Combat.LORD_TRIAL_LINEUP);
  connection.refuse = '不行';
  await game.press('lines[0].btnChange', 'lines[1].btnChange', 'btnComfire');
  connection.refuse = '';
  await game.press('btnComfire');
  expect(teams(Combat.LORD_TRIAL_LINEUP).slice(0, 2)).toEqual([second, first]);
  JunZhuChangePanel.instance.close();

  const toFight = () => game.open(LineupPanel, (lineup) => lineup.show(Combat.LORD_TRIAL, 'crowd130'));
  await toFight();
  await game.press('btnChangeTeam');
  expect(areOpen(JunZhuAdjustPanel)).toEqual([true]);
  connection.cut();
  await until('the city', () => game.sent.filter(([name]) => name === 'CG_ENTER_CITY_OK').length > 1);
  await game.step(1000);
  await toFight();
  expect(areOpen(JunZhuAdjustPanel)).toEqual([false]);
});

test('every way to the arena leads there', async () => {
  const game = await startGame();
  await game.open(JingJiDoor, Panel.ARENA);
});

test('who may not fight reads why', async () => {
  const game = await startGame({ player: { items: {} } });
  Object.assign(arena, { lv: 40, free: 0 });
  turn('arena.trial.next', '');
  await game.press('house301', 'btnQy');
  expect(game.text()).toContain('40级开启');
  await game.press('btnJz');
  expect(game.text()).toContain('活动未开始');
  turn('arena.trial.next', '');
  arena.lv = 10;
  await game.press('btnBack', 'house301', 'btnQy', 'btnCombat', 'scroll[0].btnFight');
  expect(areOpen(ChooseEnemyPanel, LineupPanel)).toEqual([true, false]);
  expect(game.text()).toContain('挑战书不足');
  // New opponents take their time.
  await game.press('btnRefresh');
  expect(game.text()).toMatch(/[1-5]秒后刷新/);

  // Here the first fight of the day is free.
  await game.press('btnClose', 'btnClose', 'btnJz', 'btnNext', 'btnNext', 'btnSave', 'btnCombat', 'scroll[0].btnFight');
  await game.fight('btnQuick', 'btnNext', 'btnNext', 'btnFight');
  await game.give({ [TICKET]: -(game.player.items[TICKET] ?? 0) });
  await game.press('scroll[0].btnFight');
  expect(game.text()).toContain('竞技场门票不足');
});

test('what comes late belongs to somebody else, and is not shown', async () => {
  const game = await startGame();
  const { send } = playerOf('test');
  const teamOf = (id: number) => [{ defence: [{ id, index: 1 }] }];
  const lord = { kind: 1, name: '', teams: teamOf(201_001) };
  await game.open(JunZhuChangePanel, (dialog) => dialog.show(RoleData.roleBase));
  const own = game.text('lines[0]');
  send.GC_JJC_CROSS_TARGET_DETAIL({ ...lord, uuid: 'crowd130' });
  await game.step(100);
  // These could be saved as the player's own.
  expect(game.text('lines[0]')).toBe(own);

  await game.open(QunYingRewardPanel);
  await game.press('tabs.item1');
  const season = game.text('tiers');
  send.GC_JJC_DAY_REWARD_QUERY({ type: 1, rewards: [] });
  await game.step(100);
  expect(game.text('tiers')).toBe(season);
});

test('a season ends before the eyes of its winner, pays by mail, and the next one begins with nobody’s victories', async () => {
  const game = await startGame();
  turn('arena.league.next', '');
  turn('arena.league.lasts', '30');
  const lead = { isRanked: true, jifen: 9000 };
  Object.assign(league.stateOf(playerOf('test')), lead);
  await game.press('house301', 'btnQy');
  expect(game.text('podium.first.txtName')).toBe('test');
  await game.step(30_000);
  expect(game.text('txtTime')).toMatch(/^赛季结束倒计时：(2\d|30)秒/);
  expect(game.text('own')).toContain('未上榜');
  await game.press('btnClose', 'btnBack', 'btnMail', 'listPanel[0]');
  expect(game.text('txtLetterTitle')).toBe('群英联赛赛季奖励');

  Object.assign(trial.stateOf(playerOf('test')), lead);
  MailPanel.instance.close();
  turn('arena.trial.next', '');
  await game.press('house301', 'btnJzslRank');
  expect(game.text('ranks[0]')).toContain('test');
  JunZhuRankPanel.instance.close();
  expect(game.text()).toContain('新赛季开始倒计时：');
  expect(game.faults()).toEqual([]);
});
