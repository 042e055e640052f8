import { EventPage } from '../../../gamekit/events/EventPage';
import { showDailyGift } from '../../../gamekit/events/showDailyGift';
import { PurchaseFlow } from '../../../gamekit/purchase/PurchaseFlow';
import { showPack } from '../../../gamekit/widgets/showPack';
import type { BuyItemInfo, MiaoshaGiftInfo } from '../../../net/records';
import { ifSure } from '../../../uikit/ifSure';
import { Lang, only, type ReceivedFields } from '../../../uikit/panel';
import { showPrice } from '../../../uikit/rewards';
import { oldPriceOf, sortOut } from './flashSale';
import { WonderfulGiftPanelScene } from './WonderfulGiftPanel.scene';

const DOUBT = '一键购买所有礼包可享折扣优惠<br/>是否坚持购买单个礼包？<br/>（购买任一礼包后优惠将会消失）';

/** Three cheap packs for a day, still cheaper together, and one that is free. */
export class WonderfulGiftPanel extends EventPage<typeof WonderfulGiftPanelScene> {
  static get instance() {
    return only(this);
  }
  readonly scene = WonderfulGiftPanelScene;
  private free?: MiaoshaGiftInfo;
  private packs: readonly MiaoshaGiftInfo[] = [];
  private all!: BuyItemInfo;

  GC_OPENACT_MIAOSHA_QUERY({ gifts, allGifts }: ReceivedFields['GC_OPENACT_MIAOSHA_QUERY']) {
    Object.assign(this, sortOut(gifts));
    this.all = allGifts;
    this.answered();
  }

  protected override onFirst() {
    const { btnMianfei, all } = this.ui;
    this.ask(btnMianfei, () => !!this.free && this.claim(this.free.id));
    this.press(all.press, () => PurchaseFlow.payItem(this.all));
  }

  /** All of them can be bought together, as long as none was. */
  private get hasOffer() {
    return this.packs.length > 0 && this.packs.every(({ isBuy }) => !isBuy);
  }

  override onShow() {
    const { ui } = this;
    const isFree = !!this.free && !this.free.isBuy;
    ui.btnMianfei.visible = isFree;
    showDailyGift(ui.btnMianfei, isFree);
    ui.boxOne.visible = this.hasOffer;
    showPrice(ui.all, PurchaseFlow.getPrice(this.all));
    const oldPrice = oldPriceOf(this.packs);
    ui.txtOldPrice.rawText = Lang.fill('原价：{1}', [`${Lang.PriceChar}${oldPrice}`]);
    ui.txtOldPrice.visible = oldPrice > PurchaseFlow.getPriceNumber(this.all);
    ui.packs.show(this.packs, (row, { id, name, items, isBuy, buyItem: [product] }) => {
      showPack(row, { name, items, left: isBuy ? 0 : 1, product });
      row.txtLeft.rawText = '';
      row.soldOut.label = '已购买';
      row.icon.skin = `res/image/com/center/mslb_icon${id}.png`;
      row.items.setChoose(isBuy > 0);
      row.buy.press.on('tap', row, () => this.buy(product));
    });
  }

  private buy(product: BuyItemInfo) {
    const doubts = this.hasOffer ? [DOUBT] : [];
    ifSure(doubts, () => PurchaseFlow.payItem(product));
  }
}
