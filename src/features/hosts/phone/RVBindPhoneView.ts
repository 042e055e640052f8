import { PlatformManager } from '../../../boot/PlatformManager';
import { adapter } from '../../../boot/platform/hooks';
import { storage } from '../../../engine/storage';
import { hostIcon } from '../../../gamekit/hostIcon';
import { countdown, momentIn } from '../../../uikit/countdown';
import { BasePanel, Global, Lang, Msg, only, Panel, type ReceivedFields, Toast } from '../../../uikit/panel';
import { showPerks } from '../showPerks';
import { phoneFault } from './phoneRules';
import { RVBindPhoneViewScene } from './RVBindPhoneView.scene';

const icon = { name: '每日奖励', picture: 291, isRed: true };
/** With and without the part in which the phone is bound. */
const HIGH = 786;
const LOW = 536;
/** In seconds: a code may take that long to arrive. */
const CODE_PAUSE = 60;

const BOUND = '1';
const placeOfBound = () => `phone ${Global.getAccount()}`;

/** Every day, whoever has bound a phone gets something. Where the host can do that, it is bound here. */
export class RVBindPhoneView extends BasePanel<typeof RVBindPhoneViewScene> {
  static get instance() {
    return only(this);
  }
  readonly scene = RVBindPhoneViewScene;
  private perk!: ReceivedFields['GC_BIND_PHONE_QUERY'];
  /** Until then the player waits for his code. */
  private codeAgain = 0;

  show() {
    PlatformManager.isBindPhone((isBound) => {
      this.isBound = isBound;
      this.refresh();
    });
    this.present();
  }

  /** Most hosts can't say it: then this device remembers. */
  private get isBound() {
    return storage.get(placeOfBound()) === BOUND;
  }
  private set isBound(isBound) {
    if (isBound) storage.set(placeOfBound(), BOUND);
    else storage.remove(placeOfBound());
  }

  protected override query() {
    return Msg.CG_BIND_PHONE_QUERY();
  }
  GC_BIND_PHONE_QUERY(perk: ReceivedFields['GC_BIND_PHONE_QUERY']) {
    this.perk = perk;
    // Nobody else gets that.
    if (perk.isGet === 1) this.isBound = true;
    this.answered();
  }

  /** The player has bound a phone here. */
  showGameLink() {
    this.isBound = true;
    this.renew();
  }

  /** Hosts that know whose phone is bound are asked again. */
  checkOpen() {
    PlatformManager.isBindPhone((isBound) => {
      this.isBound = isBound;
      hostIcon(Panel.PHONE_BINDING_291, isBound ? undefined : icon);
      this.renew();
    });
  }

  protected override onFirst() {
    const { txtPhone, txtYzm } = this.ui;
    this.setCloseDialogOnSide(false);
    this.ask('btnGet', () => Msg.CG_BIND_PHONE_GET());
    this.press('btnYzm', () => {
      const fault = phoneFault(txtPhone.text);
      if (fault) Toast.show(fault);
      else {
        this.pauseCodes(CODE_PAUSE);
        PlatformManager.getPhoneCode(txtPhone.text, () => this.pauseCodes(0));
      }
    });
    this.press('btnBind', () => {
      const fault = phoneFault(txtPhone.text) ?? (txtYzm.text ? undefined : '请先输入验证码');
      if (fault) {
        Toast.show(fault);
        return;
      }
      PlatformManager.bindPhoneWithYzm(txtPhone.text, txtYzm.text);
      // There the host's answer is shown here.
      if (!PlatformManager.isWxZUwemp()) this.close();
    });
  }

  override onShow() {
    const { ui, perk } = this;
    const isTaken = perk.isGet === 1;
    showPerks(ui, perk.rewards, isTaken);
    ui.btnGet.visible = !isTaken;
    ui.txtReset.visible = isTaken;
    ui.boxInput.visible = !this.isBound && !!adapter()?.bindPhoneWithYzm;
    ui.box.height = ui.boxInput.visible ? HIGH : LOW;
    this.showCodePause();
  }

  private pauseCodes(seconds: number) {
    this.codeAgain = momentIn(seconds);
    if (this.inStage()) this.showCodePause();
  }
  private showCodePause() {
    const { btnYzm } = this.ui;
    countdown(this.shown, 'code', this.codeAgain, (left) => {
      btnYzm.disabled = left > 0;
      btnYzm.label = left ? Lang.getLangArg('{1}秒', [left]) : '获取验证码';
    });
  }
}
