/*
 * Lists rewards for days of recharging, each with its progress and a way to the recharge page.
 * Where showPriceType is 1, both the tasks and the text about the page speak of VIP experience
 * instead of recharging.
 */
import { TasksPage, takenLast } from '../../../gamekit/events/TasksPage';
import { Lang, only, Panel, PanelManager, type ReceivedFields, RoleData } from '../../../uikit/panel';
import { SumDayGiftPanelScene } from './targets.scene';

/** Rewards for the number of days on which the player has recharged. */
export class SumDayGiftPanel extends TasksPage<typeof SumDayGiftPanelScene> {
  static get instance() {
    return only(this);
  }
  readonly scene = SumDayGiftPanelScene;
  protected override readonly order = takenLast;

  GC_JITIANGIFT_QUERY({ tasks }: ReceivedFields['GC_JITIANGIFT_QUERY']) {
    const task = RoleData.showPriceType === 1 ? '获得VIP经验达{1}天,可领取' : '充值达{1}天,可领取';
    this.tell(
      tasks.map(({ id, cur: done, max: of, reward: rewards, state }) => ({
        id,
        task: Lang.getLangArg(task, [of]),
        rewards,
        state,
        done,
        of,
        go: () => PanelManager.open(Panel.RECHARGE),
      })),
    );
  }

  override onShow() {
    // Chosen at each showing, as the scene can't know the price type.
    this.ui.txtAbout.text =
      RoleData.showPriceType === 1 ? '每日单笔获得VIP经验可领取超值大礼' : '每日单笔充值一笔可领取超值大礼';
    super.onShow();
  }
}
