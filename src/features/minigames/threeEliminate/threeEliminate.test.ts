/*
 * Plays the game through its pages with presses and touches, and checks both the heap in memory
 * and the role kept in storage under Three_Role. `open` gets to the first page, with a saved role
 * if one is given, and `begin` goes on until the cards lie there. Tests that need a certain
 * stamina or certain items prepare them with `stored`. What takes a while is let pass with
 * `game.step` before it is checked.
 */
import { beforeEach, expect, test, vi } from 'vitest';
import { dice } from '../../../../art/svg';
import { touchAt } from '../../../../test/screen';
import { cityReached, enterBy, pageSeen } from '../../../../test/smallGame';
import { until } from '../../../../test/time';
import { clock } from '../../../engine/clock';
import type { Image } from '../../../engine/Image';
import { storage } from '../../../engine/storage';
import { Global } from '../../../uikit/panel';
import { type Card, isFull } from './heap';
import { nextCard } from './playWell';
import { ThreeEliminateBagPanel } from './ThreeEliminateBagPanel';
import { ThreeEliminateGamePanel } from './ThreeEliminateGamePanel';
import { ThreeEliminateLoginPanel } from './ThreeEliminateLoginPanel';
import { ThreeEliminateResultPanel } from './ThreeEliminateResultPanel';
import { ThreeEliminateShopPanel } from './ThreeEliminateShopPanel';
import { FOLDER } from './tables';

// The dice are seeded, so each test starts from the same throws and meets the same boards.
beforeEach(() => {
  vi.spyOn(clock, 'random').mockImplementation(dice(5));
});

const kept = () => JSON.parse(storage.get('Three_Role') ?? '{}');
const counts = () => kept().itemList.map(({ num }: { num: number }) => num);
/**
 * The numbers stand in the order of the item ids, stamina first: stored(30, 0, 0, 0, 0, 1) is a
 * player with 30 stamina and a single revive.
 */
const stored = (sp: number, ...held: number[]) =>
  JSON.stringify({
    gold: 30,
    sp,
    itemList: held.map((num, i) => ({ ID: i + 1, name: '堆叠', image: 'item2.png', cost: 20, desc: '', num })),
  });

async function open(role?: string) {
  const game = await enterBy('?smallGame=14&lang=en', () => {
    if (role) storage.set('Three_Role', role);
  });
  await pageSeen(ThreeEliminateLoginPanel.instance);
  return game;
}

async function begin(role?: string) {
  const game = await open(role);
  const play = ThreeEliminateGamePanel.instance;
  await game.press('btn_login');
  await until('the cards', () => play.inStage());
  await game.step(1000);
  return { game, play };
}

/** A finger on the middle of a card. */
function touch({ x, y }: Card) {
  const place = ThreeEliminateGamePanel.instance.ui.parentBox.toStage(x + 47, y + 50);
  touchAt(place.x, place.y);
}

test('a player buys everything, uses it, and finds the rest as it was', async () => {
  const game = await open();
  expect(game.faults()).toEqual([]);
  await game.press('btn_shop');
  await until('the shop', () => ThreeEliminateShopPanel.instance.inStage());
  for (let i = 0; i < 5; i++) await game.press(`itemList[${i}].btnBuy`);
  expect(game.faults()).toEqual([]);
  expect([kept().gold, counts()]).toEqual([1100, [1, 1, 1, 1, 1]]);
  await game.press('btn_back');
  await game.press('btn_bag');
  await until('the bag', () => ThreeEliminateBagPanel.instance.inStage());
  await game.press('btn_use');
  // The first press uses up the only stamina item; this one finds none left and only brings the
  // hint.
  await game.press('btn_use');
  expect(game.text()).toContain('The shop sells them');
  expect([kept().sp, counts()]).toEqual([160, [0, 1, 1, 1, 1]]);
  await game.press('btn_back');
  await game.press('btn_login');
  const play = ThreeEliminateGamePanel.instance;
  await until('the cards', () => play.inStage());
  await game.step(1000);
  expect(game.faults()).toEqual([]);
  // Nothing lies in the bar yet.
  await game.press('items[0]');
  expect([game.text().includes('There is nothing to use it on!'), counts()]).toEqual([true, [0, 1, 1, 1, 1]]);
  // The buttons in the game begin with id 2, so items[0] is the stack and items[1] the undo.
  // Either one returns the single card, and the board is at 18 again.
  for (const item of ['items[1]', 'items[0]']) {
    touch(play.heap.cards.find(({ isFree }) => isFree)!);
    await game.step(300);
    expect(play.heap.bar).toHaveLength(1);
    await game.press(item);
    await game.step(300);
    expect([play.heap.bar, play.heap.cards.length]).toEqual([[], 18]);
  }
  await game.press('items[2]');
  // One game took 12 of the 160.
  expect([kept().sp, counts()]).toEqual([148, [0, 0, 0, 0, 1]]);
});

test('two boards are emptied with a finger, and the way leads on into the city', async () => {
  const { game, play } = await begin(stored(12, 0, 40, 0, 0, 40));
  expect(kept().sp).toBe(0);
  for (const level of [1, 2]) {
    const { heap } = play;
    // The limit of 600 keeps a board that can't be finished from running on: the check below fails
    // instead.
    for (let i = 0; i < 600 && heap.cards.length; i++) {
      const card = nextCard(heap);
      if (ThreeEliminateResultPanel.instance.inStage()) await game.press('btn_confirm');
      else if (card) touch(card);
      else await game.press('items[0]');
      await game.step(260);
    }
    // The level has moved on as soon as the last card is gone, while the next heap comes only
    // later. Hence it is already 1 after the first board.
    expect([heap.cards, heap.bar, play.level]).toEqual([[], [], level]);
    await until('the next board', () => play.heap !== heap);
    await game.step(800);
  }
  // The first three boards grow by 24 cards each: 18, 42, 66.
  expect(play.heap.cards).toHaveLength(66);
  Global.XYX_DELAYTIME = 1;
  await game.step(1000);
  await game.press('btnSkip');
  await cityReached();
}, 60_000);

test('a full bar is left only with a revive, or for good', async () => {
  const { game, play } = await begin(stored(30, 0, 0, 0, 0, 1));
  const end = ThreeEliminateResultPanel.instance;
  const lose = async () => {
    // Seven that have nothing to do with each other.
    play.heap.cards.forEach((card, i) => {
      card.kind = i;
    });
    while (!isFull(play.heap)) {
      touch(play.heap.cards.find(({ isFree }) => isFree)!);
      await game.step(200);
    }
    await until('the end', () => end.inStage());
    await game.step(300);
  };
  await lose();
  expect(game.faults()).toEqual([]);
  await game.press('btn_confirm');
  await game.step(300);
  expect([end.inStage(), play.heap.bar.length, counts()[4]]).toEqual([false, 4, 0]);
  // Kinds are now given out anew on the board, but not in the bar. One may match one of the four
  // held there, which makes two alike at most, so again no three meet.
  await lose();
  await game.press('btn_confirm');
  expect([end.inStage(), game.text().includes('The shop sells them')]).toEqual([true, true]);
  await game.press('btn_cancel');
  await game.step(300);
  expect([play.inStage(), ThreeEliminateLoginPanel.instance.inStage()]).toEqual([false, true]);
  await game.press('btn_login');
  await game.press('btn_back');
  await game.press('btn_login');
  // 30 - 12 - 12 = 6, which is too little for a third game at 12.
  expect([kept().sp, game.text().includes('Not enough stamina!')]).toEqual([6, true]);
});

test('the next board comes only to the game that it follows', async () => {
  const { game, play } = await begin(stored(24, 0, 9, 9, 9, 0));
  while (play.heap.cards.length) {
    touch(nextCard(play.heap)!);
    await game.step(200);
  }
  // An empty board is no use to anybody.
  await game.press('items[2]');
  expect(counts()).toEqual([0, 9, 9, 9, 0]);
  // He leaves before the next board is dealt and begins anew. The long wait further down gives
  // whatever the finished game had coming time to arrive, and it must not replace the heap he
  // plays now.
  await game.press('btn_back');
  await game.press('btn_login');
  const { heap } = play;
  expect([play.level, heap.cards.length, play.ui.selectBox.children]).toEqual([1, 42, []]);
  await game.step(3000);
  expect(play.heap).toBe(heap);
});

test('hasty fingers lose no card', async () => {
  const { game, play } = await begin(stored(999, 0, 99, 99, 99, 99));
  for (let i = 0; i < 150; i++) {
    const open = play.heap.cards.filter(({ isFree }) => isFree);
    if (ThreeEliminateResultPanel.instance.inStage()) await game.press('btn_confirm');
    else if (i % 11 === 7) await game.press(`items[${i % 3}]`);
    else if (open.length) for (const card of open.slice(0, 3)) touch(card);
    // Waits of 20 to 140 are shorter than the 200 and more in the other tests, so touches can come
    // while cards are still on their way.
    await game.step(20 + (i % 5) * 30);
    const { cards, bar } = play.heap;
    expect(bar.length).toBeLessThanOrEqual(7);
    const all = [...cards, ...bar].map(({ kind }) => kind);
    // Cards leave only by threes, and the items just move or mix them, so what is left of a kind
    // stays divisible by 3.
    for (const kind of all) expect(all.filter((other) => other === kind).length % 3).toBe(0);
  }
  await game.step(1500);
  const { parentBox, selectBox } = play.ui;
  // Both sides are sorted, because the pictures shown have to be the same ones but not in the same
  // order.
  const seen = [parentBox, selectBox].map(({ children }) => children.map((card) => (card as Image).skin).sort());
  const { cards, bar } = play.heap;
  expect(seen).toEqual([cards, bar].map((all) => all.map(({ kind }) => `${FOLDER}/Game/game${kind + 1}.png`).sort()));
});
