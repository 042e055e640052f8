import { filled } from '../items/template';
import type { Goods, Player } from '../kit';
import { listOf } from '../role';
import { sendGift } from '.';

/**
 * What the places of a ranking bring, which comes by mail: `prizes([1, 2, 3, 10, 50], (share) => ({ [COIN]: 60 * share }))`.
 * The last place has one share, the first as many as there are tiers.
 */
export function prizes(lastRanks: readonly number[], goodsFor: (share: number) => Goods) {
  const goods = lastRanks.map((_, i) => goodsFor(lastRanks.length - i));
  const tiers = lastRanks.map((maxRank, i) => ({
    minRank: (lastRanks[i - 1] ?? 0) + 1,
    maxRank,
    items: listOf(goods[i]),
  }));
  return {
    /** As clients want to see them. */
    tiers,
    /** What a rank would bring now; nothing for those who have none. */
    itemsFor: (rank: number) => tiers.find(({ minRank, maxRank }) => rank >= minRank && rank <= maxRank)?.items ?? [],
    /** Pays for a rank; whoever has none gets nothing. `text` has a place for the rank. */
    send(player: Player, rank: number, title: string, text: string) {
      const tier = lastRanks.findIndex((last) => rank <= last);
      if (rank > 0 && tier >= 0) sendGift(player, title, filled(text, rank), goods[tier]);
    },
  };
}
