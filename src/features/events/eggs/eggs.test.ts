/*
 * Tests the egg page by playing it against the practice server. Presses go to parts by their scene
 * names, game.step lets time pass for the hammer and for late answers, and the checks read the
 * texts, the messages sent and the player's items. The server's connection is shared by the tests,
 * and some of them make it late or let it refuse. The first table tests nextBox alone, without a
 * game.
 */
import { expect, test } from 'vitest';
import { board, eggs } from '../../../../practice/events/draws/eggs';
import { connection, playerOf } from '../../../../practice/frame/server';
import { LUCKY_HAMMER } from '../../../../practice/items/money';
import { day } from '../../../../practice/kit';
import { Panel, startGame } from '../../../../test/game';
import { RewardCommonPanel } from '../../../gamekit/dialogs/RewardCommonPanel';
import { RewardPanel } from '../../../gamekit/dialogs/RewardPanel';
import { nextBox } from './boxes';
import { QMHappyEggPanel } from './QMHappyEggPanel';

/**
 * Pairs each flag with the count its box needs. In the table below 1 is a box waiting to be
 * opened, 2 one already emptied and 0 one not yet reached. There are three counts, so give no more
 * than three flags.
 */
const boxes = (...flags: number[]) => flags.map((flag, i) => ({ flag, maxCnt: [10, 30, 60][i] }));
// A waiting box wins over a later one, even with 35 smashed of 30, and its share stops at 1. Once
// it is emptied the next one counts, from zero and not from the last box: 35 / 60. When all are
// empty the last box stays, and an empty list must not divide by zero.
test.each([
  ['one waits to be opened', boxes(2, 1, 0), 35, { need: 30, isReady: true, share: 1 }],
  ['one is on the way', boxes(2, 2, 0), 35, { need: 60, isReady: false, share: 35 / 60 }],
  ['all are empty', boxes(2, 2, 2), 75, { need: 60, isReady: false, share: 1 }],
  ['nothing has begun', boxes(0, 0, 0), 0, { need: 10, isReady: false, share: 0 }],
  ['there is none', [], 5, { need: 0, isReady: false, share: 0 }],
])('the box that eggs are smashed for: %s', (_, all, smashed, next) => {
  expect(nextBox(all, smashed)).toEqual(next);
});

/**
 * Opens the page with so many hammers. An egg counts as open when its prize is visible, while
 * smashes counts requests, so a tap that was held back on the page can be told from one the server
 * refused.
 */
const start = async (hammers: number) => {
  const game = await startGame({ player: { items: { [LUCKY_HAMMER]: hammers } } });
  const page = await game.open(QMHappyEggPanel, Panel.HAPPY_EGG);
  const open = () => page.ui.eggs.filter(({ prize }) => prize.visible).length;
  const smashes = () => game.sent.filter(([name]) => name === 'CG_ABS_ACT_SMASH_EGG').length;
  return { game, open, smashes };
};

test('without a hammer the free eggs can be smashed, and the next one is refused in words', async () => {
  const { game, open, smashes } = await start(0);
  expect(game.faults()).toEqual([]);
  await game.press('eggs[0]', 'eggs[5]');
  await game.step(1500);
  expect([open(), game.text('txtNext'), game.text('txtFree')]).toEqual([2, '2/5', expect.stringContaining('后+1次')]);
  await game.press('eggs[2]');
  expect(game.text()).toContain('幸运锤不足！');
  // Still two: the third tap was answered on the page and never reached the server.
  expect(smashes()).toBe(2);

  // One more free egg has come, and the same egg that was refused can now be struck.
  eggs.free();
  await game.step(200);
  await game.press('eggs[2]');
  await game.step(1500);
  expect(open()).toBe(3);
});

test('an egg is struck once, however often it is tapped, until it is open or refused', async () => {
  const { game, open, smashes } = await start(4);
  // Answers now take 400 ms, so the next taps fall while the first strike is still under way.
  connection.late = 400;
  await game.pressAtOnce('eggs[3]', 'eggs[3]', 'btnAll.press');
  await game.press('btnConfirm');
  await game.pressAtOnce('eggs[3]', 'eggs[6]');
  // The first request is for egg 3, the second for the seven others together. That one is refused
  // as a whole: only egg 3 is open and all four hammers are left. The taps on eggs 3 and 6 in
  // between sent nothing.
  await game.step(1700);
  // One free egg and four hammers are not enough for seven.
  expect([smashes(), open(), game.player.items[LUCKY_HAMMER]]).toEqual([2, 1, 4]);
  connection.late = 0;
  // The refusal must release the eggs it had held, so this tap sends the third request and opens
  // the second egg.
  await game.press('eggs[6]');
  await game.step(1500);
  expect([smashes(), open()]).toEqual([3, 2]);
});

test('all eggs at once, a new board, and what many of them bring besides', async () => {
  const { game, open } = await start(20);
  await game.press('btnAll.press', 'btnConfirm');
  await game.step(2500);
  expect([open(), game.player.items[LUCKY_HAMMER], game.text('btnAll.price')]).toEqual([8, 12, '×0']);
  await game.press('btnRefresh');
  expect(open()).toBe(0);
  await game.press('btnBox');
  expect(game.faults()).toEqual([]);
  await game.press('tasks[0].claim.take');
  RewardCommonPanel.instance.close();
  // The claimed box was row 0 and is now row 4, since taking it sorts it behind the others.
  expect(game.text('tasks[4]')).toContain('已领取');
  await game.press('btnClose');
  expect(game.text('txtNext')).toBe('8/15');
  await game.press('btnPreview');
  expect(game.faults()).toEqual([]);
  RewardPanel.instance.close();

  // The next carnival has all of it once more.
  for (let passed = 0; passed < 7; passed++) day.next();
  await game.press('btnRefresh');
  expect(game.text('txtNext')).toBe('0/5');
});

test('eggs that have no place on the board are smashed with the others', async () => {
  const { game, open } = await start(20);
  // Two eggs without a place on the board are added on the server. The price counts them, 8 + 2 =
  // 10, while only the eight on the board can be seen to open.
  board(playerOf('test')).eggs.push(-1, -1);
  eggs.free();
  await game.step(200);
  expect(game.text('btnAll.price')).toBe('×10');
  for (let passed = 0; passed < 2; passed++) {
    await game.press('btnAll.press', 'btnConfirm');
    await game.step(2500);
    expect([open(), game.text('btnAll.price')]).toEqual([8, '×0']);
    await game.press('btnRefresh');
  }
});

test('the odds can be read', async () => {
  const { game } = await start(0);
  await game.press('btnGailv');
  expect(game.text('CommonHelpPanel')).toMatch(/元宝×1888 \(1%\)/);
});

test('when all free eggs are there, nobody asks for the next one', async () => {
  const { game } = await start(0);
  const asked = () => game.sent.filter(([name]) => name === 'CG_ABS_ACT_DETAIL_QUERY').length;
  // Opening the page may ask by itself, so the count is compared with what it was here and not
  // with zero.
  const before = asked();
  await game.step(5000);
  expect(asked()).toBe(before);
});

test.each([
  ['refuses', () => Object.assign(connection, { refuse: '活动已结束' })],
  ['is gone', () => connection.cut()],
])('when the server %s while the hammer falls, the egg is whole and can be struck again', async (_, happen) => {
  const { game, open } = await start(4);
  connection.late = 400;
  await game.pressAtOnce('eggs[1]');
  // The strike is sent but its answer is 400 ms away, so the refusal or the cut meets it halfway.
  happen();
  await game.step(4000);
  // The connection is set right again before the page is opened, or the second strike would be
  // late or refused as well.
  Object.assign(connection, { late: 0, refuse: '' });
  // A lost line leads back into the city.
  await game.open(QMHappyEggPanel, Panel.HAPPY_EGG);
  const { cracks } = QMHappyEggPanel.instance.ui.eggs[1];
  expect(cracks.visible).toBe(false);
  await game.press('eggs[1]');
  await game.step(1500);
  expect(open()).toBe(1);
});
