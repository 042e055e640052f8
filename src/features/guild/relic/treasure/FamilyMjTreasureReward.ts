import { BasePanel, Msg, only, type ReceivedFields, type UnionTerrTreasureRewardInfo } from '../../../../uikit/panel';
import { FamilyMjTreasureRewardScene } from './FamilyMjTreasureReward.scene';
import { showRoads } from './roads';

/** What the treasure holds with each star. */
export class FamilyMjTreasureReward extends BasePanel<typeof FamilyMjTreasureRewardScene> {
  static get instance() {
    return only(this);
  }
  readonly scene = FamilyMjTreasureRewardScene;
  private rewards: readonly UnionTerrTreasureRewardInfo[] = [];

  protected override query() {
    return Msg.CG_UNION_TERR_TREASURE_REWARD();
  }
  GC_UNION_TERR_TREASURE_REWARD({ rewards }: ReceivedFields['GC_UNION_TERR_TREASURE_REWARD']) {
    this.rewards = rewards;
    this.answered();
  }

  override onShow() {
    this.ui.list.show(this.rewards, (row, { id, reward }) => {
      row.stars.forEach((star, i) => {
        star.visible = i < id;
      });
      showRoads(row.roads, reward);
    });
  }
}
