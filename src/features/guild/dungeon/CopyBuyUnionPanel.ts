import { owns } from '../../../gamekit/bags/owns';
import { BasePanel, Lang, Msg, only, type ReceivedFields, Toast } from '../../../uikit/panel';
import { priceOf } from './attempts';
import { CopyBuyUnionPanelScene } from './CopyBuyUnionPanel.scene';

/** More attempts at the boss. Each one of a day costs more than the one before. */
export class CopyBuyUnionPanel extends BasePanel<typeof CopyBuyUnionPanelScene> {
  static get instance() {
    return only(this);
  }
  readonly scene = CopyBuyUnionPanelScene;
  private offer!: ReceivedFields['GC_UNION_COPY_BUY_QUERY'];

  protected override query() {
    return Msg.CG_UNION_COPY_BUY_QUERY();
  }
  GC_UNION_COPY_BUY_QUERY(offer: ReceivedFields['GC_UNION_COPY_BUY_QUERY']) {
    this.offer = offer;
    this.answered();
  }

  private get price() {
    const { prices, boughtCnt } = this.offer;
    return priceOf(prices, boughtCnt, this.ui.stepper.getCount());
  }

  protected override onFirst() {
    const { stepper, price, box } = this.ui;
    stepper.change = () => {
      price.setCost(this.offer.itemId, this.price);
      price.x = (box.width - price.width) / 2;
    };
    this.ask('btnBuy', () => this.buy());
  }

  override onShow() {
    const { stepper, txtLeft, btnBuy } = this.ui;
    const { maxCnt, boughtCnt } = this.offer;
    const left = Math.max(0, maxCnt - boughtCnt);
    txtLeft.rawText = Lang.fill('今日可兑换次数：{1}', [left]);
    btnBuy.disabled = !left;
    stepper.setMaxCount(left);
    stepper.setCount(Math.min(1, left));
  }

  private buy() {
    if (owns(this.offer.itemId, this.price)) return Msg.CG_UNION_COPY_BUY_CNT(this.ui.stepper.getCount());
    Toast.show('货币不足');
    return false;
  }
}
