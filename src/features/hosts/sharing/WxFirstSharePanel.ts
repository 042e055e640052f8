import { PlatformManager } from '../../../boot/PlatformManager';
import { PopupQueue } from '../../../data/PopupQueue';
import { BasePanel, type ItemInfo, only, type ReceivedFields } from '../../../uikit/panel';
import { showPerks } from '../showPerks';
import { WxFirstSharePanelScene } from './WxFirstSharePanel.scene';

/** Once, the server tells what the player gets for the first friend. He reads it when he is back in the city. */
export class WxFirstSharePanel extends BasePanel<typeof WxFirstSharePanelScene> {
  static get instance() {
    return only(this);
  }
  readonly scene = WxFirstSharePanelScene;
  private rewards: readonly ItemInfo[] = [];
  private needShow = false;

  GC_SHARE_PLATFORM_FIRST_TIP({ items }: ReceivedFields['GC_SHARE_PLATFORM_FIRST_TIP']) {
    this.rewards = items;
    this.needShow = true;
  }

  show() {
    if (!this.needShow) return;
    this.needShow = false;
    PopupQueue.push(this, PopupQueue.OFFER);
  }

  protected override onFirst() {
    this.press('btnDo', () => {
      PlatformManager.share();
      this.close();
    });
  }

  override onShow() {
    showPerks(this.ui, this.rewards, false);
  }
}
