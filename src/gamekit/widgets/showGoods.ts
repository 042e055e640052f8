import { ItemConst } from '../../data/ItemConst';
import type { Button } from '../../engine/controls/Button';
import type { Image } from '../../engine/Image';
import type { Node } from '../../engine/Node';
import type { Label } from '../../engine/text/Label';
import { inkSoft, rarityInk } from '../../uikit/kit/colours';
import { numberFix } from '../../uikit/numbers';
import { type BuyItemInfo, type ItemInfo, Lang, set } from '../../uikit/panel';
import { itemPicture } from '../../uikit/pictures';
import { showPrice } from '../../uikit/rewards';
import type { Grid } from '../cells/Grid';
import { buyItem, type Offer } from '../dialogs/buyItem';
import { PurchaseFlow } from '../purchase/PurchaseFlow';
import { LIMIT } from './goods';

export type GoodsCard = Node & {
  txtName: Label;
  cell: Grid;
  txtLeft: Label;
  buy: Node & { press: Button; icon: Image; price: Label };
  soldOut: Button;
  discount: Button;
  /** Who can buy it, and for how long: whoever fills the card says so. */
  condition: Button;
  time: Button;
};

interface Limited {
  item: ItemInfo;
  bought?: number;
  /** How many one player can have; 0 for any number. */
  limit?: number;
  /** How many are left, where nobody tells how many there were. */
  left?: number;
  /** What the limit is called, if it is not for ever: '每日限购:{1}'. */
  limitText?: string;
  /** Percent of the full price; 0 for none. */
  off?: number;
}

type Goods = Limited & Pick<Offer, 'price' | 'owned' | 'money' | 'most'>;

/** Nothing for any number. */
const leftOf = ({ bought = 0, limit = 0, left = limit ? limit - bought : undefined }: Limited) => left;

function limitOf({ bought = 0, limit = 0, left, limitText = '限购:{1}' }: Limited) {
  if (limit) return Lang.fill(limitText, [`${bought}/${limit}`]);
  return left === undefined ? '' : Lang.fill(limitText, [Math.max(0, left)]);
}

/** 80 is 8折, or -20% where people count that way. */
export const discountText = (percent: number) =>
  Lang.checkChinese() || Lang.checkTWCN() ? Lang.fill('{1}折', [percent / 10]) : `-${100 - percent}%`;

/** A whole card hears a touch anywhere. Others hear it on their button only, and the item tells what it is. */
export function pressCard(card: GoodsCard, isWhole: boolean, press: () => void) {
  const [heard, other] = isWhole ? [card, card.buy.press] : [card.buy.press, card];
  other.off('tap', card);
  heard.on('tap', card, press);
  card.cell.ghost = isWhole;
}

/** Fills a card that does something of its own when it is touched, until it is sold out. */
export function showOffer(card: GoodsCard, offer: Limited, price: string, skin: string, press: () => void) {
  showLook(card, offer, price, skin);
  pressCard(card, card.buy.visible, press);
}

function showLook(card: GoodsCard, offer: Limited, price: string, skin: string) {
  const { item, off = 0 } = offer;
  const isOver = (leftOf(offer) ?? 1) <= 0;
  card.txtName.text = item.name;
  card.txtName.color = rarityInk[item.rare] ?? rarityInk[0];
  card.cell.setItemData(item);
  card.cell.setGray(isOver);
  card.txtLeft.rawText = limitOf(offer);
  set(card.txtLeft, { color: inkSoft, width: LIMIT.alone });
  card.discount.visible = off > 0;
  card.discount.label = discountText(off);
  card.soldOut.visible = isOver;
  card.buy.visible = !isOver;
  card.buy.grey = false;
  card.condition.visible = card.time.visible = false;
  showPrice(card.buy, price, skin);
}

/** Fills a card of `goods`. It asks how many, and `buy` hears a number that can be paid. */
export function showGoods(card: GoodsCard, goods: Goods, buy: (count: number) => unknown) {
  const { item, price, owned, money = ItemConst.ITEM_ZUANSHI, most } = goods;
  showOffer(card, goods, numberFix(price), itemPicture(money), () =>
    buyItem(item, { price, owned, money, left: leftOf(goods), most }, buy),
  );
}

/** Fills a card of `goods` with something that is paid with money. Only its button leads to the payment. */
export function showProduct(card: GoodsCard, goods: Limited & { product: BuyItemInfo }) {
  showLook(card, goods, PurchaseFlow.getPrice(goods.product), '');
  pressCard(card, false, () => PurchaseFlow.payItem(goods.product));
}
