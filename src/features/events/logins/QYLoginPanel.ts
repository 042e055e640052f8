import { readyFirstAsTold, TasksPage } from '../../../gamekit/events/TasksPage';
import { only, type ReceivedFields } from '../../../uikit/panel';
import { QYLoginPanelScene } from './QYLoginPanel.scene';

/** A gift for each day on which the player comes during a festival. */
export class QYLoginPanel extends TasksPage<typeof QYLoginPanelScene> {
  static get instance() {
    return only(this);
  }
  readonly scene = QYLoginPanelScene;

  protected override readonly order = readyFirstAsTold;

  GC_QYLOGIN_QUERY({ days, leftTime }: ReceivedFields['GC_QYLOGIN_QUERY']) {
    const inTurn = days.toSorted((a, b) => a.day - b.day);
    this.tell(
      inTurn.map(({ id, desc: task, items: rewards, state }) => ({ id, task, rewards, state })),
      leftTime,
    );
  }
}
