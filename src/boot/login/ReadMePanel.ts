import { Global } from '../../base/Global';
import { only } from '../../engine/only';
import { BasePanel } from '../../uikit/BasePanel';
import { PlatformManager } from '../PlatformManager';
import { ReadMePanelScene } from './ReadMePanel.scene';
import { type Agreement, ServerYinsiPanel } from './ServerYinsiPanel';
import { fetchText } from './texts';

const NOTE =
  '<p>欢迎来到三国！开始之前，请了解我们如何对待你的信息：</p>' +
  '<p>1. 为了账号安全，我们会收集设备型号、系统版本和设备标识；</p>' +
  '<p>2. 为了能够一键登录，我们会检查手机是否装有相应的登录服务；</p>' +
  '<p>3. 为了在本机保存游戏数据，我们会申请存储权限；</p>' +
  '<p>4. 敏感权限只在需要时申请，并且只有在你同意之后才会使用。</p>' +
  '<p>请阅读<a href="1" color="#3f7fb5">《用户协议》</a>和<a href="2" color="#3f7fb5">《隐私协议》</a>。点击同意，即表示你已阅读并接受它们的全部内容。</p>';

/** Asks the player to agree before anything else. */
export class ReadMePanel extends BasePanel<typeof ReadMePanelScene> {
  static get instance() {
    return only(this);
  }
  readonly scene = ReadMePanelScene;
  agreed = () => {};

  protected override onFirst() {
    this.setCloseDialogOnSide(false);
    // There is no answer but yes or no.
    this.ui.btnClose.visible = false;
    this.ui.txtContent.on('link', this, (link) => this.getText(link === '1' ? 'user' : 'private'));
    this.press('btnAgree', () => this.agree());
    this.press('btnRefuse', () => this.refuse());
  }

  override onShow() {
    this.ui.txtContent.text = NOTE;
    this.ui.scroll.toTop();
  }

  getText(type: Agreement) {
    const query = { gamePlatform: Global.GAME_PLATFORM, type, appid: Global.GLOBAL_APPID };
    fetchText(Global.GLOBAL_USRE_AGGREMENT, query, (html) => ServerYinsiPanel.instance.showText(html, type));
  }

  private agree() {
    this.agreed();
    this.close();
  }

  private refuse() {
    // The native shell takes the hook for a wish to delete the account.
    if (PlatformManager.isNative()) PlatformManager.exitMiniProgram();
    else PlatformManager.onExitGame();
    this.close();
  }
}
