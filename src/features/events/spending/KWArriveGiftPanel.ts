/*
 * Shows what was spent today against the current target, with the tasks and their rewards. An
 * answer is turned into the rows that TasksPage knows, and the amount is kept aside for onShow.
 */
import { Help } from '../../../data/Help';
import { Lang, only, type ReceivedFields, TasksPage } from '../../../gamekit/events/page';
import { CommonHelpPanel } from '../../../gamekit/tips/CommonHelpPanel';
import { font } from '../../../uikit/markup';
import { KWArriveGiftPanelScene } from './KWArriveGiftPanel.scene';

const SIZE = 22;

/** Each day there is a reward for spending, and each day it takes more. */
export class KWArriveGiftPanel extends TasksPage<typeof KWArriveGiftPanelScene> {
  static get instance() {
    return only(this);
  }
  readonly scene = KWArriveGiftPanelScene;
  private spent = '';

  GC_ABS_ACT_CONSUME_TARGET_QUERY({
    targets,
    leftTime,
    nowCnt,
    maxCnt,
  }: ReceivedFields['GC_ABS_ACT_CONSUME_TARGET_QUERY']) {
    // Set before tell, so that a display it leads to has the new amount. The count may exceed the
    // target, as in 900/200.
    this.spent = `${nowCnt}/${maxCnt}`;
    // The counts are added only while the target is not reached: 150 of 400 keeps them, 400 of 400
    // spreads false, which adds nothing.
    const tasks = targets.map(({ id, desc: task, reward: rewards, state, cur: done, max: of }) => ({
      ...{ id, task, rewards, state },
      ...(done < of && { done, of }),
    }));
    this.tell(tasks, leftTime);
  }

  protected override onFirst() {
    const once = font(Lang.getLang('1次'), '#ffef91', SIZE);
    this.ui.txtTip.text = Lang.getLangArg('每日可达标{1}&nbsp;&nbsp;&nbsp;&nbsp;达标额逐日递增', [once]);
    this.press('btnHelp', () => CommonHelpPanel.instance.show(Help.SPENDING_GIFTS));
  }

  override onShow() {
    // The page's own line is filled here and the rest is left to TasksPage.
    this.ui.txtSpent.rawText = Lang.getLang('今日消费元宝：') + this.spent;
    super.onShow();
  }
}
