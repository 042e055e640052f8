import { ArenaKind } from '../../../data/ArenaKind';
import { EnemyInfoPanel } from '../../../gamekit/dialogs/EnemyInfoPanel';
import { showRanking } from '../../../gamekit/widgets/showRanking';
import { numberFix } from '../../../uikit/numbers';
import { BasePanel, type JjcCrossRankInfo, Lang, Msg, only, type ReceivedFields } from '../../../uikit/panel';
import { JunZhuRankPanelScene } from './JunZhuRankPanel.scene';

const LAST_SEASON = 1;

/** How the last season of the lords has ended. */
export class JunZhuRankPanel extends BasePanel<typeof JunZhuRankPanelScene> {
  static get instance() {
    return only(this);
  }
  readonly scene = JunZhuRankPanelScene;
  private ranks: readonly JjcCrossRankInfo[] = [];
  private own!: JjcCrossRankInfo;

  protected override query() {
    return Msg.CG_JJC_CROSS_QUERY(ArenaKind.SINGLE, LAST_SEASON);
  }

  GC_JJC_CROSS_QUERY({ isLastSeason, ranks, ownRank }: ReceivedFields['GC_JJC_CROSS_QUERY']) {
    if (!isLastSeason) return;
    this.ranks = ranks;
    this.own = ownRank;
    this.answered();
  }

  override onShow() {
    showRanking(this.ui.ranks, this.ranks, this.own, {
      value: ({ jifen }) => Lang.fill('积分：{1}', [jifen]),
      note: ({ roleBase }) => Lang.fill('战力：{1}', [numberFix(roleBase.zhandouli)]),
      extra: ({ svrName }) => svrName,
      press: ({ roleBase }) => EnemyInfoPanel.instance.show(EnemyInfoPanel.QUNYING, roleBase),
    });
  }
}
