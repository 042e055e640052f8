import { Global } from '../../boot/base/global';
import { only } from '../../engine/only';
import { BasePanel } from '../../uikit/basePanel';
import { StageMaskScene } from './StageMaskPanel.scene';

/** Keeps every touch from the screen while something short plays: `open` before it, `close` after it. */
export class StageMaskPanel extends BasePanel<typeof StageMaskScene> {
  static get instance() {
    return only(StageMaskPanel);
  }
  readonly scene = StageMaskScene;
  override showLoading = false;

  protected override onFirst() {
    this.setDialog(false, 0);
    this.setMaskEffect(false);
    this.setParent(Global.dialogLayer);
  }
}
