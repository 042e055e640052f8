import { ItemConst } from '../../data/ItemConst';
import type { ItemInfo } from '../../net/records';
import { Lang, Toast } from '../../uikit/panel';
import { itemPicture } from '../../uikit/pictures';
import { ItemBag } from '../bags/ItemBag';
import { moneyName } from '../bags/moneyName';
import { CommonBuyPanel } from './CommonBuyPanel';
import { mostFor } from './prices';

const MOST = 99;

interface Offer {
  /** Of one. */
  price: number;
  /** The item that is paid with; ingots if nothing else is said. */
  money?: number;
  /** How many the player may still have, and what tells him. */
  left?: number;
  leftText?: string;
  /** How many the player has, if the bag does not know of them. */
  owned?: number;
  /** How many at once. */
  most?: number;
}

/**
 * Asks how many of something the player wants. `buy` hears a number that can be paid:
 * `buyItem(goods.itemData, { price: 300 }, (count) => Msg.CG_SHOP_BUY(type, goods.itemData.id, goods.itemIndex, count))`
 */
export function buyItem(
  item: ItemInfo,
  { price, money = ItemConst.ITEM_ZUANSHI, left, leftText = '剩余可兑换次数：{1}', owned, most = MOST }: Offer,
  buy: (count: number) => unknown,
) {
  const dialog = CommonBuyPanel.instance;
  const held = ItemBag.getCountByID(money);
  const pay = (count: number) => {
    if (count > 0 && count * price <= ItemBag.getCountByID(money)) buy(count);
    else Toast.show(Lang.getLangArg('{1}不足', [moneyName(money)]));
  };
  dialog.setOwned(owned);
  dialog.setMaxCnt(Math.max(1, mostFor(held, price, Math.min(left ?? most, most))));
  if (left !== undefined) dialog.setDesc(Lang.getLangArg(leftText, [left]));
  dialog.show(item, itemPicture(money), price, held, pay, 1, false, left !== undefined, false);
}
