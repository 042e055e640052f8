import { EventPage, type EventTab, Lang, Msg, only, type ReceivedFields } from '../../../gamekit/events/page';
import type { CaishenDayRewardInfo } from '../../../net/records';
import { CaishenRewardPanelScene } from './prayer.scene';

/** What can be had on each day, and what was sent. */
export class CaishenRewardPanel extends EventPage<typeof CaishenRewardPanelScene> {
  static get instance() {
    return only(this);
  }
  readonly scene = CaishenRewardPanelScene;
  private days: readonly CaishenDayRewardInfo[] = [];

  protected override askAbout({ id }: EventTab) {
    return Msg.CG_ABS_ACT_CAISHEN_VIEW(id);
  }

  GC_ABS_ACT_CAISHEN_VIEW({ days }: ReceivedFields['GC_ABS_ACT_CAISHEN_VIEW']) {
    this.days = days;
    this.answered();
  }

  override onShow() {
    this.ui.days.show(this.days, (row, { day, items, addItem: [sent] }) => {
      row.txtDay.text = Lang.getLangArg('第{1}天可选奖励', [day]);
      row.items.setCorners(new Map(sent ? [[sent.id, '已发送']] : []));
      row.items.setDatas(items);
    });
  }
}
