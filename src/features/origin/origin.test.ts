/*
 * Plays the gate and the swapping of heroes from outside: each test starts a game with its own
 * items, presses what a player would press, lets time pass with `step`, and then looks at the
 * panels, the player's items and the messages sent. `connection.late` holds back the answers of
 * the practice server so that something can happen in between. `swap` and `beginSwap` serve the
 * swap tests, where a hero with five stars, of a camp up to 4 and not locked, counts as one who
 * can be swapped.
 */
import { expect, test } from 'vitest';
import { SOUL } from '../../../practice/draws/recruits';
import { connection } from '../../../practice/frame/server';
import { startGame } from '../../../test/game';
import { HeroBag } from '../../gamekit/bags/HeroBag';
import { RewardCommonPanel } from '../../gamekit/dialogs/RewardCommonPanel';
import { RewardSuccessPanel } from '../draws/RewardSuccessPanel';
import { ExchangeShopPanel } from '../shop/exchange/ExchangeShopPanel';
import { OriginCallPanel } from './OriginCallPanel';
import { OriginZhihuanPanel } from './OriginZhihuanPanel';

const PRAYERS = 124;
const CHARMS = 125;

test('whoever prays at the gate sees who comes, and prays again to the same camp', async () => {
  // By chance, none of this one's curios pays for a prayer.
  const game = await startGame({ account: 'pilgrim', player: { items: { [PRAYERS]: 3 } } });
  // A function, since `sent` grows during the test and has to be filtered anew at each call.
  const prayers = () => game.sent.filter(([name]) => name === 'CG_XIANZHI_ZHAOHUAN_DO');
  await game.open(OriginCallPanel);
  await game.press('one.press');
  expect([game.text(), prayers()]).toEqual([expect.stringContaining('请先选择阵营'), []]);

  await game.press('camps[1]');
  // Two presses at once make a single prayer: of the 3 scrolls, 2 are left below.
  await game.pressAtOnce('one.press', 'one.press');
  expect(RewardSuccessPanel.instance.inStage()).toBe(false);
  await game.step(1000);
  expect(game.text('plaque')).toBe('蜀');
  // Another camp is chosen while the doors open.
  await game.press('camps[0]');
  // Camp 1 was chosen meanwhile, yet the prayer under way and the one prayed again both go to camp
  // 2, as the messages below show.
  await game.step(3000);
  expect(RewardSuccessPanel.instance.inStage()).toBe(true);
  expect(game.player.items[PRAYERS]).toBe(2);

  await game.press('btnAgain');
  await game.step(4000);
  expect(prayers()).toEqual([
    ['CG_XIANZHI_ZHAOHUAN_DO', 2, 1],
    ['CG_XIANZHI_ZHAOHUAN_DO', 2, 1],
  ]);
  RewardSuccessPanel.instance.close();

  // What was paid for is shown elsewhere as well.
  await game.press('one.press');
  // Closed before the result is there, so it has to appear without the gate. This prayer took the
  // last of the 3 scrolls, which is why none can follow it.
  OriginCallPanel.instance.close();
  await game.step(3000);
  expect(RewardSuccessPanel.instance.inStage()).toBe(true);
  // Nothing is left for another prayer.
  await game.step(2000);
  expect(RewardSuccessPanel.instance.ui.btnAgain.visible && RewardSuccessPanel.instance.ui.boxAgain.visible).toBe(
    false,
  );
});

test('whoever has neither scrolls nor charms finds the way to some, and buys them there', async () => {
  const game = await startGame({ player: { diamonds: 1000, items: { [SOUL]: 500 } } });
  for (const [money, item, place] of [
    ['prayers', PRAYERS, 4],
    ['swaps', CHARMS, 5],
  ] as const) {
    // Both rounds take the same way: from the money to its sources, the second of which leads to
    // the shop. `place` is where the item lies among the goods.
    await game.open(OriginCallPanel);
    await game.press(`OriginCallPanel.${money}`, 'deeds[0]', 'boxWays.list[1].btnWay');
    await game.step(500);
    await game.press(`ExchangeShopPanel.goods[${place}].buy.press`, 'btnSure');
    expect(game.player.items[item]).toBeGreaterThan(0);
    RewardCommonPanel.instance.close();
    ExchangeShopPanel.instance.close();
  }
});

const swap = () => OriginZhihuanPanel.instance;

/** Two who can be swapped: the first one is the one whom the player chooses. */
async function beginSwap() {
  const game = await startGame({ player: { items: { [CHARMS]: 1000 } } });
  await game.open(OriginZhihuanPanel);
  const [chosen, other] = HeroBag.getActiveHeros(false).filter(
    ({ star, camp, isLock }) => star === 5 && camp <= 4 && !isLock,
  );
  swap().choose(chosen);
  return { game, chosen, other };
}
type Swap = Awaited<ReturnType<typeof beginSwap>>;

// Each entry is something the player does between pressing for a draw and saving it. The answer is
// late by 400, so what happens at once or after 100 comes before it, and what follows a step of
// 1000 comes after.
test.each<[string, (swap: Swap) => Promise<void> | void]>([
  ['taps another one before the draw comes', ({ other }) => swap().choose(other)],
  [
    'taps another one when the draw is there',
    async ({ game, other }) => {
      await game.step(1000);
      swap().choose(other);
    },
  ],
  [
    'looks at another camp',
    async ({ game }) => {
      await game.step(1000);
      await game.press('camps.item3');
    },
  ],
  [
    'visits another page in between',
    async ({ game, other }) => {
      await game.step(100);
      await game.open(OriginCallPanel);
      await game.step(1000);
      await game.open(OriginZhihuanPanel);
      swap().choose(other);
    },
  ],
])('only the chosen hero is swapped when the player %s', async (_, meanwhile) => {
  const { game, chosen, other } = await beginSwap();
  // Taken before the swap, to compare with whoever stands at the same index afterwards.
  const { id, index, lv } = chosen;
  const others = HeroBag.getActiveHeros().filter((hero) => hero !== chosen);
  const before = others.map((hero) => `${hero.index}:${hero.id}`);
  connection.late = 400;
  await game.press('btnZhihuan');
  await meanwhile({ game, chosen, other });
  connection.late = 0;
  await game.step(1000);
  await game.press('btnSave');
  expect(RewardCommonPanel.instance.inStage()).toBe(true);
  const now = HeroBag.getGridDataByIndex(index)!;
  expect([now.id === id, now.lv, now.star, now.camp]).toEqual([false, lv, 5, chosen.camp]);
  expect(others.map((hero) => `${hero.index}:${HeroBag.getGridDataByIndex(hero.index)?.id}`)).toEqual(before);
  expect(game.player.items[CHARMS]).toBe(900);
});

test('a hero who was drawn can be dropped, and leaving him behind has to be confirmed', async () => {
  const { game, chosen } = await beginSwap();
  // A dropped draw leaves the way free for the next; the second one is still unsaved when the page
  // is closed.
  await game.press('btnZhihuan', 'btnCancel', 'btnZhihuan');
  swap().close();
  await game.step(300);
  expect(game.text('txtContent')).toContain('离开将失去置换的武将');
  await game.press('btnCancel');
  expect(swap().inStage()).toBe(true);
  swap().close();
  await game.step(300);
  await game.press('btnConfirm');
  expect([swap().inStage(), HeroBag.isStillHere(chosen)]).toEqual([false, true]);
  // There were two draws but nothing was saved, so this message must not have gone out.
  expect(game.sent.some(([name]) => name === 'CG_XIANZHI_ZHIHUAN_DO')).toBe(false);
});

test('nobody is chosen while all are locked, and a refusal leaves the choice free', async () => {
  const game = await startGame({ player: { items: { [CHARMS]: 0 } } });
  const free = HeroBag.getActiveHeros().filter(({ isLock }) => !isLock);
  for (const hero of free) hero.isLock = 1;
  await game.open(OriginZhihuanPanel);
  // With every candidate locked there is nobody to choose in advance.
  expect(swap().ui.boxSwap.visible).toBe(false);
  for (const hero of free) hero.isLock = 0;
  const [first, second] = free.filter(({ star, camp }) => star === 5 && camp <= 4);
  swap().choose(first);
  await game.press('btnZhihuan');
  expect(game.text()).toContain('道具不足');
  // The refusal for want of charms must not leave the list grey: a second hero can be chosen at
  // once.
  swap().choose(second);
  expect([swap().ui.list.grey, game.text('sides[0]')]).toEqual([false, expect.stringContaining(second.name)]);
});
