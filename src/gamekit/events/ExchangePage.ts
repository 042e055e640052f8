import type { Scene } from '../../engine/scene';
import type { Label } from '../../engine/text/Label';
import type { ItemExchangeInfo, ReceivedFields } from '../../uikit/panel';
import type { ScrollViewRoll } from '../../uikit/scroll/ScrollViewRoll';
import { heldOf } from '../widgets/heldOf';
import { type GoodsCard, showGoods } from '../widgets/showGoods';
import { EventPage } from './EventPage';

type ExchangeScene = Scene<{ goods: ScrollViewRoll<GoodsCard>; txtEnd: Label }>;

/** What can still be had comes first. */
export const inOrder = (offers: readonly ItemExchangeInfo[]) =>
  offers.toSorted((a, b) => Number(a.cnt <= 0) - Number(b.cnt <= 0) || a.id - b.id);

/** A page of `eventShop` that takes money of the game. */
export abstract class ExchangePage<S extends ExchangeScene = ExchangeScene> extends EventPage<S> {
  protected shop?: ReceivedFields['GC_ABS_ACT_ITEM_EXCHANGE_QUERY'];

  GC_ABS_ACT_ITEM_EXCHANGE_QUERY(shop: ReceivedFields['GC_ABS_ACT_ITEM_EXCHANGE_QUERY']) {
    this.shop = shop;
    this.answered(shop.leftTime);
  }

  override onShow() {
    const { ui, shop } = this;
    this.showEnd(ui.txtEnd);
    ui.goods.show(inOrder(shop?.exchanges ?? []), (card, { item, cnt, needItem, id, zhekou }) => {
      const price = { price: needItem.cnt, money: needItem.id, owned: heldOf };
      showGoods(card, { item, ...price, left: cnt, off: zhekou }, (count) => this.claim(id, 0, count));
    });
  }
}
