/*
 * Shows the final ranking of the previous team season: `query` asks for it, the answer fills
 * `list`, and `onShow` draws it.
 */
import { ArenaKind } from '../../../data/ArenaKind';
import { BasePanel, type JjcCrossTeamInfo, Lang, Msg, only, type ReceivedFields } from '../../../uikit/panel';
import { JJTeamLastRankPanelScene } from './JJTeamLastRankPanel.scene';
import { showTeams } from './showTeams';

const LAST_SEASON = 1;

/** How the last season of the teams has ended. */
export class JJTeamLastRankPanel extends BasePanel<typeof JJTeamLastRankPanelScene> {
  static get instance() {
    return only(this);
  }
  readonly scene = JJTeamLastRankPanelScene;
  private list: readonly JjcCrossTeamInfo[] = [];

  protected override query() {
    return Msg.CG_JJC_CROSS_QUERY(ArenaKind.TEAM, LAST_SEASON);
  }

  GC_JJC_CROSS_QUERY_TEAM({ kind, isLastSeason, teams }: ReceivedFields['GC_JJC_CROSS_QUERY_TEAM']) {
    // The same message also brings the running season to `JingjiTeamPanel`. The two panels test
    // `isLastSeason` in opposite ways, so neither draws the other's list.
    if (kind !== ArenaKind.TEAM || !isLastSeason) return;
    this.list = teams;
    this.answered();
  }

  override onShow() {
    // A team without a rank gets an empty text instead of its score.
    showTeams(this.ui.ranks, this.list, ({ rank, jifen }) => (rank ? Lang.fill('积分：{1}', [jifen]) : ''));
  }
}
