/*
 * Lists the rewards gate by gate. Opening asks the server for the preview, and its answer is
 * sorted, kept and only then reported as answered, so onShow can draw from the kept list alone.
 */
import { BasePanel, type DrillRewardInfo, Msg, only, type ReceivedFields } from '../../../uikit/panel';
import { GgRewardPanelScene } from './GgRewardPanel.scene';

/** What each gate brings. */
export class GgRewardPanel extends BasePanel<typeof GgRewardPanelScene> {
  static get instance() {
    return only(this);
  }
  readonly scene = GgRewardPanelScene;
  private rewards: readonly DrillRewardInfo[] = [];

  protected override query() {
    return Msg.CG_DRILL_REWARD_PREVIEW();
  }

  GC_DRILL_REWARD_PREVIEW({ rewards }: ReceivedFields['GC_DRILL_REWARD_PREVIEW']) {
    // Ascending by gate, in a new array, so the received one keeps its order.
    this.rewards = rewards.toSorted((a, b) => a.drillId - b.drillId);
    this.answered();
  }

  override onShow() {
    this.ui.list.show(this.rewards, (row, { drillId, items }) => {
      row.txtRank.rawText = drillId;
      row._lines.setDatas(items);
    });
  }
}
