/*
 * Asks the server for the cheering records whenever it queries, and keeps the answer for drawing.
 * `onShow` reads only the stored records.
 */
import { BasePanel, Msg, only, type ReceivedFields } from '../../../../uikit/panel';
import { toTimeOfDay } from '../../../../uikit/times';
import { KWDFZhuRecordDialogScene } from './KWDFZhuRecordDialog.scene';

/** Who has cheered for whom. */
export class KWDFZhuRecordDialog extends BasePanel<typeof KWDFZhuRecordDialogScene> {
  static get instance() {
    return only(this);
  }
  readonly scene = KWDFZhuRecordDialogScene;
  private records: ReceivedFields['GC_KINGWAR_ZHUWEI_RECORD']['records'] = [];

  protected override query() {
    return Msg.CG_KINGWAR_ZHUWEI_RECORD();
  }

  GC_KINGWAR_ZHUWEI_RECORD({ records }: ReceivedFields['GC_KINGWAR_ZHUWEI_RECORD']) {
    this.records = records;
    this.answered();
  }

  /**
   * Without records the notice appears and the list is handed an empty array; otherwise each row
   * joins its time of day and its description.
   */
  override onShow() {
    this.ui.empty.visible = !this.records.length;
    this.ui.list.show(this.records, (row, { time, desc }) => {
      row.txtDes.text = `${toTimeOfDay(time)}&nbsp;&nbsp;${desc}`;
    });
  }
}
