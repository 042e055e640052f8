/*
 * Gives `PagePerk` what is particular to binding a phone: icon, wording, messages and the call to
 * the host. The base class decides when to ask, show or claim, and gets the server's answer
 * through `tell`.
 */
import { PlatformManager } from '../../../boot/PlatformManager';
import { Msg, only, Panel, type ReceivedFields } from '../../../uikit/panel';
import { BindPhonePanelScene } from './BindPhonePanel.scene';
import { PagePerk } from './PagePerk';

/** The publisher's page knows the player's phone, and so he can always come back to his account. */
export class BindPhonePanel extends PagePerk {
  static get instance() {
    return only(this);
  }
  readonly scene = BindPhonePanelScene;
  protected readonly panel = Panel.PHONE_BINDING;
  protected readonly icon = { name: '绑定手机', picture: 271 };
  protected readonly toDo = '绑定手机';

  protected override query() {
    return Msg.CG_FENNICK_BIND_PHONE_QUERY();
  }
  GC_FENNICK_BIND_PHONE_QUERY(perk: ReceivedFields['GC_FENNICK_BIND_PHONE_QUERY']) {
    this.tell(perk);
  }
  /**
   * Runs while the page has not reported the binding as done; from then on the same button calls
   * `claim`.
   */
  protected doOnPage() {
    PlatformManager.bindPhone();
  }
  protected claim() {
    return Msg.CG_FENNICK_BIND_PHONE_GET();
  }
}
