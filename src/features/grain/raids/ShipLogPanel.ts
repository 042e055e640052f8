import { clock } from '../../../engine/clock';
import type { CaoyunLogInfo } from '../../../net/records';
import { BasePanel, Msg, only, type ReceivedFields } from '../../../uikit/panel';
import { toClockHMSBefore } from '../../../uikit/times';
import { LineupPanel } from '../../lineup/LineupPanel';
import { deedOf, logText } from './logLine';
import { ShipLogPanelScene } from './ShipLogPanel.scene';

/** What has happened to the player's ships, and to those that he went after. */
export class ShipLogPanel extends BasePanel<typeof ShipLogPanelScene> {
  static get instance() {
    return only(this);
  }
  readonly scene = ShipLogPanelScene;
  private logs: readonly CaoyunLogInfo[] = [];

  protected override query() {
    return Msg.CG_CAOYUN_LOG();
  }
  GC_CAOYUN_LOG({ logs }: ReceivedFields['GC_CAOYUN_LOG']) {
    this.logs = logs;
    this.answered();
  }

  override onShow() {
    const { list, empty } = this.ui;
    empty.visible = !this.logs.length;
    list.show(
      this.logs,
      (row, line) => {
        const deed = deedOf(line);
        row.txtDesc.rawText = logText(line);
        row.txtTime.rawText = toClockHMSBefore(clock.now / 1000 - line.logTime);
        row.btnDeed.visible = !!deed;
        if (!deed) return;
        row.btnDeed.label = deed.label;
        this.press(row.btnDeed, () => LineupPanel.instance.show(deed.type, deed.target));
      },
      'top',
    );
  }
}
