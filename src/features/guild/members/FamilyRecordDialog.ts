import { BasePanel, Msg, only, type ReceivedFields } from '../../../uikit/panel';
import { FamilyRecordDialogScene } from './FamilyRecordDialog.scene';

/** What has happened in the guild. */
export class FamilyRecordDialog extends BasePanel<typeof FamilyRecordDialogScene> {
  static get instance() {
    return only(this);
  }
  readonly scene = FamilyRecordDialogScene;
  private logs: ReceivedFields['GC_UNION_GET_LOG']['logs'] = [];

  protected override query() {
    return Msg.CG_UNION_GET_LOG();
  }

  GC_UNION_GET_LOG({ logs }: ReceivedFields['GC_UNION_GET_LOG']) {
    this.logs = logs;
    this.answered();
  }

  override onShow() {
    const { list, empty } = this.ui;
    empty.visible = !this.logs.length;
    list.show(this.logs, (row, { logMsg }) => {
      row.txtLine.text = logMsg;
    });
  }
}
