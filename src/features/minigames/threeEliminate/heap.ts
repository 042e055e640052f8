import { clock, randomInt } from '../../../engine/clock';

export const CARD = { width: 95, height: 100 } as const;
/** So many places has the bar; when all are taken, the game is lost. */
export const PLACES = 7;
/** So many of a kind vanish. */
export const TRIPLE = 3;
/** So many different faces there are. */
export const KINDS = 20;
/** What a card may reach over another one without covering it. */
const OVERLAP = 10;

export interface Card {
  kind: number;
  x: number;
  y: number;
  /** Nothing covers it. */
  isFree: boolean;
  /** When it was picked, counted in picks. */
  turn: number;
}

export interface Heap {
  readonly width: number;
  readonly height: number;
  /** From the bottom to the top. */
  cards: Card[];
  /** From the left to the right. */
  bar: Card[];
  picks: number;
}

/** The first board is always the same. */
const FIRST = [
  [100, 200],
  [100, 250],
  [300, 250],
  [300, 200],
  [500, 200],
  [500, 250],
  [100, 400],
  [100, 450],
  [300, 450],
  [300, 400],
  [500, 400],
  [500, 450],
  [100, 600],
  [100, 650],
  [300, 650],
  [300, 600],
  [500, 600],
  [500, 650],
] as const;
/** What the places of the first board are made for. */
const FIRST_SIZE = { width: 695, height: 950 };

interface Size {
  cards: number;
  kinds: number;
}
/** They lead up to those that are hard. */
const firstSizes: readonly Size[] = [
  { cards: FIRST.length, kinds: 5 },
  { cards: 42, kinds: 8 },
  { cards: 66, kinds: 11 },
  { cards: 90, kinds: 14 },
];
const sizeAt = (level: number): Size =>
  firstSizes[level] ?? { cards: 99 + 6 * level, kinds: Math.min(10 + 2 * level, KINDS) };

/** Half of the cards lie on a grid of half cards, the others anywhere. */
function anywhere(width: number, height: number): readonly [x: number, y: number] {
  const [wide, high] = [width - CARD.width, height - CARD.height];
  if (clock.random() > 0.5) return [clock.random() * wide, clock.random() * high];
  const [stepX, stepY] = [CARD.width / 2, CARD.height / 2];
  return [randomInt(0, Math.floor(wide / stepX)) * stepX, randomInt(0, Math.floor(high / stepY)) * stepY];
}

/** A new board. Of each kind there are as many cards as vanish together, or a multiple of that. */
export function newHeap(level: number, width: number, height: number): Heap {
  const { cards: count, kinds } = sizeAt(level);
  const [left, top] = [(width - FIRST_SIZE.width) / 2, (height - FIRST_SIZE.height) / 2];
  const places = level
    ? Array.from({ length: count }, () => anywhere(width, height))
    : FIRST.map(([x, y]) => [x + left, y + top] as const);
  let kind = 0;
  const cards = places.map(([x, y], i) => {
    if (i % TRIPLE === 0) kind = randomInt(0, kinds - 1);
    return { kind, x, y, isFree: true, turn: 0 };
  });
  const heap = { width, height, cards, bar: [], picks: 0 };
  shuffle(heap);
  uncover(heap);
  return heap;
}

export const covers = (upper: Card, lower: Card) =>
  Math.abs(upper.x - lower.x) <= CARD.width - OVERLAP && Math.abs(upper.y - lower.y) <= CARD.height - OVERLAP;

/** Which cards nothing covers, after any change of the heap. */
export function uncover({ cards }: Heap) {
  for (let i = 0; i < cards.length; i++) {
    const card = cards[i];
    card.isFree = true;
    for (let above = i + 1; above < cards.length && card.isFree; above++) card.isFree = !covers(cards[above], card);
  }
}

/** The card that a finger meets there. */
export const cardAt = ({ cards }: Heap, x: number, y: number) =>
  cards.findLast(
    (card) => card.isFree && x >= card.x && y >= card.y && x < card.x + CARD.width && y < card.y + CARD.height,
  );

/** Into the bar, beside its like. Returns the place that it gets there. */
export function pick(heap: Heap, card: Card): number {
  const { cards, bar } = heap;
  cards.splice(cards.indexOf(card), 1);
  uncover(heap);
  card.turn = ++heap.picks;
  const like = bar.findLastIndex(({ kind }) => kind === card.kind);
  const place = like < 0 ? bar.length : like + 1;
  bar.splice(place, 0, card);
  return place;
}

/** Takes three of a kind out of the bar, if they have met there. */
export function clear(heap: Heap): readonly Card[] {
  const { bar } = heap;
  const third = bar.find((card, i) => i >= TRIPLE - 1 && bar[i - TRIPLE + 1].kind === card.kind);
  const gone = third ? bar.filter(({ kind }) => kind === third.kind) : [];
  heap.bar = bar.filter((card) => !gone.includes(card));
  return gone;
}

export const isFull = ({ bar }: Heap) => bar.length >= PLACES;

function putBack(heap: Heap, cards: readonly Card[]) {
  heap.bar = heap.bar.filter((card) => !cards.includes(card));
  heap.cards.push(...cards);
  uncover(heap);
  return cards;
}

/** The first three of the bar go to the lower edge of the board. Returns those that went. */
export function stack(heap: Heap): readonly Card[] {
  const first = heap.bar.slice(0, 3);
  first.forEach((card, place) => {
    card.x = place * CARD.width;
    card.y = heap.height - CARD.height;
  });
  return putBack(heap, first);
}

/** The card that came last goes back to where it lay. */
export function undo(heap: Heap): readonly Card[] {
  const last = heap.bar.toSorted((a, b) => b.turn - a.turn).slice(0, 1);
  return putBack(heap, last);
}

/** The cards stay where they are, and change their faces with each other. */
export function shuffle({ cards }: Heap) {
  for (const card of cards) {
    const other = cards[randomInt(0, cards.length - 1)];
    [card.kind, other.kind] = [other.kind, card.kind];
  }
}
