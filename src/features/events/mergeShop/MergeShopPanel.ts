import { EventPage } from '../../../gamekit/events/EventPage';
import { showGoods } from '../../../gamekit/widgets/showGoods';
import type { ItemExchangeInfo } from '../../../net/records';
import { only, type ReceivedFields } from '../../../uikit/panel';
import { lock } from '../../../uikit/waiting';
import { inOrder } from './inOrder';
import { MergeShopPanelScene } from './MergeShopPanel.scene';

/** Things at a discount, for as long as two servers celebrate that they are one. */
export class MergeShopPanel extends EventPage<typeof MergeShopPanelScene> {
  static get instance() {
    return only(this);
  }
  readonly scene = MergeShopPanelScene;
  private offers: readonly ItemExchangeInfo[] = [];

  GC_ABS_ACT_ITEM_EXCHANGE_QUERY({ exchanges, leftTime }: ReceivedFields['GC_ABS_ACT_ITEM_EXCHANGE_QUERY']) {
    this.offers = inOrder(exchanges);
    this.answered(leftTime);
  }

  protected override onAppear() {
    this.ui.goods.toTop();
  }

  override onShow() {
    const { ui } = this;
    this.showEnd(ui.txtEnd);
    ui.goods.show(this.offers, (card, { item, cnt, needItem, id, zhekou }) => {
      showGoods(card, { item, price: needItem.cnt, money: needItem.id, left: cnt, off: zhekou }, (count) => {
        if (this.claim(id, 0, count)) lock(card, this);
      });
    });
  }
}
