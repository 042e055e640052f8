import { showRewards } from '../../../gamekit/dialogs/reward';
import { BasePanel, type ItemInfo, only } from '../../../uikit/panel';
import { YuPeiBackPanelScene } from './YuPeiBackPanel.scene';

const MOST_ROWS = 2;

/** What melting would bring. It can be confirmed once: the same pieces a second time would be others of their stacks. */
export class YuPeiBackPanel extends BasePanel<typeof YuPeiBackPanelScene> {
  static get instance() {
    return only(this);
  }
  readonly scene = YuPeiBackPanelScene;
  private itemList: readonly ItemInfo[] = [];
  private callback?: () => void;

  show(items: readonly ItemInfo[], confirm: () => void) {
    this.itemList = items;
    this.callback = confirm;
    this.present();
  }

  protected override onFirst() {
    this.press('btnCancel', () => this.close());
    this.press('btnConfirm', () => {
      const { callback } = this;
      this.callback = undefined;
      this.refresh();
      callback?.();
    });
  }
  protected override onLeft() {
    this.callback = undefined;
  }

  override onShow() {
    const { box, items, btnConfirm } = this.ui;
    btnConfirm.disabled = !this.callback;
    showRewards(box, items, this.itemList, MOST_ROWS);
  }
}
