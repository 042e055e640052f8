import { Global, type ServerEntry } from '../../base/Global';
import { Lang } from '../../base/Lang';
import { SoundManager } from '../../base/SoundManager';
import type { Node } from '../../engine/Node';
import { only } from '../../engine/only';
import { set } from '../../engine/set';
import { tween } from '../../engine/tweens';
import { BasePanel } from '../../uikit/BasePanel';
import { Toast } from '../../uikit/Toast';
import { GameWorld } from '../GameWorld';
import { fillScreen, LoadingScreen } from '../LoadingScreen';
import { PlatformManager } from '../PlatformManager';
import { app } from '../platform/ChannelTests';
import { publication } from './publication';
import { ReadMePanel } from './ReadMePanel';
import { ServerAgePanel } from './ServerAgePanel';
import { ServerMainPanelScene } from './ServerMainPanel.scene';
import { ServerNoticePanel } from './ServerNoticePanel';
import { ServerSelectPanel } from './ServerSelectPanel';
import { iconOf, STATUS3 } from './serverEntry';
import { isLoginSeen } from './texts';

/** How the player agrees to the privacy policy. In any other mode above 0 the box is there, empty, and nobody asks. */
const Consent = { NONE: 0, ASKED: 1, TICKED: 2, ASKED_AND_TICK: 4 } as const;

/** Heights of the side buttons that can be seen, from the top. */
const PLACES = [33, 122, 212];
const LINE = 24;
/** Some channels write on dark pictures. */
const LIGHT_TEXT = '#d9cccc';
const HEALTH = [
  '抵制不良游戏，拒绝盗版游戏。注意自我保护，谨防受骗上当。',
  '适度游戏益脑，沉迷游戏伤身。合理安排时间，享受健康生活。',
];

/** The login screen of players whom their host has logged in: which server, and in. */
export class ServerMainPanel extends BasePanel<typeof ServerMainPanelScene> {
  static get instance() {
    return only(this);
  }
  readonly scene = ServerMainPanelScene;
  override showLoading = false;
  /** 1 when the host lets the player change the account. */
  private phpStatus = 0;
  private bgUrl = '';

  protected override onInit() {
    this.bgUrl = PlatformManager.getServerPath();
    this.res.push('server', 'cn/server', this.bgUrl);
    const { logo } = publication();
    if (logo) this.res.push(logo.skin);
  }

  protected override onFirst() {
    const { ui } = this;
    this.setFull();
    this.press('btnEnter', () => this.onEnter());
    this.press('btnSelect', () => ServerSelectPanel.instance.open());
    this.press('btnNotice', () => ServerNoticePanel.instance.show());
    this.press('btnSwitch', () => PlatformManager.changeAccount());
    this.press('btnExit', () => PlatformManager.onExitGame());
    this.press('btnAge16', () => this.onAge16());
    this.press('lblUser', () => ReadMePanel.instance.getText('user'));
    this.press('lblPrivate', () => ReadMePanel.instance.getText('private'));
    for (const line of [ui.txt1, ui.txt2, ui.txt3, ui.txt4]) {
      this.press(line, () => {
        if (line.text) PlatformManager.versionInfo();
      });
    }
    ServerSelectPanel.instance.callback = (server) => this.setData(server);
    ReadMePanel.instance.agreed = () => {
      if (Global.GLOBAL_PRIVATE_POLICY !== Consent.ASKED_AND_TICK) ui.btnAgree.selected = true;
    };
    ui.bg.skin = this.bgUrl;
    const { logo } = publication();
    if (logo) ui.imgLogo.skin = logo.skin;
    Object.assign(ui.boxLogo, logo?.place);
    ui.btnNotice.visible = true;
    ui.btnExit.visible = (PlatformManager.isPELV11() && app('PELV11_APPID_1')()) || PlatformManager.isULT();
  }

  override onResize() {
    super.onResize();
    fillScreen(this.ui.bg);
  }

  override onShow() {
    const { ui } = this;
    LoadingScreen.instance.reveal();
    SoundManager.playLoginMusic();
    this.setData(Global.serverData);
    this.onShowChangeAccount(this.phpStatus);
    this.showLines();
    // Draws the eye to the one thing to do.
    tween(this.shown, ui.glow, { alpha: 1 }, 1200, { ease: 'sineInOut', times: Number.POSITIVE_INFINITY, back: true });
    const mode = Global.GLOBAL_PRIVATE_POLICY;
    ui.boxX7.visible = mode > Consent.NONE;
    ui.btnAgree.selected = mode === Consent.TICKED;
    inARow(ui.boxX7);
    if (mode === Consent.ASKED || mode === Consent.ASKED_AND_TICK) ReadMePanel.instance.open();
    ui.btnAge16.visible = Global.GLOBAL_AGE_NOTICE === 1;
    if (Global.last0?.showNotice) ServerNoticePanel.instance.show();
  }

  /** The host says whether the player may change the account. */
  onShowChangeAccount(state: number) {
    this.phpStatus = state;
    if (!this.inStage()) return;
    const { btnNotice, btnSwitch, btnExit } = this.ui;
    btnSwitch.visible = state === 1;
    [btnNotice, btnSwitch, btnExit]
      .filter(({ visible }) => visible)
      .forEach((button, i) => {
        button.y = PLACES[i];
      });
  }

  setData(server: ServerEntry | undefined) {
    if (!server) return;
    Global.setServerData(server);
    this.ui.imgIcon.skin = iconOf(server);
    this.ui.txtServerName.text = server.serverName;
  }

  /** What the law wants to be read, one line below the other; everything else stands above. */
  private showLines() {
    const { ui } = this;
    const { lines } = publication();
    const color = PlatformManager.getServerTextColor();
    const health = Lang.checkTWCN() ? [] : HEALTH;
    let y = 8;
    for (const [line, text = ''] of [
      [ui.txt1, lines.txt1],
      [ui.txt2, lines.txt2],
      [ui.txt3, lines.txt3],
      [ui.txt4, lines.txt4],
      [ui.txt7, health[0]],
      [ui.txt8, health[1]],
      [ui.txt5, `${Lang.getLang('版本号：')}${Global.GLOBAL_VERSION}${Global.MY_VERSION}`],
    ] as const) {
      set(line, { text, color, y, visible: !!text });
      if (text) y += LINE;
    }
    if (color === LIGHT_TEXT) ui.ground.fill = '#b02b1d1a';
    ui.boxLines.height = y + 8;
    ui.boxLines.visible = y > 8;
    ui.boxEnter.bottom = ui.boxLines.visible ? ui.boxLines.height : 20;
    ui.txt5.color = PlatformManager.getServerText5Color();
  }

  private onEnter() {
    const server = Global.serverData;
    if (!server) return;
    if (!server.isCreaterRole) {
      Toast.show('服务器维护中，请稍候再试');
    } else if (server.status === STATUS3) {
      ServerNoticePanel.instance.show();
      Toast.show('服务器维护中，请稍候再试。');
    } else if (Global.GLOBAL_PRIVATE_POLICY > Consent.NONE && !this.ui.btnAgree.selected) {
      Toast.show('请先同意用户协议及隐私政策');
    } else {
      this.close();
      GameWorld.instance.enter();
    }
  }

  private onAge16() {
    if (!Lang.checkTWCN()) ServerAgePanel.instance.show();
  }
}

isLoginSeen.fill(() => ServerMainPanel.instance.inStage());

/** Languages need different room for the same words. */
function inARow(box: Node) {
  let x = 0;
  for (const child of box.children) {
    child.x = x;
    x += child.width + 6;
  }
  box.scale = Math.min(1, (Global.STAGE_WIGTH - 20) / x);
  box.x = (Global.STAGE_WIGTH - x * box.scale) / 2;
}
