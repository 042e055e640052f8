import { BasePanel, only } from '../../../uikit/panel';
import { ShipLuckyPanelScene } from './ShipLuckyPanel.scene';

/** Tells by how many percent luck has raised what a grain ship brings. */
export class ShipLuckyPanel extends BasePanel<typeof ShipLuckyPanelScene> {
  static get instance() {
    return only(this);
  }
  readonly scene = ShipLuckyPanelScene;
  private lucky = 0;

  show(percent: number) {
    this.lucky = percent;
    this.present();
  }

  override onShow() {
    this.ui.txtValue.rawText = `${this.lucky}%`;
  }
}
