// Three cheap packs that are there again every day, a discount for all of them, and a free one.
import { ItemConst } from '../../src/data/ItemConst';
import { Panel } from '../../src/data/Panel';
import { events } from '../events/frame';
import { day, type Goods, type Player, reward } from '../kit';
import { product } from '../purchases';
import { listOf } from '../role';

const FIRST_ID = 860;
/**
 * Stands apart from the ids of the single packs, 860 to 862, so that a purchase can be told from
 * its id alone.
 */
const ALL_ID = FIRST_ID + 9;
/**
 * The packs are known to clients as 1 to 3 and share one list of bought ids with the free one. A
 * fourth pack would take this number, so it would have to move.
 */
const FREE = 4;
const { ITEM_ZUANSHI, ITEM_GOLD, ITEM_YINGHUN, ITEM_JINJIEGUO, ITEM_ZHAOJINLIN, ITEM_SHOULINGDAN } = ItemConst;

const packs: readonly { name: string; price: number; goods: Goods }[] = [
  { name: '英魂礼包', price: 1, goods: { [ITEM_YINGHUN]: 3000, [ITEM_GOLD]: 50_000 } },
  { name: '进阶礼包', price: 3, goods: { [ITEM_JINJIEGUO]: 400, [ITEM_SHOULINGDAN]: 60 } },
  { name: '招募礼包', price: 6, goods: { [ITEM_ZHAOJINLIN]: 4, [ITEM_ZUANSHI]: 60 } },
];
const free: Goods = { [ITEM_GOLD]: 20_000, [ITEM_ZUANSHI]: 10 };
const ALL_PRICE = 8;

/**
 * Holds the ids that clients know, 1 to 4, and not product ids.
 */
const today = day.state('flashSale', () => ({ bought: [] as number[] }));
const isOn = (player: Player, id: number) => !today(player).bought.includes(id);

events({
  [Panel.FLASH_SALE]: {
    name: '秒杀礼包',
    show(player) {
      const isBuy = (id: number) => Number(!isOn(player, id));
      player.send.GC_OPENACT_MIAOSHA_QUERY({
        gifts: [
          ...packs.map(({ name, price, goods }, i) => ({
            id: i + 1,
            name,
            items: listOf(goods),
            buyItem: [product(FIRST_ID + i, price, name)],
            isBuy: isBuy(i + 1),
          })),
          { id: FREE, name: '免费礼包', items: listOf(free), isBuy: isBuy(FREE) },
        ],
        allGifts: product(ALL_ID, ALL_PRICE, '秒杀礼包'),
      });
    },
    claim(player, id) {
      // Just the free pack can be claimed, and once a day; the others are handed out in bought.
      // Anything else is dropped without a message.
      if (id !== FREE || !isOn(player, FREE)) return;
      today(player).bought.push(FREE);
      reward(player, free);
    },
    isRed: (player) => isOn(player, FREE),
    // Single packs are offered until they are bought. The one for all, at 8 instead of 1 + 3 + 6 =
    // 10, is offered only while none of the three has been bought, since it would otherwise pay
    // out a pack twice.
    offers: (player) => [
      ...packs.flatMap(({ name, price }, i) => (isOn(player, i + 1) ? [product(FIRST_ID + i, price, name)] : [])),
      ...(packs.every((_, i) => isOn(player, i + 1)) ? [product(ALL_ID, ALL_PRICE, '秒杀礼包')] : []),
    ],
    bought(player, buyId) {
      // 869 stands for all places, 0 to 2, while 861 gives just place 1.
      const places = buyId === ALL_ID ? packs.map((_, i) => i) : [buyId - FIRST_ID];
      // The purchase of all marks each pack by its own id, so all three are closed for the day,
      // exactly as if bought singly.
      today(player).bought.push(...places.map((i) => i + 1));
      for (const i of places) reward(player, packs[i].goods);
    },
  },
});
