/*
 * Shows the shop's packs through the premium gift page, with its own scene and pictures.
 */
import type { ViewOf } from '../../../engine/scene';
import { only } from '../../../uikit/panel';
import { PremiumGiftPanel } from '../premiumGifts/PremiumGiftPanel';
import { SGShopPanelScene } from './SGShopPanel.scene';

/** Keys for the palace and stones for the wheel. */
export class SGShopPanel extends PremiumGiftPanel {
  static override get instance() {
    return only(this);
  }
  override readonly scene = SGShopPanelScene;
  declare ui: ViewOf<typeof SGShopPanelScene>;

  override onShow() {
    super.onShow();
    const { places, packs } = this.ui;
    // Read after super.onShow, so that the packs are counted as they now stand. With 4 packs,
    // places 0 to 3 are hidden and 4 to 8 remain.
    places.forEach((place, i) => {
      place.visible = i >= packs.items.length;
    });
  }

  protected override picturesOf() {
    return { ground: 'fuli/sgshop_bg.jpg', imgTitle: 'cn/fuli/sgshop.png' };
  }
}
