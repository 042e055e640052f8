/*
 * Tests the rules of the heap without any page. Small heaps laid by hand check cover, the bar and
 * the ways back; whole boards are then played with seeded chance, to see that they stay solvable
 * and grow harder. The order of picks and the draws from the clock decide the results, so a change
 * in either can move the numbers.
 */
import { beforeEach, describe, expect, test, vi } from 'vitest';
import { dice } from '../../../../art/svg';
import { clock } from '../../../engine/clock';
import {
  CARD,
  type Card,
  cardAt,
  clear,
  type Heap,
  isFull,
  newHeap,
  pick,
  shuffle,
  stack,
  uncover,
  undo,
} from './heap';
import { nextCard } from './playWell';

/**
 * The same as the panel's WIDTH and LOWEST, so these are its smallest boards.
 */
const [WIDTH, HEIGHT] = [712, 960];

beforeEach(() => {
  // New dice for each test, so it sees the same boards whether it runs alone or after others.
  vi.spyOn(clock, 'random').mockImplementation(dice(3));
});

/** Cards by their kinds, side by side, or where they are said to lie. */
function heapOf(kinds: readonly number[], places: readonly (readonly [x: number, y: number])[] = []): Heap {
  const cards = kinds.map((kind, i) => {
    const [x, y] = places[i] ?? [i * CARD.width, 0];
    return { kind, x, y, isFree: false, turn: 0 };
  });
  const heap = { width: WIDTH, height: HEIGHT, cards, bar: [], picks: 0 };
  uncover(heap);
  return heap;
}
/**
 * Picks and clears as the panel does, but without its checks. Returns 0, or 3 when a triple
 * vanishes.
 */
const take = (heap: Heap, card: Card) => {
  pick(heap, card);
  return clear(heap).length;
};
const kindsIn = (cards: readonly Card[]) => cards.map(({ kind }) => kind).join('');

// Cover ends where a card is more than 95 - 10 = 85 aside or more than 100 - 10 = 90 up or down.
// One such distance is enough, and exactly 85 and 90 together still cover.
test.each([
  [85, 90, false],
  [86, 90, true],
  [85, 91, true],
  [-85, -90, false],
  [0, 0, false],
])('a card with another one above it, %i and %i away, is open: %s', (x, y, isFree) => {
  const heap = heapOf(
    [0, 1],
    [
      [200, 200],
      [200 + x, 200 + y],
    ],
  );
  expect(heap.cards.map((card) => card.isFree)).toEqual([isFree, true]);
  // Where both lie a finger meets the upper one, and never a covered one.
  expect(cardAt(heap, 200 + Math.max(x, 0) + 1, 200 + Math.max(y, 0) + 1)).toBe(heap.cards[1]);
  // One step left of both cards, or left of the lower one at least when the other lies to its
  // right.
  expect(cardAt(heap, 199 + Math.min(x, 0), 200)).toBeUndefined();
  take(heap, heap.cards[1]);
  expect(heap.cards[0].isFree).toBe(true);
});

test('like comes to like, three vanish, and seven others are too many', () => {
  const heap = heapOf([1, 2, 3, 1, 4, 2, 5, 1, 6, 7, 8]);
  // Walks over a copy, since take() removes cards from the list itself.
  const bars = [...heap.cards].map((card) => {
    const gone = take(heap, card);
    return `${kindsIn(heap.bar)}${gone ? '!' : ''}${isFull(heap) ? '#' : ''}`;
  });
  // A "!" marks a vanished triple, a "#" a full bar. The third 1 lands beside the two others, so
  // 1122345 becomes 22345. Nothing stops picks into a full bar here, and eight cards still count
  // as full.
  expect(bars).toEqual([
    '1',
    '12',
    '123',
    '1123',
    '11234',
    '112234',
    '1122345#',
    '22345!',
    '223456',
    '2234567#',
    '22345678#',
  ]);
});

// At the seventh pick the bar holds seven for a moment. Since clear() comes before isFull(), four
// are left and the game goes on.
test('the seventh card saves whom it completes three for', () => {
  const heap = heapOf([1, 1, 2, 3, 4, 5, 1]);
  for (const card of [...heap.cards]) take(heap, card);
  expect([kindsIn(heap.bar), isFull(heap)]).toEqual(['2345', false]);
});

test('cards go back: the first three below, the last one to where it lay', () => {
  const heap = heapOf([1, 2, 1, 3, 4]);
  // With an empty bar both return an empty list, by which the panel knows that an item would be
  // wasted.
  expect([stack(heap), undo(heap)]).toEqual([[], []]);
  for (const card of [...heap.cards]) take(heap, card);
  // The bar is 1 1 2 3 4 at first, and undo() goes by the turn of a card, not by its place.
  expect([kindsIn(undo(heap)), kindsIn(undo(heap)), kindsIn(heap.bar)]).toEqual(['4', '3', '112']);
  expect(heap.cards.map(({ x, y }) => [x, y])).toEqual([
    [4 * CARD.width, 0],
    [3 * CARD.width, 0],
  ]);
  // The third came after the second, but stands before it.
  expect([kindsIn(undo(heap)), kindsIn(stack(heap)), heap.bar]).toEqual(['1', '12', []]);
  // Side by side at the lower edge: x is 0 and 95, y is 960 - 100 = 860.
  expect(heap.cards.slice(-2).map(({ x, y }) => [x, y])).toEqual([
    [0, 860],
    [95, 860],
  ]);
});

test('whatever is done, every board can still be emptied', () => {
  const next = dice('hands');
  // Levels 0 to 3 have sizes of their own, the later ones are reckoned by a formula; both are met
  // here.
  for (let level = 0; level < 8; level++) {
    const heap = newHeap(level, WIDTH, HEIGHT);
    // Cards sent back can keep a board from ever ending, so the moves are limited.
    for (let i = 0; i < 400 && heap.cards.length; i++) {
      const chance = next();
      // Never empty, as nothing lies above the topmost card.
      const open = heap.cards.filter(({ isFree }) => isFree);
      if (isFull(heap) || chance < 0.1) stack(heap);
      else if (chance < 0.2) undo(heap);
      else if (chance < 0.25) shuffle(heap);
      else take(heap, open[Math.floor(next() * open.length)]);
      const counts = new Map<number, number>();
      for (const { kind } of [...heap.cards, ...heap.bar]) counts.set(kind, (counts.get(kind) ?? 0) + 1);
      // Board and bar together hold a multiple of three of each kind after every move; otherwise
      // some cards could never vanish.
      expect([...counts.values()].filter((count) => count % 3)).toEqual([]);
      const { length } = heap.cards.filter(
        ({ x, y }) => x < 0 || y < 0 || x > WIDTH - CARD.width || y > HEIGHT - CARD.height,
      );
      expect(length).toBe(0);
    }
  }
});

test('cards lie all over the board', () => {
  const { cards } = newHeap(7, WIDTH, HEIGHT);
  const quarters = [0, 0, 0, 0];
  for (const { x, y } of cards)
    quarters[(x * 2 > WIDTH - CARD.width ? 1 : 0) + (y * 2 > HEIGHT - CARD.height ? 2 : 0)]++;
  // Level 7 has 99 + 6 * 7 = 141 cards. An even quarter would be about 35, and each must hold at
  // least half of that.
  expect(Math.min(...quarters)).toBeGreaterThan(cards.length / 8);
});

describe('of forty games', () => {
  const GAMES = 40;
  /** How many are won by somebody who takes what `choose` says, and may send cards back so many times. */
  const wins = (level: number, choose: (heap: Heap) => Card | undefined, returns = 0) =>
    Array.from({ length: GAMES }, () => {
      const heap = newHeap(level, WIDTH, HEIGHT);
      let left = returns;
      while (heap.cards.length) {
        // A full bar leaves no choice. Then, or when `choose` finds nothing, a return is spent,
        // and without one the game is lost.
        const card = isFull(heap) ? undefined : choose(heap);
        if (card) take(heap, card);
        else if (left-- > 0) stack(heap);
        else return false;
      }
      return true;
    }).filter(Boolean).length;
  // Takes any open card by chance, for a player who doesn't look at the faces.
  const anything = ({ cards }: Heap) => {
    const open = cards.filter(({ isFree }) => isFree);
    return open[Math.floor(clock.random() * open.length)];
  };

  test('the first board is won by all who look, and by most who do not', () => {
    expect(wins(0, nextCard)).toBe(GAMES);
    const lucky = wins(0, anything);
    // Strictly between: luck should mostly do on the first board, but not in all games.
    expect([lucky > GAMES / 2, lucky < GAMES]).toEqual([true, true]);
  });

  test('each one after it is won by fewer of those who look, and by nobody else', () => {
    const boards = [1, 2, 3, 4];
    const won = boards.map((level) => wins(level, nextCard));
    // Compared with a sorted copy, so equal numbers on neighbouring boards pass.
    expect(won).toEqual(won.toSorted((a, b) => b - a));
    expect([won[0] > 0.8 * GAMES, won[2] > GAMES / 3, won[3] < GAMES / 3]).toEqual([true, true, true]);
    expect(boards.map((level) => wins(level, anything))).toEqual([0, 0, 0, 0]);
    // Level 4 has 123 cards of 18 kinds. With up to 15 returns at least half of its games must
    // still be won.
    expect(wins(4, nextCard, 15)).toBeGreaterThanOrEqual(GAMES / 2);
  });
});
