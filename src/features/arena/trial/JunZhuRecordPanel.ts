import { ArenaKind } from '../../../data/ArenaKind';
import { Combat } from '../../../data/Combat';
import { duelOf, RecordsPanel } from '../../../gamekit/contests/RecordsPanel';
import { type JjcCrossRecordInfo, Msg, only, type ReceivedFields, type RoleBaseInfo } from '../../../uikit/panel';
import { LineupPanel } from '../../lineup/LineupPanel';
import { JJTeamFightDetailPanel } from '../servers/JJTeamFightDetailPanel';
import { JunZhuAdjustPanel } from './JunZhuAdjustPanel';
import { JunZhuPlayerInfo } from './JunZhuPlayerInfo';
import { JunZhuRecordPanelScene } from './JunZhuRecordPanel.scene';
import { PRICE } from './price';

/** The player's last matches in the lords' trial. */
export class JunZhuRecordPanel extends RecordsPanel<JjcCrossRecordInfo> {
  static get instance() {
    return only(this);
  }
  readonly scene = JunZhuRecordPanelScene;
  protected override readonly price = PRICE;

  protected override query() {
    return Msg.CG_JJC_CROSS_RECORD_QUERY(ArenaKind.SINGLE);
  }

  GC_JJC_CROSS_RECORD_QUERY({ records }: ReceivedFields['GC_JJC_CROSS_RECORD_QUERY']) {
    this.records = records;
    this.answered();
  }

  protected lineOf(record: JjcCrossRecordInfo) {
    return duelOf(record);
  }
  /** Each match has three fights to choose from. */
  protected watch({ identityMax }: JjcCrossRecordInfo) {
    JJTeamFightDetailPanel.instance.show(identityMax, ArenaKind.SINGLE);
    return false;
  }
  protected override showRole(role: RoleBaseInfo) {
    JunZhuPlayerInfo.instance.show(role);
  }
  protected override avenge({ roleBase }: JjcCrossRecordInfo) {
    JunZhuAdjustPanel.instance.targetRoleBase = roleBase;
    LineupPanel.instance.show(Combat.LORD_TRIAL, roleBase.uuid);
  }
}
