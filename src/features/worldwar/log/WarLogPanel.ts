/*
 * Asks the server for the war's reports, keeps the latest answer and fills a list row from each.
 * The button of a row closes the dialog and hands the building's id to `WorldWarData.visits`.
 */
import { BasePanel, Msg, only, type ReceivedFields, type WorldWarLogInfo } from '../../../uikit/panel';
import { WorldWarData } from '../WorldWarData';
import { WarLogPanelScene } from './WarLogPanel.scene';

/** What has happened on the land, and the way to where it did. */
export class WarLogPanel extends BasePanel<typeof WarLogPanelScene> {
  static get instance() {
    return only(this);
  }
  readonly scene = WarLogPanelScene;
  private logs: readonly WorldWarLogInfo[] = [];

  protected override query() {
    return Msg.CG_WORLDWAR_LOGS();
  }
  GC_WORLDWAR_LOGS({ logs }: ReceivedFields['GC_WORLDWAR_LOGS']) {
    this.logs = logs;
    this.answered();
  }

  override onShow() {
    const { empty, listPanel } = this.ui;
    empty.visible = !this.logs.length;
    listPanel.show(this.logs, ({ txtDes, btnGo }, { txt, buildID }) => {
      txtDes.text = txt;
      // A `buildID` of 0 leaves nowhere to go, so that row shows its text alone.
      btnGo.visible = buildID > 0;
      this.press(btnGo, () => {
        this.close();
        WorldWarData.visits.ask(buildID);
      });
    });
  }
}
