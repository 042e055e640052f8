import { showNews } from '../../../gamekit/contests/showNews';
import { BasePanel, type HappyFishRecordInfo, Msg, only, type ReceivedFields } from '../../../uikit/panel';
import { HappyFishRecordDialogScene } from './HappyFishRecordDialog.scene';

/** Whom the player has robbed, and who has robbed him. */
export class HappyFishRecordDialog extends BasePanel<typeof HappyFishRecordDialogScene> {
  static get instance() {
    return only(this);
  }
  readonly scene = HappyFishRecordDialogScene;
  private records: readonly HappyFishRecordInfo[] = [];

  protected override query() {
    return Msg.CG_HAPPYFISH_FIGHT_RECORD_QUERY();
  }
  GC_HAPPYFISH_FIGHT_RECORD_QUERY({ records }: ReceivedFields['GC_HAPPYFISH_FIGHT_RECORD_QUERY']) {
    this.records = records;
    this.answered();
  }

  override onShow() {
    // What has happened just now is a second old.
    showNews(this.ui, this.records, ({ desc, time }) => ({ text: desc, age: Math.max(1, time) }));
  }
}
