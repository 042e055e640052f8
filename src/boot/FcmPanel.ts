import { Global } from '../base/Global';
import { only } from '../engine/only';
import { stage } from '../engine/stage';
import { BasePanel } from '../uikit/BasePanel';
import { DisconnectTips } from './DisconnectTips';
import { FcmPanelScene } from './FcmPanel.scene';
import { PlatformManager } from './PlatformManager';

/** Young players have to stop for today. There is no way past it but to show one's real name. */
export class FcmPanel extends BasePanel<typeof FcmPanelScene> {
  static get instance() {
    return only(this);
  }
  readonly scene = FcmPanelScene;
  override showLoading = false;

  protected override onFirst() {
    // Over everything, also over the loading screen of a login.
    this.setParent(stage);
    this.setBlackMask(0.8);
    this.press('btnConfirm', () => {
      if (Global.fcmState === 0) PlatformManager.fcm();
    });
  }

  override onShow() {
    this.ui.txtContent.text = DisconnectTips.getTip();
    this.ui.btnConfirm.label = Global.fcmState === 0 ? '立即认证' : '确认';
  }
}
