import { Combat } from '../../../data/Combat';
import { clock } from '../../../engine/clock';
import type { DragonLairLogInfo } from '../../../net/records';
import { BasePanel, only, type ReceivedFields } from '../../../uikit/panel';
import { toClockHMSBefore } from '../../../uikit/times';
import { LineupPanel } from '../../lineup/LineupPanel';
import { DragonLairInfoPanelScene } from './DragonLairInfoPanel.scene';
import { logText, wasLost } from './logText';

/** What has happened to the player's seats, and whom he may still call to account. */
export class DragonLairInfoPanel extends BasePanel<typeof DragonLairInfoPanelScene> {
  static get instance() {
    return only(this);
  }
  readonly scene = DragonLairInfoPanelScene;
  private logs: readonly DragonLairLogInfo[] = [];

  GC_LONGXUE_LOG({ logs }: ReceivedFields['GC_LONGXUE_LOG']) {
    this.logs = logs;
    this.present();
  }

  override onShow() {
    const { listPanel, empty } = this.ui;
    empty.visible = !this.logs.length;
    listPanel.show(
      this.logs,
      (row, log) => {
        row.txtDes.text = logText(log);
        row.txtTime.rawText = toClockHMSBefore(clock.now / 1000 - log.logTime);
        row.txtBtn.visible = wasLost(log) && log.uuid !== '';
        row.txtDone.visible = wasLost(log) && log.uuid === '';
        this.press(row.txtBtn, () => LineupPanel.instance.show(Combat.DRAGON_LAIR_OPPONENT, log.uuid));
      },
      'top',
    );
  }
}
