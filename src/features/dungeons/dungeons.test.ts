import { expect, test } from 'vitest';
import { turn } from '../../../practice/frame';
import { connection } from '../../../practice/frame/server';
import { startGame } from '../../../test/game';
import { ItemConst } from '../../data/ItemConst';
import { CopyDoorInfo, ItemInfo, Msg, set } from '../../uikit/panel';
import { CopyDoor } from './CopyDoor';
import { CopyBuyPanel } from './daily/CopyBuyPanel';
import { CopyDailyPanel } from './daily/CopyDailyPanel';
import { CopyXiuluoPanel } from './weekly/CopyXiuluoPanel';

const TICKET = ItemConst.ITEM_SHIKONGCHIP;
type Game = Awaited<ReturnType<typeof startGame>>;
const sent = (game: Game, message: string) => game.sent.filter(([name]) => name === message);

test('the hall opens with level 20, and its doors tell whom they let in and for how long', async () => {
  const young = await startGame({ player: { lv: 19 } });
  await young.press('btnCopy');
  expect(young.text()).toContain('等级达到20级解锁');
  expect(sent(young, 'CG_COPY_LIST_QUERY')).toEqual([]);

  const game = await startGame({ player: { lv: 24 } });
  await game.press('btnCopy');
  expect(game.text('list[0]')).toMatch(/日常副本[\s\S]*结束倒计时/);
  expect(game.text('list[1]')).toMatch(/修罗战场[\s\S]*25级开启副本/);
  expect(game.faults()).toEqual([]);
  // Whoever asks what a reward is does not enter.
  await game.press('list[0].rewards');
  expect(game.text()).toContain('物品详情');
  expect(CopyDailyPanel.instance.inStage()).toBe(false);
  await game.press('ItemInfoPanel.btnClose');
  const tooYoung = set(new CopyDoorInfo(), { id: 4, bg: 4, openDay: 30, showReward: [] });
  CopyDoor.instance.GC_COPY_LIST_QUERY({ doors: [tooYoung] });
  await game.press('list[0].card');
  // The door says so, and then a word to the player.
  expect(game.text().match(/开服30天开启副本/g)).toHaveLength(2);
});

test('the day’s dungeons are fought, swept and bought again', async () => {
  const game = await startGame({ player: { lv: 36, diamonds: 1000 } });
  await game.press('btnCopy', 'list[0].card');
  expect(game.text('counter.txtCnt')).toBe('2/2');
  // The level that fits the player comes first.
  expect(CopyDailyPanel.instance.ui.list.firstVisible).toBe(2);
  await game.press('list[2].btnFight', 'btnQuick', 'btnFight');
  await game.press('boxRewards');
  expect(game.text('counter.txtCnt')).toBe('1/2');
  await game.press('list[2].btnSweep', 'btnGuide');
  expect(game.text('counter.txtCnt')).toBe('0/2');
  expect(game.control('list[2].btnSweep').disabled).toBe(true);
  await game.press('counter.btnAdd', 'btnAdd', 'btnBuy');
  expect(game.text('counter.txtCnt')).toBe('2/4');
  expect(game.player.diamonds).toBe(900);
  expect(game.control('list[2].btnSweep').disabled).toBe(false);
});

test('what was bought or swept in one dungeon does not count in the one that is seen by then', async () => {
  const game = await startGame();
  const page = await game.open(CopyDailyPanel, (one) => one.show(CopyDailyPanel.TYPE1));
  await game.press('counter.btnAdd');
  const buying = game.press('btnBuy');
  page.show(CopyDailyPanel.TYPE2);
  await buying;
  await game.step(200);
  expect([game.text('txtName'), game.text('counter.txtCnt')]).toEqual(['进阶副本', '2/2']);
  expect(CopyBuyPanel.instance.inStage()).toBe(false);
  await game.press('counter.btnAdd', 'btnBuy');
  expect(sent(game, 'CG_COPY_BUY_CHALLENGE_CNT')).toEqual([
    ['CG_COPY_BUY_CHALLENGE_CNT', 1, 1],
    ['CG_COPY_BUY_CHALLENGE_CNT', 2, 1],
  ]);
});

test('seven stages of the week are fought and swept, on the difficulty that was chosen', async () => {
  const game = await startGame({ player: { lv: 60 } });
  await game.press('btnCopy', 'list[1].card');
  await game.press('list[1].shade');
  expect(game.text()).toContain('请先通关上一级副本难度');
  await game.press('list[0].btnChoose');
  expect(game.text('txtDiff')).toBe('先锋难度');
  await game.press('stars2');
  expect(game.text()).toContain('需要通关前一据点');
  expect(sent(game, 'CG_WEEKACT_POSUI_QUERY').filter(([, stage]) => stage !== 0)).toEqual([]);

  await game.fight('btnFight', 'btnQuick', 'btnFight');
  expect(game.text('txtFree')).toContain('2');
  // The first one can be looked at, but not fought again.
  await game.press('stars0');
  expect([game.control('btnFight').disabled, game.control('btnSweep').disabled]).toEqual([true, true]);
  await game.press('stars1');

  await game.give({ [TICKET]: 20 });
  await game.press('btnSweep', 'stepper.btnAutoAdd', 'btnOK', 'btnFight');
  await game.step(3000);
  // All that the others bring, and nothing is left to be fought.
  expect(game.text('dialogLayer')).toContain('招将令');
  expect([game.text('txtHp'), game.control('btnFight').disabled]).toEqual(['0%', true]);
});

test('what comes late opens nothing over the page where the player is by then', async () => {
  const game = await startGame({ player: { lv: 60 } });
  Msg.CG_WEEKACT_POSUI_DIFF_CHOOSE(1);
  await game.open(CopyXiuluoPanel);
  connection.late = 500;
  await game.press('stars0', 'btnBack');
  const page = await game.open(CopyDailyPanel, (one) => one.show(CopyDailyPanel.TYPE1));
  Msg.CG_COPY_BUY_CHALLENGE_QUERY(CopyDailyPanel.TYPE1);
  await game.step(1000);
  expect([page, CopyXiuluoPanel.instance, CopyBuyPanel.instance].map((one) => one.inStage())).toEqual([
    true,
    false,
    false,
  ]);
});

test('after midnight the dungeons of the new day can be fought', async () => {
  const game = await startGame({ player: { lv: 36 } });
  turn('day.lasts', '30');
  await game.open(CopyDailyPanel, (one) => one.show(CopyDailyPanel.TYPE1));
  await game.fight('list[2].btnFight', 'btnQuick', 'btnFight');
  await game.press('list[2].btnSweep', 'btnGuide');
  expect(game.text('counter.txtCnt')).toBe('0/2');
  await game.step(32_000);
  expect(game.text('counter.txtCnt')).toBe('2/2');
});

test('when the round is over the page asks once, and shows what is new', async () => {
  const game = await startGame();
  Msg.CG_WEEKACT_POSUI_DIFF_CHOOSE(1);
  const page = await game.open(CopyXiuluoPanel);
  const round = {
    difficulty: 1,
    lv: 1,
    freeCnt: 0,
    hp: 0,
    hpMax: 0,
    monsters: [],
    rewards: [],
    costItem: new ItemInfo(),
  };
  const asked = sent(game, 'CG_WEEKACT_POSUI_QUERY').length;
  connection.silent = true;
  page.GC_WEEKACT_POSUI_QUERY({ ...round, nowLv: 3, leftTime: 2 });
  expect([game.text('txtHp'), game.text('txtTime')]).toEqual(['0%', '下个难度刷新：2秒']);
  await game.step(2500);
  page.GC_WEEKACT_POSUI_QUERY({ ...round, nowLv: 8, leftTime: 0 });
  await game.step(5000);
  expect([game.text('txtTime'), page.ui.spNow.children.length]).toEqual(['', 0]);
  expect(sent(game, 'CG_WEEKACT_POSUI_QUERY')).toHaveLength(asked + 1);
});
