import { Combat } from '../../../data/Combat';
import type { JjcCrossRecordInfo, RoleBaseInfo } from '../../../net/records';
import { Msg, only, type ReceivedFields } from '../../../uikit/panel';
import { LineupPanel } from '../../lineup/LineupPanel';
import { RecordsPanel } from '../RecordsPanel';
import { JJTeamFightDetailPanel } from './JJTeamFightDetailPanel';
import { JunZhuAdjustPanel } from './JunZhuAdjustPanel';
import { JunZhuPlayerInfo } from './JunZhuPlayerInfo';
import { JunZhuRecordPanelScene } from './JunZhuRecordPanel.scene';
import { Kind, PRICE } from './kinds';

/** The player's last matches in the lords' trial. */
export class JunZhuRecordPanel extends RecordsPanel<JjcCrossRecordInfo> {
  static get instance() {
    return only(this);
  }
  readonly scene = JunZhuRecordPanelScene;
  protected readonly price = PRICE;

  protected override query() {
    return Msg.CG_JJC_CROSS_RECORD_QUERY(Kind.SINGLE);
  }

  GC_JJC_CROSS_RECORD_QUERY({ records }: ReceivedFields['GC_JJC_CROSS_RECORD_QUERY']) {
    this.records = records;
    this.answered();
  }

  /** Each match has three fights to choose from. */
  protected watch({ identityMax }: JjcCrossRecordInfo) {
    JJTeamFightDetailPanel.instance.show(identityMax, Kind.SINGLE);
    return false;
  }
  protected showRole(role: RoleBaseInfo) {
    JunZhuPlayerInfo.instance.show(role);
  }
  protected avenge(role: RoleBaseInfo) {
    JunZhuAdjustPanel.instance.targetRoleBase = role;
    LineupPanel.instance.show(Combat.LORD_TRIAL, role.uuid);
  }
}
