/*
 * Checks the treasure rings, first the bare arithmetic of the light's run and then both panels in
 * a running game against the practice server. The panel tests set the luck or the delay of the
 * server, press buttons and step the clock, so they can look at the moments between a draw and its
 * result. Those moments matter most here: payment is visible at once, but the prize must stay
 * untold until the light has arrived.
 */
import { expect, test } from 'vitest';
import { treasureLuck } from '../../../../practice/events/draws/treasures';
import { connection } from '../../../../practice/frame/server';
import { Panel, startGame } from '../../../../test/game';
import { ItemConst } from '../../../data/ItemConst';
import { RewardCommonPanel } from '../../../gamekit/dialogs/RewardCommonPanel';
import { CommonHelpPanel } from '../../../gamekit/tips/CommonHelpPanel';
import { RewardSuccessPanel } from '../../draws/RewardSuccessPanel';
import { hostOf } from '../host/hosts';
import { DragonTreasurePanel } from './DragonTreasurePanel';
import { DragonTreasurePanel2 } from './DragonTreasurePanel2';
import { oldRun, run } from './ring';

const { ITEM_DRAGON_BALL: BALL, ITEM_DRAGON_BALL2: PEARL, ITEM_TREASYRE_POINTS: COIN } = ItemConst;
const cards = () => RewardSuccessPanel.instance;
/** The first touch turns all cards over. */
const putAway = () => {
  cards().close();
  cards().close();
};

// The newer ring follows the last hit: 16 ends on cell 15 after 2 * 16 + 15 = 47 ticks, and ten
// prizes ending with 7 give cell 6 after 38. The old one ends on 21 % 16 = 5 whatever was hit. A
// first hit of 0 counts as no hit at all.
test.each([
  ['nothing', [], [1, undefined], [1, undefined]],
  ['nobody knows what', [0], [1, undefined], [1, undefined]],
  ['the first prize', [1], [22, 5], [32, 0]],
  ['the last prize', [16], [22, 5], [47, 15]],
  ['ten prizes', [3, 9, 16, 1, 1, 1, 4, 4, 4, 7], [22, 5], [38, 6]],
])('the light runs to %s', (_, hits, old, now) => {
  const told = ({ ticks, end }: ReturnType<typeof run>) => [ticks, end];
  expect([told(oldRun(hits)), told(run(hits))]).toEqual([old, now]);
});

test('the pearl races to what was won, and until it is there nothing tells what that is', async () => {
  const game = await startGame({ player: { items: { [PEARL]: 11 } } });
  // Hits are counted from 1, so slot 5 must light up index 4 below.
  treasureLuck.slot = 5;
  const ring = await game.open(DragonTreasurePanel2, Panel.DRAGON_TREASURE_307);
  expect(game.faults()).toEqual([]);
  await game.press('btnTanhao');
  expect(game.text('CommonHelpPanel')).toContain('稀有宝物的概率为3.2%');
  CommonHelpPanel.instance.close();
  await game.press('btnRecord');
  expect(game.text('records')).toBe('您还未加入寻宝之旅哦~');
  connection.late = 300;
  // Three presses before any answer may cost only one draw, hence 10 of 11 pearls left.
  await game.pressAtOnce('btnOnce.press', 'btnTen.press', 'btnOnce.press');
  await game.step(1500);
  // The pearl has been paid by now, but neither the records nor the cards may give the result
  // away.
  expect([game.text('records'), cards().inStage(), game.player.items[PEARL]]).toEqual([
    '您还未加入寻宝之旅哦~',
    false,
    10,
  ]);
  await game.step(1500);
  expect([cards().inStage(), ring.ui.slots.map(({ light }) => light.alpha).indexOf(1)]).toEqual([true, 4]);
  putAway();
  expect(game.text('records')).toContain('test');

  connection.late = 0;
  // Ten draws use up the ten pearls left, so the next press has to be refused without any cards.
  await game.press('btnTen.press');
  await game.step(3000);
  putAway();
  await game.press('btnOnce.press');
  expect(game.text()).toContain('道具不足');
  await game.step(3000);
  expect([cards().inStage(), game.player.items[PEARL]]).toEqual([false, 0]);
});

test('the old dragon gives what he likes, and everybody hears of it', async () => {
  const game = await startGame({ player: { items: { [BALL]: 6, [COIN]: 0 } } });
  const ring = await game.open(DragonTreasurePanel, Panel.DRAGON_TREASURE);
  expect(game.faults()).toEqual([]);
  await game.press('btnFive.press');
  await game.step(1500);
  expect(cards().inStage()).toBe(false);
  await game.step(500);
  // Index 5 is where the old run ends, as (22 - 1) % 16.
  expect([cards().inStage(), ring.ui.slots[5].light.alpha]).toEqual([true, 1]);
  putAway();
  expect([game.text('points'), game.text('balls')]).toEqual(['5', '1']);
  expect(game.text('records')).toContain('test');
});

test('more of what draws cost is bought on the spot', async () => {
  const game = await startGame({ player: { diamonds: 9999, items: { [PEARL]: 0 } } });
  await game.open(DragonTreasurePanel2, Panel.DRAGON_TREASURE_225);
  await game.press('place.money1.btnAdd', 'btnBuy');
  RewardCommonPanel.instance.close();
  await game.step(100);
  expect(game.text('place.money1')).toBe('1');
});

test('whoever leaves while the light runs, or before there is an answer, sees at once what was won', async () => {
  const game = await startGame({ player: { items: { [PEARL]: 2 } } });
  const open = () => game.open(DragonTreasurePanel2, Panel.DRAGON_TREASURE_306);
  // With 0 the answer is there and the light still runs; with 500 the page is left before any
  // answer. Each round spends one of the two pearls.
  for (const late of [0, 500]) {
    await open();
    connection.late = late;
    await game.pressAtOnce('btnOnce.press');
    hostOf(Panel.EVENTS_301).close();
    await game.step(late * 2 + 300);
    expect(cards().inStage()).toBe(true);
    putAway();
    connection.late = 0;
    await game.step(1000);
  }
  expect(game.player.items[PEARL]).toBe(0);
});
