/*
 * Lists what a tower gives for the heights reached, and lets the player claim it. The sky tower
 * and the camps' towers answer with different messages; each handler turns its own into `Reward`
 * rows, and `take` sorts and keeps them for `onShow`.
 */
import { showRewardRow } from '../../../gamekit/widgets/showRewardRow';
import { BasePanel, type ItemInfo, Lang, Msg, only, type ReceivedFields } from '../../../uikit/panel';
import { byClaim, Claim } from '../../../uikit/rewards';
import { SKY } from '../kinds';
import { HuanjingRewardPanelScene } from './HuanjingRewardPanel.scene';

interface Reward {
  lv: number;
  state: number;
  items: readonly ItemInfo[];
  /**
   * Sends the message that fits the tower, so `onShow` needn't know which kind it shows.
   */
  claim(): boolean;
}

/** What the heights of a tower bring, each once. */
export class HuanjingRewardPanel extends BasePanel<typeof HuanjingRewardPanelScene> {
  static get instance() {
    return only(this);
  }
  readonly scene = HuanjingRewardPanelScene;
  private readonly camp = this.subject(SKY);
  private rewards: readonly Reward[] = [];
  /** The highest floor that the player has left behind. */
  private reached = 0;

  show(camp = SKY) {
    this.camp.wanted = camp;
    this.present();
  }

  protected override query() {
    const camp = this.camp.wanted;
    return camp === SKY ? Msg.CG_HUANGJINGTOWER_REWARD_QUERY() : Msg.CG_CAMPTOWER_TONGGUAN_QUERY(camp);
  }

  GC_HUANGJINGTOWER_REWARD_QUERY({ rewards, nowLv }: ReceivedFields['GC_HUANGJINGTOWER_REWARD_QUERY']) {
    // The state is worked out here from the height: at `nowLv` 12 a reward for floor 10 gets 1 and
    // one for floor 20 gets 0, unless it is already taken.
    const told = rewards.map(
      ({ id, needLv: lv, status, reward: items }): Reward => ({
        lv,
        state: status === Claim.TAKEN ? Claim.TAKEN : Number(nowLv >= lv),
        items,
        claim: () => Msg.CG_HUANGJINGTOWER_REWARD_GET(id),
      }),
    );
    this.take(SKY, nowLv, told);
  }

  GC_CAMPTOWER_TONGGUAN_QUERY({ copyId, nowLv, rewards }: ReceivedFields['GC_CAMPTOWER_TONGGUAN_QUERY']) {
    // Here the state comes with the reward. It is claimed by tower and floor, where the sky tower
    // uses an `id`.
    const told = rewards.map((reward) => ({
      ...reward,
      claim: () => Msg.CG_CAMPTOWER_TONGGUAN_GET(copyId, reward.lv),
    }));
    this.take(copyId, nowLv, told);
  }

  private take(camp: number, reached: number, rewards: readonly Reward[]) {
    // Drops an answer for a tower that is no longer the wanted one; its rows would claim from the
    // wrong tower.
    if (camp !== this.camp.wanted) return;
    this.reached = reached;
    // `toSorted` leaves the received list as it was, and rewards of equal rank keep their order.
    this.rewards = rewards.toSorted(byClaim(({ state }) => state));
    this.answered();
  }

  override onShow() {
    this.ui.list.about = this.camp.shown;
    this.ui.list.show(this.rewards, (row, { lv, state, items: rewards, claim }) => {
      const task = Lang.getLangArg('通关{1}层', [lv]);
      showRewardRow(row, { task, rewards, state, done: this.reached, of: lv });
      // The claim is passed on as a function and not called here, so nothing is sent while the
      // rows are drawn.
      this.askAnew(row.claim.take, claim);
    });
  }
}
