import { showTiers } from '../../../gamekit/widgets/showTiers';
import type { JjcCrossDayRewardInfo } from '../../../net/records';
import { BasePanel, Lang, Msg, only, type ReceivedFields } from '../../../uikit/panel';
import { JunZhuRewardPanelScene } from './JunZhuRewardPanel.scene';
import { Kind } from './kinds';

const ALWAYS = 1;

/** What a season of the arenas across servers brings: `show(Kind.SINGLE)`, or that of the teams. */
export class JunZhuRewardPanel extends BasePanel<typeof JunZhuRewardPanelScene> {
  static get instance() {
    return only(this);
  }
  readonly scene = JunZhuRewardPanelScene;
  private kind: number = Kind.SINGLE;
  private rank = 0;
  private rewards: readonly JjcCrossDayRewardInfo[] = [];

  show(kind: number) {
    this.kind = kind;
    this.present();
  }

  protected override query() {
    return Msg.CG_JJC_CROSS_REWARD_QUERY(this.kind, ALWAYS);
  }

  GC_JJC_CROSS_DAY_REWARD_QUERY({ rank, rewards }: ReceivedFields['GC_JJC_CROSS_DAY_REWARD_QUERY']) {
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
