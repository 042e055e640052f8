import { BasePanel, only, type ReceivedFields } from '../../../uikit/panel';
import { showPlace } from '../../../uikit/rewards';
import { REWARDED } from './attempts';
import { FamilyFubenRewardDialogScene } from './FamilyFubenRewardDialog.scene';

const EDGE = 18;

type Rewards = Pick<ReceivedFields['GC_UNION_COPY_QUERY'], 'rankReward' | 'reward' | 'dailyReward'>;

/** What the boss brings: to each place, for each fight, and to whoever kills him. */
export class FamilyFubenRewardDialog extends BasePanel<typeof FamilyFubenRewardDialogScene> {
  static get instance() {
    return only(this);
  }
  readonly scene = FamilyFubenRewardDialogScene;
  private told!: Rewards;

  show(told: Rewards) {
    this.told = told;
    this.present();
  }

  override onShow() {
    const { list, each, last, box } = this.ui;
    const { rankReward, reward, dailyReward } = this.told;
    list.show(rankReward, (row, { reward: items }, i) => {
      const [from, to] = REWARDED[i] ?? [REWARDED.length, REWARDED.length];
      showPlace(row.place, from, to);
      if (i >= REWARDED.length) row.place.number.rawText = '21-N';
      row.rewards.setDatas(items);
      row.rewards.x = row.width - EDGE - row.rewards.width * row.rewards.scaleX;
    });
    for (const [row, items] of [
      [each, dailyReward],
      [last, reward],
    ] as const) {
      row.setCenterX(box.width / 2);
      row.setDatas(items);
    }
  }
}
