import { AttrId } from '../data/attributes';
import { ItemConst } from '../data/ItemConst';
import { attributeGrowth, showGrowth } from '../gamekit/growth/showGrowth';
import { countdown, momentIn } from '../uikit/countdown';
import { BasePanel, only } from '../uikit/panel';
import { toClockHMS } from '../uikit/times';
import { GalleryKitScene } from './GalleryKit.scene';

export class GalleryKit extends BasePanel<typeof GalleryKitScene> {
  static get instance() {
    return only(this);
  }
  readonly scene = GalleryKitScene;

  protected override onFirst() {
    const { ui } = this;
    ui.tabs.selected = 0;
    ui.slide.on('change', this, () => {
      ui.bar.value = ui.slide.value / 100;
    });
  }

  override onShow() {
    const { price, growth, txtClock } = this.ui;
    price.setCost(ItemConst.ITEM_GOLD, 12_800);
    const attack = (value: number) => [{ key: AttrId.ATK, value }];
    showGrowth(growth, attributeGrowth(attack(3200), attack(3450)));
    countdown(this.shown, 'clock', momentIn(90), (left) => {
      txtClock.rawText = toClockHMS(left);
    });
  }
}
