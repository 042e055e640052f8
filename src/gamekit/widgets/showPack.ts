import { ItemConst } from '../../data/ItemConst';
import type { Button } from '../../engine/controls/Button';
import type { Image } from '../../engine/Image';
import type { Node } from '../../engine/Node';
import type { Label } from '../../engine/text/Label';
import type { Wording } from '../../engine/text/written';
import { once } from '../../uikit/Consent';
import { numberFix } from '../../uikit/numbers';
import { type BuyItemInfo, type ItemInfo, Lang } from '../../uikit/panel';
import { itemPicture } from '../../uikit/pictures';
import { showPrice } from '../../uikit/rewards';
import { PurchaseFlow } from '../purchase/PurchaseFlow';
import type { LineGrids } from './LineGrids';

type PackRow = Node & {
  txtName: Label;
  items: LineGrids;
  txtLeft: Label;
  buy: Node & { press: Button; icon: Image; price: Label };
  soldOut: Button;
};

interface Pack {
  name?: Wording;
  items: readonly ItemInfo[];
  /** How many the player can still have. */
  left: number;
  /** Without one, or for nothing, the pack is free. */
  product?: BuyItemInfo;
  /** What it costs, if it is not paid with money. */
  ingots?: number;
}

/** Fills a row of `packRows`. For what costs ingots, or nothing, `take` runs. */
export function showPack(row: PackRow, { name = '', items, left, product, ingots = 0 }: Pack, take = () => {}) {
  const money = product && PurchaseFlow.getPriceNumber(product) ? product : undefined;
  row.txtName.text = name;
  row.items.setDatas(items);
  row.txtLeft.rawText = left > 0 ? Lang.fill('限购：{1}次', [left]) : '';
  row.buy.visible = left > 0;
  row.soldOut.visible = left <= 0;
  if (ingots) showPrice(row.buy, numberFix(ingots), itemPicture(ItemConst.ITEM_ZUANSHI));
  else showPrice(row.buy, money ? PurchaseFlow.getPrice(money) : Lang.getLang('免费'));
  row.buy.press.on('tap', row, () => (money ? PurchaseFlow.payItem(money) : once(take)));
}

/** What can still be had comes first. */
export const byLeft =
  <T extends { id: number }>(leftOf: (pack: T) => number) =>
  (a: T, b: T) =>
    Number(leftOf(a) <= 0) - Number(leftOf(b) <= 0) || a.id - b.id;
