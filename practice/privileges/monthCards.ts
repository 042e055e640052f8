// The two great cards: something at once, and a letter with more on every day on which the player comes.
import { ItemConst } from '../../src/data/ItemConst';
import { Panel } from '../../src/data/Panel';
import { dayOf, events, type PracticeEvent } from '../events/frame';
import { cityIcons } from '../events/icons';
import { total } from '../heroes/heroes';
import { eachDay, type Goods, itemInfo, type Player, reward, role } from '../kit';
import { sendGift } from '../mail';
import { product } from '../purchases';
import { listOf } from '../role';
import { cardExtra } from '../vip';
import { holds, privileges } from './held';

const { ITEM_ZUANSHI, ITEM_GOLD, ITEM_YINGHUN, ITEM_JINJIEGUO, ITEM_ZHAOJINLIN, ITEM_SHOULINGDAN } = ItemConst;

interface Card {
  type: number;
  name: string;
  price: number;
  priceOrg: number;
  pack: Goods;
  daily: Goods;
}
const cards: ReadonlyMap<Panel, Card> = new Map<Panel, Card>([
  [
    Panel.SUPREME_CARD,
    {
      type: 1,
      name: '至尊终身卡',
      price: 98,
      priceOrg: 328,
      pack: { [ITEM_ZUANSHI]: 980, [ITEM_ZHAOJINLIN]: 10, [ITEM_JINJIEGUO]: 800 },
      daily: { [ITEM_ZUANSHI]: 300, [ITEM_SHOULINGDAN]: 50 },
    },
  ],
  [
    Panel.HONOUR_CARD,
    {
      type: 2,
      name: '荣耀终身卡',
      price: 30,
      priceOrg: 98,
      pack: { [ITEM_ZUANSHI]: 300, [ITEM_YINGHUN]: 6000 },
      daily: { [ITEM_ZUANSHI]: 60, [ITEM_GOLD]: 60_000 },
    },
  ],
]);
const productOf = ({ type, price, name }: Card) => product(820 + type, price, name);

/** Today's gift, if the player has not had it. */
function bringDaily(player: Player) {
  const { taken } = privileges(player);
  for (const [panelId, { name, daily }] of cards) {
    if (!holds(player, panelId) || taken[panelId] === dayOf(player)) continue;
    taken[panelId] = dayOf(player);
    const extra = panelId === Panel.SUPREME_CARD ? cardExtra(role(player).vipLv) : {};
    sendGift(player, name, '今日的礼物已经送到，祝您旗开得胜！', total([daily, extra]));
  }
}
eachDay(bringDaily);

const eventOf = (panelId: Panel, card: Card): PracticeEvent => ({
  name: card.name,
  show(player) {
    const { type, price, priceOrg, pack, daily } = card;
    player.send.GC_TEQUAN_CARD_QUERY({
      card: {
        type,
        priceOrg,
        yueKaReward: listOf(pack),
        dailyGift: listOf(daily),
        giftVipExp: itemInfo(ItemConst.ITEM_EXP, 10 * price),
        buyCnt: Number(holds(player, panelId)),
        buyItem: productOf(card),
      },
    });
  },
  offers: (player) => (holds(player, panelId) ? [] : [productOf(card)]),
  bought(player) {
    privileges(player).bought.push(panelId);
    reward(player, card.pack);
    bringDaily(player);
  },
});
cityIcons({ [Panel.PRIVILEGES]: { name: '特权', order: 4 } });
events(Object.fromEntries([...cards].map(([panelId, card]) => [panelId, eventOf(panelId, card)])));
