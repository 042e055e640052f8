import { BillboardData } from '../gamekit/bags/BillboardData';
import { showPodium, showRanking } from '../gamekit/widgets/showRanking';
import type { BillboardEntryInfo } from '../net/records';
import { numberFix } from '../uikit/numbers';
import { BasePanel, Msg, only, type ReceivedFields, receive } from '../uikit/panel';
import { SampleRankingScene } from './SampleRanking.scene';

const POWER = 6;

/** A board of the server's, which it tells page by page. */
export class SampleRanking extends BasePanel<typeof SampleRankingScene> {
  static get instance() {
    return only(this);
  }
  readonly scene = SampleRankingScene;
  private own!: BillboardEntryInfo;

  protected override query() {
    return Msg.CG_BILLBOARD_QUERY(POWER);
  }

  GC_BILLBOARD_QUERY({ type, ownRank, isEnd }: ReceivedFields['GC_BILLBOARD_QUERY']) {
    if (type !== POWER || !isEnd) return;
    this.own = ownRank.group[0];
    this.answered();
  }

  override onShow() {
    const ranked = BillboardData.getBillboardDataByType(POWER).map(({ group }) => group[0]);
    const value = ({ arg }: BillboardEntryInfo) => numberFix(arg);
    showPodium(this.ui.podium, ranked, { role: ({ roleBase }) => roleBase, value });
    showRanking(this.ui.ranks, ranked, this.own, { value });
  }
}

receive(SampleRanking);
