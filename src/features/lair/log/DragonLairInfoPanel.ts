import { Combat } from '../../../data/Combat';
import { clock } from '../../../engine/clock';
import { showNews } from '../../../gamekit/contests/showNews';
import { BasePanel, type DragonLairLogInfo, Msg, only, type ReceivedFields } from '../../../uikit/panel';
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

  protected override query() {
    return Msg.CG_LONGXUE_LOG();
  }
  GC_LONGXUE_LOG({ logs }: ReceivedFields['GC_LONGXUE_LOG']) {
    this.logs = logs;
    this.answered();
  }

  override onShow() {
    showNews(this.ui, this.logs, (log) => ({
      text: logText(log),
      age: clock.now / 1000 - log.logTime,
      deed: wasLost(log) ? revengeOn(log.uuid) : undefined,
    }));
  }
}

/** Whoever has paid for it has no name any more. */
const revengeOn = (uuid: string) =>
  uuid
    ? { label: '点击复仇', press: () => LineupPanel.instance.show(Combat.DRAGON_LAIR_OPPONENT, uuid) }
    : { label: '复仇成功' };
