import type { Label } from '../../../engine/text/Label';
import type { Head } from '../../../gamekit/cells/Head';
import { showMark } from '../../../gamekit/contests/showMark';
import { EnemyInfoPanel } from '../../../gamekit/dialogs/EnemyInfoPanel';
import type { RoleBaseInfo, TheStarsRecordInfo } from '../../../net/records';
import { roleName } from '../../../uikit/names';
import { BasePanel, Msg, only, type ReceivedFields, Toast } from '../../../uikit/panel';
import { Question } from '../../../uikit/Question';
import { toMonthAndDay } from '../../../uikit/times';
import { KingRecordPanelScene } from './KingRecordPanel.scene';

const FROM_RECORDS = 0;

/** The fights for one throne, the newest first. */
export class KingRecordPanel extends BasePanel<typeof KingRecordPanelScene> {
  static get instance() {
    return only(this);
  }
  readonly scene = KingRecordPanelScene;
  /** Under which the server knows the throne. */
  private vestId = '';
  private records: readonly TheStarsRecordInfo[] = [];
  private readonly question = new Question(Msg.CG_THE_STARS_RECORD_QUERY);

  show(vestId: string) {
    this.vestId = vestId;
    this.present();
  }

  /** Whoever comes back from a fight finds the throne that he came from. */
  protected override query() {
    return !!this.vestId && this.question.ask(this.vestId);
  }

  GC_THE_STARS_RECORD_QUERY({ records }: ReceivedFields['GC_THE_STARS_RECORD_QUERY']) {
    if (!this.question.answered()) return;
    this.records = records.toSorted((a, b) => b.time - a.time);
    this.answered();
  }

  override onShow() {
    const { ui, records } = this;
    ui.empty.visible = !records.length;
    ui.scroll.show(records, (row, { atkData, defData, result, time, videoUuid }) => {
      const isWon = result === 1;
      this.showSide(row.head1, row.txtName1, atkData);
      this.showSide(row.head2, row.txtName2, defData);
      showMark(row.result1, isWon);
      showMark(row.result2, !isWon);
      row.txtTime.rawText = `${new Date(time * 1000).getFullYear()}-${toMonthAndDay(time, '-')}`;
      this.ask(row.btnRecord, () => Msg.CG_COMBAT_LOOK_VIDEO(videoUuid, FROM_RECORDS));
    });
  }

  private showSide(head: Head, name: Label, role: RoleBaseInfo) {
    head.setRole(role);
    name.rawText = roleName(role);
    this.press(head, () => {
      if (role.uuid) EnemyInfoPanel.instance.show(EnemyInfoPanel.KING, role);
      else Toast.show('NPC无法查看信息');
    });
  }
}
