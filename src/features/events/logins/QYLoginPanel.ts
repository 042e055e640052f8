import { endIn } from '../../../gamekit/events/EventGroups';
import { EventPage } from '../../../gamekit/events/EventPage';
import { showRewardRow } from '../../../gamekit/widgets/showRewardRow';
import type { QYLoginDayInfo } from '../../../net/records';
import { only, type ReceivedFields } from '../../../uikit/panel';
import { byClaim } from '../../../uikit/rewards';
import { QYLoginPanelScene } from './QYLoginPanel.scene';

/** A gift for each day on which the player comes during a festival. */
export class QYLoginPanel extends EventPage<typeof QYLoginPanelScene> {
  static get instance() {
    return only(QYLoginPanel);
  }
  readonly scene = QYLoginPanelScene;
  private days: readonly QYLoginDayInfo[] = [];
  private end = 0;

  GC_QYLOGIN_QUERY({ days, leftTime }: ReceivedFields['GC_QYLOGIN_QUERY']) {
    this.days = days.toSorted((a, b) => byState(a, b) || a.day - b.day);
    this.end = endIn(leftTime);
    this.answered();
  }

  override onShow() {
    const { ui } = this;
    this.showEnd(ui.txtEnd, this.end);
    ui.days.show(this.days, (row, { id, desc, items, state }) => {
      showRewardRow(row, { task: desc, rewards: items, state });
      this.ask(row.claim.take, () => this.claim(id));
    });
  }

  protected override onAppear() {
    this.ui.days.toTop();
  }
}

const byState = byClaim<QYLoginDayInfo>(({ state }) => state);
