import { showTiers } from '../../gamekit/widgets/showTiers';
import { countdown, momentIn } from '../../uikit/countdown';
import { BasePanel, Lang, Msg, only, type ReceivedFields } from '../../uikit/panel';
import { toClockHMS } from '../../uikit/times';
import { FriendJifenRewardDialogScene } from './FriendJifenRewardDialog.scene';

/** What the points bring that players earn with their friends' bosses. */
export class FriendJifenRewardDialog extends BasePanel<typeof FriendJifenRewardDialogScene> {
  static get instance() {
    return only(this);
  }
  readonly scene = FriendJifenRewardDialogScene;
  private rewards: ReceivedFields['GC_FRIEND_BOSS_REWARD_QUERY']['rewards'] = [];
  private end = 0;

  protected override query() {
    return Msg.CG_FRIEND_BOSS_REWARD_QUERY();
  }

  GC_FRIEND_BOSS_REWARD_QUERY({ leftTime, rewards }: ReceivedFields['GC_FRIEND_BOSS_REWARD_QUERY']) {
    this.rewards = rewards;
    this.end = momentIn(leftTime);
    this.answered();
  }

  override onShow() {
    const { listPanel, txtTime } = this.ui;
    showTiers(
      listPanel,
      this.rewards.map(({ lvMin, lvMax, itemList }) => ({ minRank: lvMin, maxRank: lvMax, items: itemList })),
    );
    const show = (left: number) => {
      txtTime.rawText = Lang.fill('倒计时：{1}', [toClockHMS(left)]);
    };
    countdown(this.shown, 'end', this.end, show, () => this.renew());
  }
}
