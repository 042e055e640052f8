import { PlatformManager } from '../../../boot/PlatformManager';
import { adapter } from '../../../boot/platform/hooks';
import { hostIcon } from '../../../gamekit/hostIcon';
import { BasePanel, Msg, only, Panel, type ReceivedFields, Toast } from '../../../uikit/panel';
import { showPerks } from '../showPerks';
import { phoneFault } from './phoneRules';
import { RVBindPhoneViewScene } from './RVBindPhoneView.scene';

const icon = { name: '每日奖励', picture: 291, isRed: true };
/** With and without the part in which the phone is bound. */
const HIGH = 786;
const LOW = 536;

/** Every day, whoever has bound a phone gets something. Where the host can do that, it is bound here. */
export class RVBindPhoneView extends BasePanel<typeof RVBindPhoneViewScene> {
  static get instance() {
    return only(this);
  }
  readonly scene = RVBindPhoneViewScene;
  private perk!: ReceivedFields['GC_BIND_PHONE_QUERY'];
  private isBound = false;

  show() {
    PlatformManager.isBindPhone((isBound) => {
      this.isBound = isBound;
      this.refresh();
    });
    this.present();
  }

  protected override query() {
    return Msg.CG_BIND_PHONE_QUERY();
  }
  GC_BIND_PHONE_QUERY(perk: ReceivedFields['GC_BIND_PHONE_QUERY']) {
    this.perk = perk;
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
      else PlatformManager.getPhoneCode(txtPhone.text);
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
  }
}
