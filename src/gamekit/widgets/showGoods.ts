import { ItemConst } from '../../data/ItemConst';
import type { Button } from '../../engine/controls/Button';
import type { Image } from '../../engine/Image';
import type { Node } from '../../engine/Node';
import type { Label } from '../../engine/text/Label';
import type { ItemInfo } from '../../net/records';
import { rarityInk } from '../../uikit/kit/colours';
import { Lang } from '../../uikit/panel';
import { itemPicture } from '../../uikit/pictures';
import { showPrice } from '../../uikit/rewards';
import type { Grid } from '../cells/Grid';
import { buyItem } from '../dialogs/buyItem';

type Card = Node & {
  txtName: Label;
  cell: Grid;
  txtLeft: Label;
  buy: Node & { press: Button; icon: Image; price: Label };
  soldOut: Button;
  discount: Button;
};

interface Goods {
  item: ItemInfo;
  price: number;
  /** The item that is paid with; ingots if nothing else is said. */
  money?: number;
  bought?: number;
  /** How many one player can have; 0 for any number. */
  limit?: number;
  /** Percent of the full price; 0 for none. */
  off?: number;
}

/** 80 is 8折, or -20% where people count that way. */
const discountText = (percent: number) =>
  Lang.checkChinese() || Lang.checkTWCN() ? Lang.fill('{1}折', [percent / 10]) : `-${100 - percent}%`;

/** Fills a card of `goods`. Its button asks how many, and `buy` hears a number that can be paid. */
export function showGoods(
  card: Card,
  { item, price, money = ItemConst.ITEM_ZUANSHI, bought = 0, limit = 0, off = 0 }: Goods,
  buy: (count: number) => unknown,
) {
  const left = limit ? limit - bought : undefined;
  const isSoldOut = left !== undefined && left <= 0;
  card.txtName.text = item.name;
  card.txtName.color = rarityInk[item.rare] ?? rarityInk[0];
  card.cell.setItemData(item);
  card.cell.setGray(isSoldOut);
  card.txtLeft.rawText = limit ? Lang.fill('限购:{1}', [`${bought}/${limit}`]) : '';
  card.discount.visible = off > 0;
  card.discount.label = discountText(off);
  card.soldOut.visible = isSoldOut;
  card.buy.visible = !isSoldOut;
  showPrice(card.buy, price, itemPicture(money));
  card.buy.press.on('tap', card, () => buyItem(item, { price, money, left }, buy));
}
