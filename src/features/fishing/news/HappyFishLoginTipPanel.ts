import { PopupQueue } from '../../../data/PopupQueue';
import { showDrops } from '../../../gamekit/widgets/showDrops';
import { BasePanel, type ItemInfo, only, Panel, PanelManager, type ReceivedFields } from '../../../uikit/panel';
import { HappyFishLoginTipPanelScene } from './HappyFishLoginTipPanel.scene';

/** The lake is open: whoever has just come hears of it, as soon as nothing else wants him. */
export class HappyFishLoginTipPanel extends BasePanel<typeof HappyFishLoginTipPanelScene> {
  static get instance() {
    return only(this);
  }
  readonly scene = HappyFishLoginTipPanelScene;
  override showLoading = false;
  private items: readonly ItemInfo[] = [];

  GC_HAPPYFISH_OPEN_TIPS({ items }: ReceivedFields['GC_HAPPYFISH_OPEN_TIPS']) {
    this.items = items;
    PopupQueue.push(this, PopupQueue.OFFER);
  }

  protected override onFirst() {
    this.press('btnGo', () => {
      this.close();
      PanelManager.open(Panel.FISHING);
    });
  }

  override onShow() {
    showDrops(this.ui.rewards, this.items, []);
  }
}
