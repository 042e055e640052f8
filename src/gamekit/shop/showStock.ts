/*
 * Turns the server's answer about a shop into a list of goods that can be bought, and keeps the
 * time left on limited offers running. `stockOf` stamps the answer with the clock, and `showStock`
 * remembers it for its list in `shown`. Cards compare themselves with that latest stock before
 * they buy, so a tap on outdated goods sends nothing.
 */
import { Shop } from '../../data/Shop';
import { clock } from '../../engine/clock';
import { every, stop } from '../../engine/timers';
import { askAfter, endIn } from '../../uikit/countdown';
import { effect2List } from '../../uikit/motion';
import { type BasePanel, Lang, Msg, type ReceivedFields, type ShopItemInfo, Toast } from '../../uikit/panel';
import type { ScrollViewRoll } from '../../uikit/scroll/ScrollViewRoll';
import { toClockHMS } from '../../uikit/times';
import { LIMIT } from '../widgets/goods';
import { heldOf } from '../widgets/heldOf';
import { type GoodsCard, showGoods } from '../widgets/showGoods';

type Told = ReceivedFields['GC_SHOP_QUERY'];

/** What the server has told of a shop, and when. */
export interface Stock extends Told {
  /**
   * In milliseconds on the game's clock. The seconds in `missTime` count from here.
   */
  toldAt: number;
  /** On the clock; 0 for never. */
  refreshAt: number;
}
export const stockOf = (told: Told): Stock => ({ ...told, toldAt: clock.now, refreshAt: endIn(told.leftTime) });

/** What stands in a list now. */
const shown = new WeakMap<ScrollViewRoll<GoodsCard>, Stock>();

/** The server's numbers say what is bought. They may mean something else by now. */
function isThere(list: ScrollViewRoll<GoodsCard>, shopType: number, { itemIndex, itemData, price }: ShopItemInfo) {
  const now = shown.get(list);
  // Index, item and price must all agree. How many are bought may differ, so goods stay the same
  // after a purchase.
  const isSame = (one: ShopItemInfo) =>
    one.itemIndex === itemIndex && one.itemData.id === itemData.id && one.price === price;
  return now?.shopType === shopType && now.goods.some(isSame);
}

/** Fills the `goods` of a panel with what the server sells there. It tells the shop anew after each purchase. */
export function showStock(panel: BasePanel, list: ScrollViewRoll<GoodsCard>, stock: Stock) {
  const showTime = (card: GoodsCard, { missTime }: ShopItemInfo) => {
    // An offer with 90 seconds, told 30.5 seconds ago, has 59.5 left and shows 59. Goods with a
    // `missTime` of 0 are never above 0, so they show no time and their limit gets the wider room.
    const left = Math.floor(missTime - (clock.now - stock.toldAt) / 1000);
    card.time.visible = left > 0;
    card.time.label = toClockHMS(left);
    card.txtLeft.width = card.time.visible ? LIMIT.besideTime : LIMIT.alone;
  };
  // Has to be asked before `shown` is set, or the stock would be compared with itself. If one of
  // the goods was there before, as after a purchase, the list keeps its position; otherwise it
  // starts at the top.
  const isNew = !stock.goods.some((goods) => isThere(list, stock.shopType, goods));
  shown.set(list, stock);
  list.show(stock.goods, (card, goods) => {
    const { itemData: item, itemIndex, needItemID, price, nowBuy, maxCanBuy, zhekou, vipLv } = goods;
    const offer = { item, owned: heldOf, price, money: needItemID, bought: nowBuy, limit: maxCanBuy, off: zhekou };
    showGoods(card, { ...offer, most: maxCanBuy > 1 ? undefined : 1 }, (count) => {
      if (!isThere(list, stock.shopType, goods)) Toast.show('商品已刷新');
      else Msg.CG_SHOP_BUY(stock.shopType, item.id, itemIndex, count);
    });
    card.condition.visible = stock.shopType === Shop.DISCOUNT && vipLv > 0;
    card.condition.label = Lang.getLangArg('贵族 {1}', [vipLv]);
    showTime(card, goods);
  });
  if (isNew) {
    list.toTop();
    effect2List(list);
  }
  // The timer of the former stock ends first, even if the new one has no limited offers and
  // returns below.
  stop(panel.shown, 'offers');
  if (!stock.goods.some(({ missTime }) => missTime > 0)) return;
  askAfter(panel.shown, 'offers', ...stock.goods.map(({ missTime }) => stock.toldAt + missTime * 1000));
  every(panel.shown, 'offers', 1000, () => {
    for (const [i, goods] of stock.goods.entries()) {
      // Goods may have no row at the moment; they are passed over.
      const card = list.rowOf(i);
      if (card) showTime(card, goods);
    }
  });
}
