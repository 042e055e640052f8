import { ItemConst } from '../../../data/ItemConst';
import { ItemBag } from '../../../gamekit/bags/ItemBag';
import { ink, lack } from '../../../uikit/kit/colours';
import { font } from '../../../uikit/markup';
import { numberFix } from '../../../uikit/numbers';
import { BasePanel, Lang, Msg, only, type ReceivedFields, Toast } from '../../../uikit/panel';
import { CopyBuyPanelScene } from './CopyBuyPanel.scene';

/** More fights for ingots, in the dungeon that the offer is for. */
export class CopyBuyPanel extends BasePanel<typeof CopyBuyPanelScene> {
  static get instance() {
    return only(this);
  }
  readonly scene = CopyBuyPanelScene;
  private type = 0;
  private offer!: ReceivedFields['GC_COPY_BUY_CHALLENGE_QUERY'];

  show(type: number) {
    this.type = type;
    this.present();
  }

  protected override query() {
    return Msg.CG_COPY_BUY_CHALLENGE_QUERY(this.type);
  }
  GC_COPY_BUY_CHALLENGE_QUERY(offer: ReceivedFields['GC_COPY_BUY_CHALLENGE_QUERY']) {
    if (offer.type !== this.type) return;
    this.offer = offer;
    this.answered();
  }

  onBought(type: number) {
    if (this.isOpened && !this.isAwaited && type === this.offer.type) this.close();
  }

  protected override onFirst() {
    const { stepper } = this.ui;
    stepper.change = (count) => this.showPrice(count);
    this.ask('btnBuy', () => {
      const { type, price } = this.offer;
      if (this.money >= price) return Msg.CG_COPY_BUY_CHALLENGE_CNT(type, stepper.getCount());
      Toast.show('元宝不足');
      return false;
    });
  }

  override onShow() {
    const { stepper, txtLeft, btnBuy } = this.ui;
    const { boughtCnt, maxCnt, price } = this.offer;
    const left = Math.max(0, maxCnt - boughtCnt);
    txtLeft.text = Lang.getLangArg('今日可兑换次数：{1}', [font(left, lack, 24)]);
    btnBuy.disabled = !left;
    stepper.setMinCount(1);
    // Without anything to choose from it stays where it is.
    stepper.setMaxCount(left && this.money >= price ? left : 1);
    stepper.setCount(1);
  }

  private get money() {
    return ItemBag.getCountByID(ItemConst.ITEM_ZUANSHI);
  }

  private showPrice(count: number) {
    const { txtPrice } = this.ui;
    const { money } = this;
    const { price } = this.offer;
    const canPay = money >= price;
    txtPrice.rawText = canPay ? `${numberFix(money)}/${numberFix(price * count)}` : `0/${price}`;
    txtPrice.color = money >= price * count ? ink : lack;
  }
}
