import { type EventTab, Lang, Msg, only, type ReceivedFields, TasksPage } from '../../../gamekit/events/page';
import { SuperfundRewardPanelScene } from './funds.scene';

/** The more players buy a super fund, the more all of them get. */
export class SuperfundRewardPanel extends TasksPage<typeof SuperfundRewardPanelScene> {
  static get instance() {
    return only(this);
  }
  readonly scene = SuperfundRewardPanelScene;
  private count = 0;

  protected override askAbout(fund: EventTab) {
    return Msg.CG_SUPER_FUND_FULI_QUERY(fund.id);
  }

  GC_SUPER_FUND_FULI_QUERY({ activeCnt, leftTime, rewards }: ReceivedFields['GC_SUPER_FUND_FULI_QUERY']) {
    this.count = activeCnt;
    this.tell(
      rewards.map(({ id, needCnt: of, items, state }) => ({
        id,
        task: Lang.getLangArg('累计激活次数达到{1}次', [of]),
        rewards: items,
        state,
        done: Math.min(activeCnt, of),
        of,
      })),
      leftTime,
    );
  }

  GC_SUPER_FUND_FULI_GET({ rewardId }: ReceivedFields['GC_SUPER_FUND_FULI_GET']) {
    this.markTaken(rewardId);
  }

  protected override take(id: number) {
    return !!this.tab && Msg.CG_SUPER_FUND_FULI_GET(this.tab.id, id);
  }

  override onShow() {
    this.ui.txtCount.rawText = Lang.fill('已激活次数:{1}', [this.count]);
    super.onShow();
  }
}
