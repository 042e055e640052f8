import { BillboardType } from '../../../data/billboard';
import { BillboardData } from '../../../gamekit/bags/BillboardData';
import { showPodium, showRanking } from '../../../gamekit/widgets/showRanking';
import type { BillboardEntryInfo, BillboardGroupInfo } from '../../../net/records';
import { BasePanel, Lang, Msg, only, type ReceivedFields } from '../../../uikit/panel';
import { ShilianRankPanelScene } from './ShilianRankPanel.scene';

const { ROLE_TYPE_SHILIAN_TOWER: BOARD } = BillboardType;
const heightOf = ({ arg }: BillboardEntryInfo) => Lang.getLangArg('层数{1}', [arg]);

/** Who has come how high in the trial tower. */
export class ShilianRankPanel extends BasePanel<typeof ShilianRankPanelScene> {
  static get instance() {
    return only(this);
  }
  readonly scene = ShilianRankPanelScene;
  private own?: BillboardGroupInfo;

  protected override query() {
    return Msg.CG_BILLBOARD_QUERY(BOARD);
  }

  GC_BILLBOARD_QUERY({ type, ownRank, isEnd }: ReceivedFields['GC_BILLBOARD_QUERY']) {
    if (type !== BOARD || !isEnd) return;
    this.own = ownRank;
    this.answered();
  }

  override onShow() {
    const ranks = BillboardData.getBillboardDataByType(BOARD).flatMap(({ group }) => group.slice(0, 1));
    showPodium(this.ui.podium, ranks, { role: ({ roleBase }) => roleBase, value: heightOf });
    showRanking(this.ui.ranks, ranks, this.own?.group[0], { value: heightOf });
  }
}
