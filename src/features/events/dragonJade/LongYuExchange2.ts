/*
 * Shows an exchange shop together with the player's holding of the coin it takes. The base page
 * draws the goods; this one adds the coin's icon, its count and the shop's text.
 */
import { followBag } from '../../../gamekit/cells/heldCounts';
import { ExchangePage, only } from '../../../gamekit/events/page';
import { itemPicture } from '../../../uikit/pictures';
import { LongYuExchange2Scene } from './dragonJade.scene';

/** What the coins of the sea buy. */
export class LongYuExchange2 extends ExchangePage<typeof LongYuExchange2Scene> {
  static get instance() {
    return only(this);
  }
  readonly scene = LongYuExchange2Scene;

  updateNeedNum() {
    this.refreshSoon();
  }

  protected override onFirst() {
    followBag(this);
    this.ui.itemCnt.init();
  }

  override onShow() {
    const { ui, shop } = this;
    // Without money nothing is for sale.
    if (!shop?.item.id) return;
    // Runs after the check, so the goods are not drawn before the shop names its coin.
    super.onShow();
    ui.itemCnt.setIcon(itemPicture(shop.item.icon));
    ui.itemCnt.showHeld(shop.item.id);
    ui.txtAbout.text = shop.content;
    // The box is hidden when the shop has no text.
    ui.boxAbout.visible = !!shop.content;
  }
}
