import { showGuildRanking } from '../../../../gamekit/widgets/showRanking';
import { BasePanel, Lang, Msg, only, type ReceivedFields } from '../../../../uikit/panel';
import { GuildBattleRankPanelScene } from './GuildBattleRankPanel.scene';

/** How the guilds stand in the league. */
export class GuildBattleRankPanel extends BasePanel<typeof GuildBattleRankPanelScene> {
  static get instance() {
    return only(this);
  }
  readonly scene = GuildBattleRankPanelScene;
  private board?: ReceivedFields['GC_UNION_WAR_RANK_QUERY'];

  protected override query() {
    return Msg.CG_UNION_WAR_RANK_QUERY();
  }

  GC_UNION_WAR_RANK_QUERY(board: ReceivedFields['GC_UNION_WAR_RANK_QUERY']) {
    this.board = board;
    this.answered();
  }

  override onShow() {
    const { ranks = [], ownRank } = this.board ?? {};
    // The server may not know the own guild.
    const own = ownRank && ownRank.bannerID > 0 ? ownRank : undefined;
    showGuildRanking(this.ui.ranks, ranks, own, {
      guild: ({ unionName, bannerID }) => ({ name: unionName, flag: bannerID }),
      note: ({ srvName }) => srvName,
      value: ({ score }) => score,
      extra: () => Lang.getLang('积分'),
    });
  }
}
