import { BasePanel, Global, only } from '../../uikit/panel';
import { isPlayerBusy } from '../../uikit/timed';
import { StageMaskPanelScene } from './StageMaskPanel.scene';

/** Keeps every touch from the screen while something short plays: `open` before it, `close` after it. */
export class StageMaskPanel extends BasePanel<typeof StageMaskPanelScene> {
  static get instance() {
    return only(this);
  }
  readonly scene = StageMaskPanelScene;
  override showLoading = false;

  protected override onFirst() {
    this.setDialog(false, 0);
    this.setMaskEffect(false);
    this.setParent(Global.dialogLayer);
  }
}

isPlayerBusy.when(() => StageMaskPanel.instance.inStage());
