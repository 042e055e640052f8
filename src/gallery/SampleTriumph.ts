import type { Attribute } from '../data/Attr';
import { celebrate, unveil } from '../gamekit/growth/celebrate';
import { attributeGrowth, showGrowth } from '../gamekit/growth/showGrowth';
import { BasePanel, only } from '../uikit/panel';
import { SampleTriumphScene } from './SampleTriumph.scene';

/** Something has succeeded: what has grown comes line by line, and then what is new. */
export class SampleTriumph extends BasePanel<typeof SampleTriumphScene> {
  static get instance() {
    return only(this);
  }
  readonly scene = SampleTriumphScene;
  private before: readonly Attribute[] = [];
  private after: readonly Attribute[] = [];

  show(before: readonly Attribute[], after: readonly Attribute[]) {
    Object.assign(this, { before, after });
    this.present();
  }

  protected override onFirst() {
    this.closeOnTap();
  }

  override onShow() {
    const { ui } = this;
    showGrowth(ui.growth, attributeGrowth(this.before, this.after));
    ui.skill.visible = false;
    celebrate(this.shown, ui, ui.growth, () => unveil(this.shown, ui.skill));
  }
}
