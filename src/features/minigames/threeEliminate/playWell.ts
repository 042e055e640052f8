import { CARD, type Card, covers, type Heap, PLACES, TRIPLE } from './heap';

const HALF = PLACES / 2;
/** A face is known by any quarter of it. */
const QUARTERS = [0.25, 0.75].flatMap((x) => [0.25, 0.75].map((y) => [x * CARD.width, y * CARD.height] as const));

const isSeen = ({ x, y }: Card, above: readonly Card[]) =>
  QUARTERS.some(([dx, dy]) =>
    above.every((card) => {
      const [left, top] = [x + dx - card.x, y + dy - card.y];
      return left < 0 || top < 0 || left >= CARD.width || top >= CARD.height;
    }),
  );

/** The card with all that has to go before it, and that again with what covers it. */
function dig(cards: readonly Card[], card: Card, found = new Set<Card>()): Set<Card> {
  if (found.has(card)) return found;
  found.add(card);
  for (let i = cards.indexOf(card) + 1; i < cards.length; i++) if (covers(cards[i], card)) dig(cards, cards[i], found);
  return found;
}

/**
 * What somebody takes next who looks at what he can see, and goes for the three of a kind that take the fewest other cards
 * with them. Nothing when the bar is too full for any.
 */
export function nextCard({ cards, bar }: Heap): Card | undefined {
  const held = (kind: number) => bar.filter((card) => card.kind === kind).length;
  const ways = new Map<number, Set<Card>[]>();
  cards.forEach((card, i) => {
    const above = card.isFree ? [] : cards.slice(i + 1);
    if (isSeen(card, above)) ways.set(card.kind, [...(ways.get(card.kind) ?? []), dig(cards, card)]);
  });
  let best: Set<Card> | undefined;
  let least = Number.POSITIVE_INFINITY;
  for (const [kind, all] of ways) {
    const needed = TRIPLE - held(kind);
    if (all.length < needed) continue;
    const way = new Set<Card>();
    for (let i = 0; i < needed; i++) {
      const more = (one: Set<Card>) => [...one].filter((card) => !way.has(card)).length || Number.POSITIVE_INFINITY;
      const next = all.reduce((a, b) => (more(b) < more(a) ? b : a));
      for (const card of next) way.add(card);
    }
    const others = [...way].filter((card) => card.kind !== kind);
    // Others are less of a burden where their like waits in the bar.
    const burden = others.reduce((sum, card) => sum + [1, 0.6, -1][held(card.kind)], 0);
    const cost = burden - 0.3 * held(kind);
    if (bar.length + way.size > PLACES + (others.some((card) => held(card.kind) === 2) ? 2 : 0) || cost >= least)
      continue;
    least = cost;
    best = way;
  }
  // Nothing in sight fits: with room to spare he looks at what lies below.
  if (!best && bar.length >= HALF) return undefined;
  const open = [...(best ?? cards)].filter(({ isFree }) => isFree);
  return open.toSorted((a, b) => held(b.kind) - held(a.kind))[0];
}
