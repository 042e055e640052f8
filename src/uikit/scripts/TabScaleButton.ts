import type { Button } from '../../engine/controls/Button';
import { ScaleButton } from './ScaleButton';

/** A tab whose picture, its child "img", rises while it is selected or pressed. */
export class TabScaleButton extends ScaleButton {
  declare node: Button;
  /** Where the picture rests. */
  syImg = 23;
  /** How far it rises. */
  disY = 6;

  override onAwake() {
    this.sound = 'page';
  }

  override onEnable() {
    super.onEnable();
    this.node.on('change', this, () => this.follow());
    this.follow();
  }

  setTextPos(rise = 0) {
    const image = this.node.find('img');
    if (image) image.y = this.syImg - rise;
  }

  protected override press() {
    super.press();
    this.setTextPos(this.disY);
  }

  protected override mouseUp() {
    super.mouseUp();
    this.follow();
  }

  private follow() {
    this.setTextPos(this.node.selected ? this.disY : 0);
  }
}
