/*
 * Shows the goods of one shop, chosen by its type. `show` stores the type before presenting,
 * because `query` sends it, and the answer becomes the stock from which `onShow` fills the panel.
 */
import type { Shop } from '../../../../data/Shop';
import { type Stock, showStock, stockOf } from '../../../../gamekit/shop/showStock';
import { SLIDE } from '../../../../uikit/openEffects';
import { BasePanel, Msg, only, type ReceivedFields } from '../../../../uikit/panel';
import { FamilyMjShopPanelScene } from './FamilyMjShopPanel.scene';

/** Each floor of the relic has a merchant of its own. */
export class FamilyMjShopPanel extends BasePanel<typeof FamilyMjShopPanelScene> {
  static get instance() {
    return only(this);
  }
  readonly scene = FamilyMjShopPanelScene;
  private type: number = 0;
  private stock!: Stock;

  show(type: Shop | number) {
    this.type = type;
    this.present();
  }

  protected override query() {
    return Msg.CG_SHOP_QUERY(this.type);
  }
  GC_SHOP_QUERY(told: ReceivedFields['GC_SHOP_QUERY']) {
    // An answer for another shop type is left alone, or its goods would appear under this
    // merchant.
    if (told.shopType !== this.type) return;
    // Must be set before `answered()`, since `onShow` reads it.
    this.stock = stockOf(told);
    this.answered();
  }

  protected override onFirst() {
    this.setDialog(true, 0.8, SLIDE);
  }

  override onShow() {
    const { money, goods } = this.ui;
    // The currency shown is the one the first item costs. An empty stock has none, so the money is
    // hidden.
    const [first] = this.stock.goods;
    money.visible = !!first;
    if (first) money.setType(first.needItemID);
    showStock(this, goods, this.stock);
  }
}
