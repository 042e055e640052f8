// Events that sell things for money of the game.

import { EVENTS } from '../items/ways';
import { gives, itemInfo, type Rounds, reward, take } from '../kit';
import type { PracticeEvent } from './frame';

interface Offer {
  item: number;
  count: number;
  /** Where it is not that of the whole shop. */
  money?: number;
  price: number;
  limit: number;
  /** Percent of the full price. */
  off?: number;
}
interface Exchange {
  name: string;
  round: Rounds;
  /** What is paid with. */
  money?: number;
  content?: string;
  offers: readonly Offer[];
}

/** `events({ [Panel.DRAGON_EXCHANGE]: exchange({ name: '龙宫兑换', round: rounds(7), money: COIN, offers }) })` */
export function exchange({ name, round, money = 0, content, offers }: Exchange): PracticeEvent {
  gives(EVENTS, () => offers.map(({ item }) => item));
  const shop = round.state(`exchange ${name}`, () => ({ bought: offers.map(() => 0) }));
  return {
    name,
    round,
    show(player, { panelId, leftTime }) {
      const { bought } = shop(player);
      player.send.GC_ABS_ACT_ITEM_EXCHANGE_QUERY({
        panelId,
        leftTime,
        content,
        item: money ? itemInfo(money, 1) : undefined,
        exchanges: offers.map(({ item, count, money: own = money, price, limit, off }, i) => ({
          id: i + 1,
          item: itemInfo(item, count),
          cnt: limit - bought[i],
          needItem: itemInfo(own, price),
          zhekou: off,
        })),
      });
    },
    claim(player, id, _, count) {
      const { bought } = shop(player);
      const offer = offers[id - 1];
      if (!offer || count < 1) return;
      if (bought[id - 1] + count > offer.limit) player.refuse('已达到购买上限');
      else if (take(player, { [offer.money ?? money]: offer.price * count })) {
        bought[id - 1] += count;
        reward(player, { [offer.item]: offer.count * count });
      }
    },
  };
}
