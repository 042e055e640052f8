import { showTiers } from '../../../../gamekit/widgets/showTiers';
import { countdown, momentIn } from '../../../../uikit/countdown';
import { BasePanel, Msg, only, type ReceivedFields } from '../../../../uikit/panel';
import { toClockHMS } from '../../../../uikit/times';
import { GuildBattleRewardPanelScene } from './GuildBattleRewardPanel.scene';

/** The last place of each group of rewards: nobody tells the client. */
const lastRanks = [1, 2, 3, 10, 20, 50, 100, 200, 500, 1000, 3000];

/** What the season brings by mail when it is over. */
export class GuildBattleRewardPanel extends BasePanel<typeof GuildBattleRewardPanelScene> {
  static get instance() {
    return only(this);
  }
  readonly scene = GuildBattleRewardPanelScene;
  private told?: ReceivedFields['GC_UNION_WAR_REWARD_QUERY'];
  private ends = 0;

  protected override query() {
    return Msg.CG_UNION_WAR_REWARD_QUERY();
  }

  GC_UNION_WAR_REWARD_QUERY(told: ReceivedFields['GC_UNION_WAR_REWARD_QUERY']) {
    this.told = told;
    this.ends = momentIn(told.leftTime);
    this.answered();
  }

  override onShow() {
    const { ui, told, ends } = this;
    if (!told) return;
    ui.txtMyRank.text = told.bestRank;
    showTiers(
      ui.tiers,
      told.rewards.map(({ item }, i) => ({
        minRank: (lastRanks[i - 1] ?? 0) + 1,
        maxRank: lastRanks[i] ?? Number.POSITIVE_INFINITY,
        items: item,
      })),
    );
    countdown(this.shown, 'end', ends, (left) => {
      ui.txtTime.rawText = toClockHMS(left);
    });
  }
}
