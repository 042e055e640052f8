/*
 * Shows limited packs on three pages that differ in their scene and in whether rows are marked as
 * great. The base class keeps the packs of the last answer, and onShow fills the rows from them.
 */
import { type DailyGiftPackInfo, EventPage, only, type ReceivedFields } from '../../../gamekit/events/page';
import { showPack } from '../../../gamekit/widgets/showPack';
import { LimitDayPanelScene, LimitMonthPanelScene, LimitWeekPanelScene } from './packs.scene';

/** Packs of which each player can have some, and which are there again after a while. */
abstract class LimitPacks extends EventPage<typeof LimitDayPanelScene> {
  private packs: readonly DailyGiftPackInfo[] = [];
  /** They are worth more than others. */
  protected readonly isGreat: boolean = false;

  GC_RICHANGLIBAO_QUERY({ gifts, leftTime }: ReceivedFields['GC_RICHANGLIBAO_QUERY']) {
    // Kept before answered is called, so that whatever it sets off finds the new packs.
    this.packs = gifts;
    this.answered(leftTime);
  }

  override onShow() {
    const { packs, txtEnd } = this.ui;
    this.showEnd(txtEnd);
    packs.show(this.packs, (row, { id, item: items, cnt: left, buyItem: [product] }) => {
      // The callback holds the id of this row's pack, so a press claims that very one.
      showPack(row, { items, left, product }, () => this.claim(id));
      row.soldOut.label = '已购买';
      row.mark.label = '超值';
      row.mark.visible = this.isGreat;
    });
  }
}

export class LimitDayPanel extends LimitPacks {
  static get instance() {
    return only(this);
  }
  readonly scene = LimitDayPanelScene;
  /**
   * Set after the base class has put false there, so it holds only once construction is over.
   */
  protected override readonly isGreat = true;
}
export class LimitWeekPanel extends LimitPacks {
  static get instance() {
    return only(this);
  }
  /**
   * It must have the same parts as the daily scene, to whose type the base class is bound.
   */
  readonly scene = LimitWeekPanelScene;
}
export class LimitMonthPanel extends LimitPacks {
  static get instance() {
    return only(this);
  }
  readonly scene = LimitMonthPanelScene;
}
