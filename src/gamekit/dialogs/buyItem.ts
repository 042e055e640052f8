import { ItemConst } from '../../data/ItemConst';
import { type ItemInfo, Lang, Toast } from '../../uikit/panel';
import { itemPicture } from '../../uikit/pictures';
import { ItemBag } from '../bags/ItemBag';
import { moneyName } from '../bags/moneyName';
import { CommonBuyPanel } from './CommonBuyPanel';
import { mostFor } from './prices';

const MOST = 99;

export interface Offer {
  /** Of one. */
  price: number;
  /** How many the player has: `heldOf` of what lies in a bag, for all else the place knows. */
  owned: (item: ItemInfo) => number;
  /** The item that is paid with; ingots if nothing else is said. */
  money?: number;
  /** How many the player may still have, and what tells him. */
  left?: number;
  leftText?: string;
  /** How many at once. */
  most?: number;
}

/**
 * Asks how many of something the player wants, unless none is left. `buy` hears a number that can be paid:
 * `buyItem(item, { price: 300, owned: heldOf }, (count) => Msg.CG_SHOP_BUY(type, item.id, itemIndex, count))`
 */
export function buyItem(
  item: ItemInfo,
  { price, money = ItemConst.ITEM_ZUANSHI, left, leftText = '剩余可兑换次数：{1}', owned, most = MOST }: Offer,
  buy: (count: number) => unknown,
) {
  if (left !== undefined && left <= 0) {
    Toast.show('兑换次数已用完');
    return;
  }
  const dialog = CommonBuyPanel.instance;
  const held = ItemBag.getCountByID(money);
  const pay = (count: number) => {
    if (count > 0 && count * price <= ItemBag.getCountByID(money)) buy(count);
    else Toast.show(Lang.getLangArg('{1}不足', [moneyName(money)]));
  };
  dialog.setOwned(owned(item));
  dialog.setMaxCnt(Math.max(1, mostFor(held, price, Math.min(left ?? most, most))));
  if (left !== undefined) dialog.setDesc(Lang.getLangArg(leftText, [left]));
  dialog.show(item, itemPicture(money), price, held, pay, 1, false, left !== undefined, false);
}
