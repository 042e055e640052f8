import { toPercent } from '../data/Attr';
import { countdown } from '../uikit/countdown';
import { BasePanel, only } from '../uikit/panel';
import { toClockHMS } from '../uikit/times';
import { GalleryKitScene } from './GalleryKit.scene';

export class GalleryKit extends BasePanel<typeof GalleryKitScene> {
  static get instance() {
    return only(GalleryKit);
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
    const { price, attack, txtClock } = this.ui;
    price.icon.skin = 'common/icon_coin.png';
    price.count.rawText = '12800';
    attack.label.text = '攻击';
    attack.value.rawText = '3200';
    attack.next.rawText = `+${toPercent(1250)}`;
    countdown(this.shown, 'clock', 90, (left) => {
      txtClock.rawText = toClockHMS(left);
    });
  }
}
