/*
 * Lists the rewards for the heights of the tower and lets the player claim them. The answer is
 * sorted and stored first, then answered leads to onShow, which fills a row for each reward.
 */
import { showRewardRow } from '../../../gamekit/widgets/showRewardRow';
import { BasePanel, Lang, Msg, only, type ReceivedFields, type TphuanjingRewardInfo } from '../../../uikit/panel';
import { byClaim } from '../../../uikit/rewards';
import { FLCtRewardPanelScene } from './fantasy.scene';

const byState = byClaim<TphuanjingRewardInfo>(({ status }) => status);

/** What the heights of the tower bring, each once. */
export class FLCtRewardPanel extends BasePanel<typeof FLCtRewardPanelScene> {
  static get instance() {
    return only(this);
  }
  readonly scene = FLCtRewardPanelScene;
  private rewards: readonly TphuanjingRewardInfo[] = [];
  private reached = 0;

  protected override query() {
    return Msg.CG_TPHUANJING_REWARD_QUERY();
  }

  GC_TPHUANJING_REWARD_QUERY({ rewards, nowLv }: ReceivedFields['GC_TPHUANJING_REWARD_QUERY']) {
    // Sorted by claim state, then by id within the same state. toSorted copies, so the received
    // message keeps its order.
    this.rewards = rewards.toSorted((a, b) => byState(a, b) || a.id - b.id);
    this.reached = nowLv;
    this.answered();
  }

  override onShow() {
    this.ui.empty.visible = !this.rewards.length;
    this.ui.list.show(this.rewards, (row, { id, needLv: of, status: state, reward: rewards }) => {
      const task = Lang.getLangArg('通关{1}层', [of]);
      // All rows share the same progress, the height reached, and differ in what they need. The
      // claim is sent with the reward's id, since a row's place changes with the sorting.
      showRewardRow(row, { task, rewards, state, done: this.reached, of });
      this.ask(row.claim.take, () => Msg.CG_TPHUANJING_REWARD_GET(id));
    });
  }
}
