/*
 * Asks for what each place of the tournament brings, keeps the reply and draws it as a list of
 * tiers.
 */
import { showTiers } from '../../../gamekit/widgets/showTiers';
import { BasePanel, Msg, only, type ReceivedFields } from '../../../uikit/panel';
import { GodsWarRankRewardPanelScene } from './GodsWarRankRewardPanel.scene';

/** What the places of the tournament bring. */
export class GodsWarRankRewardPanel extends BasePanel<typeof GodsWarRankRewardPanelScene> {
  static get instance() {
    return only(this);
  }
  readonly scene = GodsWarRankRewardPanelScene;
  private rewardList: ReceivedFields['GC_KINGWAR_GOD_RANK_REWARD']['rewards'] = [];

  show() {
    this.open();
  }

  protected override query() {
    return Msg.CG_KINGWAR_GOD_RANK_REWARD();
  }

  GC_KINGWAR_GOD_RANK_REWARD({ rewards }: ReceivedFields['GC_KINGWAR_GOD_RANK_REWARD']) {
    this.rewardList = rewards;
    this.answered();
  }

  override onShow() {
    // The rewards of a tier are handed on under the name items, on a copy, with its other fields
    // unchanged; the stored reply stays as it came.
    showTiers(
      this.ui.listPanel,
      this.rewardList.map(({ rewards: items, ...tier }) => ({ ...tier, items })),
    );
  }
}
