/*
 * Gives `PagePerk` what is particular to following: icon, wording, messages and the call to the
 * host. The server's answer goes to `tell`, where it is combined with the state that the page
 * reported.
 */
import { PlatformManager } from '../../../boot/PlatformManager';
import { Msg, only, Panel, type ReceivedFields } from '../../../uikit/panel';
import { FocusPanelScene } from './FocusPanel.scene';
import { PagePerk } from './PagePerk';

/** Whoever follows the publisher hears of gifts and events first. */
export class FocusPanel extends PagePerk {
  static get instance() {
    return only(this);
  }
  readonly scene = FocusPanelScene;
  protected readonly panel = Panel.FOLLOWING;
  protected readonly icon = { name: '关注有礼', picture: 10313 };
  protected readonly toDo = '立刻关注';

  protected override query() {
    return Msg.CG_FENNICK_GUUANZHU_QUERY();
  }
  GC_FENNICK_GUUANZHU_QUERY(perk: ReceivedFields['GC_FENNICK_GUUANZHU_QUERY']) {
    this.tell(perk);
  }
  /**
   * The tap itself brings no reward: the page has to report state 1 before the button claims.
   */
  protected doOnPage() {
    PlatformManager.platORCode();
  }
  protected claim() {
    return Msg.CG_FENNICK_GUUANZHU_GET();
  }
}
