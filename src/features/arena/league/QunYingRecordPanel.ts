import { Combat } from '../../../data/Combat';
import { duelOf, RecordsPanel } from '../../../gamekit/contests/RecordsPanel';
import { EnemyInfoPanel } from '../../../gamekit/dialogs/EnemyInfoPanel';
import { type JjcRecordInfo, Msg, only, type ReceivedFields, type RoleBaseInfo } from '../../../uikit/panel';
import { LineupPanel } from '../../lineup/LineupPanel';
import { QunYingRecordPanelScene } from './QunYingRecordPanel.scene';

const REVENGE = 1;
const FROM_RECORDS = 0;

/** The last fights of the league, the newest first. */
export class QunYingRecordPanel extends RecordsPanel<JjcRecordInfo> {
  static get instance() {
    return only(this);
  }
  readonly scene = QunYingRecordPanelScene;
  protected override readonly price = 1;

  protected override query() {
    return Msg.CG_JJC_RECORD_QUERY();
  }

  GC_JJC_RECORD_QUERY({ records, freeCnt }: ReceivedFields['GC_JJC_RECORD_QUERY']) {
    this.records = records.toSorted((a, b) => a.time - b.time);
    this.leftFreeCnt = freeCnt;
    this.answered();
  }

  protected lineOf(record: JjcRecordInfo) {
    return duelOf(record);
  }
  protected watch({ identity }: JjcRecordInfo) {
    return Msg.CG_COMBAT_LOOK_VIDEO(identity, FROM_RECORDS);
  }
  protected override showRole(role: RoleBaseInfo) {
    EnemyInfoPanel.instance.show(EnemyInfoPanel.QUNYING, role);
  }
  protected override avenge({ roleBase }: JjcRecordInfo) {
    LineupPanel.instance.show(Combat.LEAGUE, `${roleBase.uuid}|${REVENGE}`);
  }
}
