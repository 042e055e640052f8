import { Global } from '../../base/Global';
import { ResLoader } from '../../base/ResLoader';
import { SoundManager } from '../../base/SoundManager';
import { only } from '../../engine/only';
import { storage } from '../../engine/storage';
import { BasePanel } from '../../uikit/BasePanel';
import { GameWorld } from '../GameWorld';
import { LoadingScreen } from '../LoadingScreen';
import { loadPageAgain } from '../pageQuery';
import { LoginPanelScene } from './LoginPanel.scene';

const LANGUAGES = ['cn', 'tw', 'hk', 'us', 'vi', 'kr', 'ru', 'en'];
const REGIONS = LANGUAGES.map((code) => code.toUpperCase());
/** Without the line for the address the form is so much lower. */
const ADDRESS_HEIGHT = 72;

/** The login while the game is being made: account and server are typed in. */
export class LoginPanel extends BasePanel<typeof LoginPanelScene> {
  static get instance() {
    return only(this);
  }
  readonly scene = LoginPanelScene;
  override res = ['server', 'cn/server'];
  override showLoading = false;

  protected override onFirst() {
    const { r1, r2 } = this.ui;
    this.setFull();
    this.press('btnEnter', () => this.onEnter());
    r1.selected = LANGUAGES.indexOf(Global.GLOBAL_LANG);
    r2.selected = REGIONS.indexOf(Global.GLOBAL_REGION);
    r1.on('choose', this, () => {
      Global.GLOBAL_LANG = LANGUAGES[r1.selected] ?? Global.GLOBAL_LANG;
      storage.set('lang', Global.GLOBAL_LANG);
      this.rememberForm();
      loadPageAgain();
    });
    r2.on('choose', this, () => {
      Global.GLOBAL_REGION = REGIONS[r2.selected] ?? Global.GLOBAL_REGION;
      storage.set('region', Global.GLOBAL_REGION);
    });
  }

  override onShow() {
    const { txtAccount, boxIP, boxChoice, boxForm } = this.ui;
    LoadingScreen.instance.reveal();
    SoundManager.playLoginMusic();
    boxIP.visible = Global.GLOBAL_SHOW_IP;
    const missing = Global.GLOBAL_SHOW_IP ? 0 : ADDRESS_HEIGHT;
    boxChoice.y = 228 - missing;
    boxForm.height = 640 - missing;
    txtAccount.text = storage.get('quorName') ?? 'test';
    boxIP.txtIP.text = storage.get('quorIp') || Global.DEFAULT_LOGIN_IP;
    boxIP.txtPort.text = storage.get('quorPort') || String(Global.DEFAULT_LOGIN_PORT);
  }

  private rememberForm() {
    const { txtAccount, boxIP } = this.ui;
    storage.set('quorName', txtAccount.text);
    storage.set('quorIp', boxIP.txtIP.text);
    storage.set('quorPort', boxIP.txtPort.text);
  }

  private onEnter() {
    const { txtAccount, boxIP } = this.ui;
    const { txtIP, txtPort } = boxIP;
    Global.GLOBAL_ACCOUNT = txtAccount.text;
    if (Global.GLOBAL_SHOW_IP) Global.GLOBAL_IP = addressOf(txtIP.text.trim(), txtPort.text);
    this.rememberForm();
    LoadingScreen.instance.open('正在加载版本文件');
    this.close();
    // With the time no cache can answer.
    ResLoader.load([{ url: `version.json?${Global.now}`, type: 'json' }], { done: () => GameWorld.instance.enter() });
  }
}

/** Pages that came over an encrypted connection may not open another kind: a whole address is taken as it is. */
const addressOf = (host: string, port: string) => (/^wss?:/.test(host) ? host : `ws://${host}:${port}/`);
