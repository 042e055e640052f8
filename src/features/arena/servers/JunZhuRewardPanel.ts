/*
 * Shows the player's current rank and the reward tiers for one kind of arena. `show` stores the
 * kind and presents the panel, `query` asks for that kind, and the answer fills `rank` and
 * `rewards`, from which `onShow` draws.
 */
import { ArenaKind } from '../../../data/ArenaKind';
import { showTiers } from '../../../gamekit/widgets/showTiers';
import { BasePanel, type JjcCrossDayRewardInfo, Lang, Msg, only, type ReceivedFields } from '../../../uikit/panel';
import { Question } from '../../../uikit/Question';
import { JunZhuRewardPanelScene } from './JunZhuRewardPanel.scene';

const ALWAYS = 1;

/** What a season of the arenas across servers brings: `show(ArenaKind.SINGLE)`, or that of the teams. */
export class JunZhuRewardPanel extends BasePanel<typeof JunZhuRewardPanelScene> {
  static get instance() {
    return only(this);
  }
  readonly scene = JunZhuRewardPanelScene;
  /**
   * A valid kind from the start, so `query` has something to ask even before the first `show`.
   */
  private kind: number = ArenaKind.SINGLE;
  private readonly question = new Question((kind: number) => Msg.CG_JJC_CROSS_REWARD_QUERY(kind, ALWAYS));
  private rank = 0;
  private rewards: readonly JjcCrossDayRewardInfo[] = [];

  show(kind: number) {
    this.kind = kind;
    this.present();
  }

  protected override query() {
    return this.question.ask(this.kind);
  }

  GC_JJC_CROSS_DAY_REWARD_QUERY({ rank, rewards }: ReceivedFields['GC_JJC_CROSS_DAY_REWARD_QUERY']) {
    // `show` may have changed the kind while an answer was under way; an answer to the earlier
    // question must not appear under the new kind.
    if (this.question.answered() !== this.kind) return;
    this.rank = rank;
    this.rewards = rewards;
    this.answered();
  }

  override onShow() {
    const { ui, rank, rewards } = this;
    ui.txtRank.rawText = Lang.getLang('您的当前排名：') + (rank > 0 ? rank : Lang.getLang('未上榜'));
    showTiers(ui.tiers, rewards);
  }
}
