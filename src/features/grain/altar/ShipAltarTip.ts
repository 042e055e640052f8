import { BasePanel, only } from '../../../uikit/panel';
import { ShipAltarTipScene } from './ShipAltarTip.scene';

/** What a blessing of the altar does for the grain ships. */
export class ShipAltarTip extends BasePanel<typeof ShipAltarTipScene> {
  static get instance() {
    return only(this);
  }
  readonly scene = ShipAltarTipScene;
  private str = '';

  show(text: string) {
    this.str = text;
    this.present();
  }

  override onShow() {
    const { box, txtDesc } = this.ui;
    txtDesc.text = this.str;
    box.height = txtDesc.textHeight + 2 * txtDesc.y;
  }
}
