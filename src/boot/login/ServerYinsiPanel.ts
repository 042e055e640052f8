import { only } from '../../engine/only';
import { BasePanel } from '../../uikit/BasePanel';
import { ServerYinsiPanelScene } from './ServerYinsiPanel.scene';

export type Agreement = 'user' | 'private';

/** The whole text of the user agreement or of the privacy policy. */
export class ServerYinsiPanel extends BasePanel<typeof ServerYinsiPanelScene> {
  static get instance() {
    return only(this);
  }
  readonly scene = ServerYinsiPanelScene;
  private showStr = '';
  private type = '';

  showText(html: string, kind: Agreement) {
    this.showStr = html;
    this.type = kind === 'user' ? '用户协议' : '隐私协议';
    this.present();
    this.setTop();
  }

  override onShow() {
    this.ui.txtTitle.text = this.type;
    this.ui.txtContent.text = this.showStr;
    this.ui.scroll.toTop();
  }
}
