import { Global } from '../base/Global';
import { disconnected } from '../base/moments';
import { clock } from '../engine/clock';
import { networkTold } from '../engine/network';
import { only } from '../engine/only';
import { stage } from '../engine/stage';
import { eachFrame, stop } from '../engine/timers';
import { Msg } from '../net/Msg';
import { BasePanel } from '../uikit/BasePanel';
import { Spinner } from '../uikit/Spinner';
import { CityState } from './cityEntry';
import { DisconnectPanelScene } from './DisconnectPanel.scene';
import { DisconnectTips } from './DisconnectTips';
import { LoadingScreen } from './LoadingScreen';
import { shellConfig } from './nativeShell';
import { PlatformManager } from './PlatformManager';

/** The connection was lost and nobody said why. */
const LOST = 1;
/** The account has logged in elsewhere. */
const ELSEWHERE = 4;
/** Before the first attempt, at most. */
const FIRST_PAUSE = 1000;
const LONGEST_PAUSE = 30_000;
/** Between two presses of the player's that count. */
const PRESS_PAUSE = 500;
/** So long the client tries quietly; then the player is told, and can leave. */
const QUIET_TIME = 10_000;

/**
 * Each pause is about twice as long as the one before, and not the same for all: a server that comes back does not meet
 * all its players in the same moment.
 */
const pauseAfter = (attempts: number) =>
  Math.min(FIRST_PAUSE * 2 ** attempts, LONGEST_PAUSE) * (0.5 + clock.random() / 2);

/** The connection is gone. It comes back by itself, unless the server had a reason. */
export class DisconnectPanel extends BasePanel<typeof DisconnectPanelScene> {
  static get instance() {
    return only(this);
  }
  readonly scene = DisconnectPanelScene;
  override showLoading = false;
  private lostAt?: number;
  private attempts = 0;
  /** The server has picked up, but not let the player in yet. */
  private isAwaitingLogin = false;
  /** When the next attempt is due. */
  private nextAt = 0;
  private lastAt = Number.NEGATIVE_INFINITY;

  show() {
    if (!Msg.isConnect) disconnected.come();
    Global.isFirst = false;
    this.isAwaitingLogin = false;
    this.lostAt ??= clock.time;
    this.nextAt = clock.time + pauseAfter(this.attempts);
    eachFrame(this, 'watch', () => this.watch());
    this.present();
  }

  /** The login is on its way. Until it is answered the player can still leave, or try anew. */
  awaitLogin() {
    this.isAwaitingLogin = true;
    if (this.inStage()) this.setTop();
  }

  /** The player is logged in again. A server that only picks up and hangs up does not count. */
  onLogin() {
    this.isAwaitingLogin = false;
    this.lostAt = undefined;
    this.attempts = 0;
  }

  protected override onFirst() {
    this.setParent(stage);
    this.setBlackMask(0);
    // Whoever comes back to the game finds the next attempt under way, and so does he whose network is back.
    const hurry = () => {
      this.nextAt = clock.time;
    };
    stage.told.on('visibility', this, hurry);
    networkTold.on('back', this, hurry);
    this.ui.imgLoading.add(new Spinner());
    this.press('btnConfirm', () => this.confirm());
    this.press('btnLeave', () => PlatformManager.exitMiniProgram());
  }

  override onShow() {
    const isLost = Global.disconnectCode === LOST;
    // Without a city behind the panel, the loading picture stays.
    if (CityState.isLoaded) LoadingScreen.instance.close();
    else LoadingScreen.instance.open('正在连接服务器', '', isLost, true);
    this.setTop();
    this.ui.txtContent.text = DisconnectTips.getTip();
    this.dress();
  }

  private dress() {
    const { boxTip, imgLoading, btnConfirm, btnLeave } = this.ui;
    const isLost = Global.disconnectCode === LOST;
    const isQuiet = isLost && !this.isLong;
    boxTip.visible = !isQuiet;
    imgLoading.visible = isQuiet;
    btnLeave.visible = isLost;
    btnConfirm.label = isLost ? '重试' : '确定';
    btnConfirm.x = isLost ? 272 : 160;
    this.setBlackMask(isQuiet ? 0 : 0.8);
  }

  private get isLong() {
    return this.lostAt !== undefined && clock.time - this.lostAt > QUIET_TIME;
  }

  private watch() {
    if (Msg.isConnect && !this.isAwaitingLogin) {
      this.leave();
      return;
    }
    const isDue = !Msg.isConnect && !Msg.isConnecting && clock.time >= this.nextAt;
    if (Global.disconnectCode === LOST && isDue) this.reconnect();
    if (this.inStage() && this.ui.imgLoading.visible && this.isLong) this.dress();
  }

  private reconnect() {
    if (clock.time - this.lastAt <= PRESS_PAUSE) return;
    this.lastAt = clock.time;
    this.attempts++;
    Msg.connect(Global.GLOBAL_IP, Global.getAccount());
  }

  private confirm() {
    if (Msg.isConnect && !this.isAwaitingLogin) this.leave();
    else if (Global.disconnectCode === ELSEWHERE && (PlatformManager.isPELV12() || shellConfig())) {
      PlatformManager.onLoginError();
    } else if (Global.disconnectCode === LOST) this.reconnect();
    else PlatformManager.exitMiniProgram();
  }

  private leave() {
    stop(this, 'watch');
    Global.disconnectCode = LOST;
    this.close();
  }
}
