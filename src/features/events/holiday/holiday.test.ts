/*
 * Plays the holiday pages against the practice server: tasks, making, opening boxes, dresses,
 * chances and messages for other pages. Time moves by `game.step`, so what is late or still at
 * work can be looked at halfway.
 */
import { expect, test } from 'vitest';
import { making } from '../../../../practice/events/holidays/holidayMaking';
import { connection } from '../../../../practice/frame/server';
import { LANTERN_PAPER, SNOWBALL } from '../../../../practice/items/money';
import { Panel, startGame } from '../../../../test/game';
import { RewardCommonPanel } from '../../../gamekit/dialogs/RewardCommonPanel';
import { deliver } from '../../../net/receive';
import { hostOf } from '../host/hosts';
import { ChristmasNewPanel } from './ChristmasNewPanel';
import { ChristmasNewRewardPanel } from './ChristmasNewRewardPanel';
import { HappyNewYearPanel } from './HappyNewYearPanel';
import { dressOf } from './themes';

const gains = () => RewardCommonPanel.instance;

test('presents are made once for each tap that counts, until all boxes are open', async () => {
  const game = await startGame({ player: { items: { [SNOWBALL]: 116 } } });
  const open = () => game.open(ChristmasNewPanel, Panel.CHRISTMAS);
  const { ui } = await open();
  expect(game.faults()).toEqual([]);
  await game.press('tasks[0]');
  gains().close();
  // The first task adds 5 to the 116.
  expect([game.player.items[SNOWBALL], ui.tasks[0].imgGet.visible]).toEqual([121, true]);
  await game.press('tasks[1]');
  expect(game.text('RewardPanel')).toContain('10');
  await game.press('RewardPanel.btnClose');

  // Answers now take 300, so all three presses are made before the first is answered. The count of
  // X10 proves that one of them went through.
  connection.late = 300;
  await game.pressAtOnce('btnTen.press', 'btnOne.press', 'btnTen.press');
  await game.step(1000);
  // The count is already new while the maker still works and the gains are held back.
  expect([gains().inStage(), ui.maker.action, game.text('txtMakeCnt')]).toEqual([false, 'make', 'X10']);
  // By 3500 in all the work is over and ten items are shown.
  await game.step(2500);
  connection.late = 0;
  expect([gains().inStage(), gains().ui.panel.items.length]).toEqual([true, 10]);
  gains().close();
  // Whoever comes back finds nobody at work.
  await game.press('btnTen.press');
  // Leaves in the middle of the work, then waits out the rest of it with the page closed.
  await game.step(500);
  hostOf(Panel.EVENTS_5000).close();
  await game.step(2600);
  gains().close();
  await open();
  expect(ui.maker.action).toBe('idle');
  for (let i = 0; i < 10; i++) {
    await game.press('btnTen.press');
    // Long enough for the work to end, so the next press isn't swallowed by it.
    await game.step(2600);
    gains().close();
  }
  for (let i = 0; i < 6; i++) {
    await game.press(`gifts[${i}]`);
    gains().close();
  }
  expect(ui.gifts.every(({ imgGet }) => imgGet.visible)).toBe(true);
  await game.press('btnTen.press');
  // Twelve tens were made by now, hence X120. The thirteenth is refused for want of items, and the
  // maker must not start on it.
  expect([game.text(), game.text('txtMakeCnt'), ui.maker.action]).toEqual([
    expect.stringContaining('道具不足'),
    'X120',
    'idle',
  ]);
});

test('each holiday comes in its own dress, and says what it makes', async () => {
  // Chosen before the game starts, and the url names the same holiday.
  making.which = 'nation';
  const game = await startGame({ player: { items: { [LANTERN_PAPER]: 9 } }, url: '?holidays.which=nation' });
  const { ui } = await game.open(HappyNewYearPanel, Panel.NEW_YEAR);
  // 50 is the first y of `arch`; with `bow` it would be -123.
  expect([game.text('btnTen'), ui.gifts[0].y, ...game.faults()]).toEqual([expect.stringContaining('10盏彩灯'), 50]);
  await game.press('btnTen.press');
  await game.step(2600);
  gains().close();
  expect([game.text('txtMakeCnt'), game.player.items[LANTERN_PAPER]]).toEqual(['10', 0]);
  await game.press('btnYL');
  const chances = ChristmasNewRewardPanel.instance.ui.list.rows.map(({ txtChance }) =>
    Number.parseFloat(txtChance.text),
  );
  // `parseFloat` drops the percent sign. The sum is compared exactly, so the chances as shown,
  // after rounding, have to make 100.
  expect([game.text('list[2]'), chances.reduce((sum, one) => sum + one), ...game.faults()]).toEqual([
    expect.stringContaining('12.50%'),
    100,
  ]);
  // 9 has no dress, and `toBe` asks for the very object that 7 has.
  expect(dressOf(9)).toBe(dressOf(7));
});

test('a holiday that has no page of its own is told on the one for Christmas', async () => {
  const game = await startGame();
  await game.open(ChristmasNewPanel, Panel.CHRISTMAS);
  const empty = { tasks: [], gifts: [], costs: [] };
  // 5061 is the id of neither page, and yet the open Christmas page takes the count.
  deliver('GC_HOLIDAY_QUERY', { ...empty, panelId: 5061, count: 33, theme: 1 });
  await game.step(100);
  expect(game.text('txtMakeCnt')).toBe('X33');
  // This one belongs to the other page, so X33 has to stay.
  deliver('GC_HOLIDAY_QUERY', { ...empty, panelId: Panel.NEW_YEAR, count: 44, theme: 7 });
  await game.step(100);
  expect(game.text('txtMakeCnt')).toBe('X33');
});
