import { only } from '../../engine/only';
import { BasePanel } from '../../uikit/basePanel';
import { ShipLuckyScene } from './shipDialogs.scene';

/** Tells by how many percent luck has raised what a grain ship brings. */
export class ShipLuckyPanel extends BasePanel<typeof ShipLuckyScene> {
  static get instance() {
    return only(ShipLuckyPanel);
  }
  readonly scene = ShipLuckyScene;
  private lucky = 0;

  show(percent: number) {
    this.lucky = percent;
    this.present();
  }

  override onShow() {
    this.ui.txtValue.rawText = `${this.lucky}%`;
  }
}
