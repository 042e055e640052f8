import { BasePanel, type CaveBufferInfo, only } from '../../../uikit/panel';
import { CaveTrophyDetailDialogScene } from './CaveTrophyDetailDialog.scene';
import { showTrophy } from './showTrophy';

/** One strategy, large enough to be read. */
export class CaveTrophyDetailDialog extends BasePanel<typeof CaveTrophyDetailDialogScene> {
  static get instance() {
    return only(this);
  }
  readonly scene = CaveTrophyDetailDialogScene;
  private strategy!: CaveBufferInfo;

  show(strategy: CaveBufferInfo) {
    this.strategy = strategy;
    this.present();
  }

  /** Only with something to show. */
  protected override get canOpen() {
    return this.strategy;
  }

  override onShow() {
    showTrophy(this.ui.card, this.strategy, true);
    this.ui.txtAll.text = this.strategy.desc;
  }
}
