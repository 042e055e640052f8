import { Help } from '../../../data/Help';
import { CommonHelpPanel } from '../../../gamekit/tips/CommonHelpPanel';
import { BasePanel, Msg, only, type ReceivedFields, type TheStarsThroneInfo } from '../../../uikit/panel';
import { KingDetailPanel } from './KingDetailPanel';
import { KingJJPanelScene } from './KingJJPanel.scene';
import { showSeat } from './showSeat';

/** Six thrones, each with a title. Whoever is good enough in the league can take one. */
export class KingJJPanel extends BasePanel<typeof KingJJPanelScene> {
  static get instance() {
    return only(this);
  }
  readonly scene = KingJJPanelScene;
  private thrones: readonly TheStarsThroneInfo[] = [];

  protected override query() {
    return Msg.CG_THE_STARS_QUERY();
  }

  GC_THE_STARS_QUERY({ thrones }: ReceivedFields['GC_THE_STARS_QUERY']) {
    this.thrones = thrones;
    this.answered();
  }

  protected override onFirst() {
    this.setFull();
    this.press('btnHlp', () => CommonHelpPanel.instance.show(Help.THRONES));
    this.ui.seats.forEach((seat, i) => {
      this.press(seat, () => KingDetailPanel.instance.show(this.thrones[i]));
    });
  }

  override onShow() {
    this.ui.seats.forEach((seat, i) => {
      const throne = this.thrones[i];
      showSeat(seat, throne && { body: throne.bodyID, title: throne.chenghaoIcon, name: throne.name });
    });
  }
}
