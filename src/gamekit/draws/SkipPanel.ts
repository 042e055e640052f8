import { BasePanel, Global, only } from '../../uikit/panel';
import { SkipPanelScene } from './SkipPanel.scene';

/** Lies over everything while something turns: a tap anywhere does not wait for it. */
export class SkipPanel extends BasePanel<typeof SkipPanelScene> {
  static get instance() {
    return only(this);
  }
  readonly scene = SkipPanelScene;
  override showLoading = false;
  private skip = () => {};

  show(skip: () => void) {
    this.skip = skip;
    this.present();
  }

  protected override onFirst() {
    this.setParent(Global.dialogLayer);
    this.press('skip', () => {
      this.withdraw();
      this.skip();
    });
  }
}
