import { replaceColor } from '../../../uikit/markup';
import { BasePanel, Msg, only, type ReceivedFields, type ZhuanpanRecordInfo } from '../../../uikit/panel';
import { XuyuanGetRecordDialogScene } from './XuyuanGetRecordDialog.scene';

/** Who brings the records along. */
const OWN = -1;

/** What others have won at a wheel: `XuyuanGetRecordDialog.instance.show(type)`, or `show(-1, records)` for known ones. */
export class XuyuanGetRecordDialog extends BasePanel<typeof XuyuanGetRecordDialogScene> {
  static get instance() {
    return only(this);
  }
  readonly scene = XuyuanGetRecordDialogScene;
  private type = OWN;
  private records: readonly ZhuanpanRecordInfo[] = [];

  show(type: number, records: readonly ZhuanpanRecordInfo[] = []) {
    this.type = type;
    this.records = records;
    this.present();
  }

  protected override query() {
    return this.type === OWN ? undefined : Msg.CG_ZHUANPAN_RECORD_QUERY(this.type);
  }

  GC_ZHUANPAN_RECORD_QUERY({ type, records }: ReceivedFields['GC_ZHUANPAN_RECORD_QUERY']) {
    if (type !== this.type) return;
    this.records = records;
    this.answered();
  }

  override onShow() {
    const { list, empty } = this.ui;
    empty.visible = !this.records.length;
    list.show(this.records, ({ txtDes }, { record }) => {
      txtDes.text = replaceColor(record);
      txtDes.y = (list.cellHeight - txtDes.textHeight) / 2;
    });
  }
}
