/*
 * Shows the goods of one shop together with the money they cost. show() notes the shop and
 * presents the panel, query() asks for that shop, and its reply becomes the stock that onShow()
 * draws.
 */
import type { Shop } from '../../../data/Shop';
import { showSeller } from '../../../gamekit/shop/showSeller';
import { type Stock, showStock, stockOf } from '../../../gamekit/shop/showStock';
import { moneyOf } from '../../../gamekit/widgets/moneySources';
import { SLIDE } from '../../../uikit/openEffects';
import { BasePanel, Msg, only, type ReceivedFields } from '../../../uikit/panel';
import { kingwarShopPanelScene } from './kingwarShopPanel.scene';

/** Changes what was earned in the king war for other things. */
export class kingwarShopPanel extends BasePanel<typeof kingwarShopPanelScene> {
  static get instance() {
    return only(this);
  }
  readonly scene = kingwarShopPanelScene;
  private type?: Shop;
  private stock?: Stock;

  show(type: Shop) {
    this.type = type;
    this.present();
  }

  protected override query() {
    // Compared with undefined, not by truth, so that a shop numbered 0 would be asked for too.
    // Before show() there is nothing to ask.
    return this.type !== undefined && Msg.CG_SHOP_QUERY(this.type);
  }

  GC_SHOP_QUERY(told: ReceivedFields['GC_SHOP_QUERY']) {
    // A reply about another shop must not replace this stock.
    if (told.shopType !== this.type) return;
    this.stock = stockOf(told);
    this.answered();
  }

  protected override onFirst() {
    const { btnRefresh, txtNext, txtTime, txtCount } = this.ui;
    this.setDialog(true, 0.8, SLIDE);
    // Its goods stay as long as the season.
    for (const control of [btnRefresh, txtNext, txtTime, txtCount]) control.visible = false;
  }

  override onShow() {
    const { ui, stock } = this;
    if (!stock) return;
    showSeller(ui, stock.shopType, '巅峰商店', '能站上巅峰的人，这里的宝物随你挑！');
    const [first] = stock.goods;
    // The first of the goods decides which money is shown; an empty shop leaves the display as it
    // was.
    if (first) ui.money.setType(moneyOf(first.needItemID));
    showStock(this, ui.goods, stock);
  }
}
