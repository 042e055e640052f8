/*
 * Lists the boxes that are earned by smashing eggs, turning each answer about the eggs into rows
 * of a task page.
 */
import { TasksPage, takenLast } from '../../../gamekit/events/TasksPage';
import { Lang, only, type ReceivedFields } from '../../../uikit/panel';
import { QMHappyEggBoxDialogScene } from './eggs.scene';

/** What so many smashed eggs bring besides. */
export class QMHappyEggBoxDialog extends TasksPage<typeof QMHappyEggBoxDialogScene> {
  static get instance() {
    return only(this);
  }
  readonly scene = QMHappyEggBoxDialogScene;
  protected override readonly order = takenLast;

  GC_ABS_ACT_EGG_QUERY({ info: { boxInfo, smashCnt } }: ReceivedFields['GC_ABS_ACT_EGG_QUERY']) {
    // The count of smashed eggs is shared by all rows, and only `maxCnt` differs: with 7 smashed,
    // a box for 10 stands at 7 of 10.
    this.tell(
      boxInfo.map(({ id, item, flag, maxCnt }) => ({
        id,
        task: Lang.fill('砸开{1}次', [maxCnt]),
        rewards: item,
        state: flag,
        done: smashCnt,
        of: maxCnt,
      })),
    );
  }
}
