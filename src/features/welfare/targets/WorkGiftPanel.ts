import { Lang, only, type ReceivedFields, TasksPage, type WorkGiftInfo } from '../../../gamekit/events/page';
import { getDayStr } from '../../../uikit/names';
import { WorkGiftPanelScene } from './targets.scene';

/** A gift for each of some days of the week on which the player comes. */
export class WorkGiftPanel extends TasksPage<typeof WorkGiftPanelScene> {
  static get instance() {
    return only(this);
  }
  readonly scene = WorkGiftPanelScene;
  /** Monday comes before Tuesday, whatever was taken. */
  protected override readonly order = () => 0;

  GC_WORKGIFT_QUERY({ gifts }: ReceivedFields['GC_WORKGIFT_QUERY']) {
    this.tell(gifts.map(taskOf));
  }

  GC_WORKGIFT_GET({ giftId }: ReceivedFields['GC_WORKGIFT_GET']) {
    this.markTaken(giftId);
  }
}

const taskOf = ({ id, day, items: rewards, state }: WorkGiftInfo) => ({
  id,
  task: Lang.fill('{1}登录', [getDayStr(day)]),
  rewards,
  state,
});
