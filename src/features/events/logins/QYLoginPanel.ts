import { TasksPage } from '../../../gamekit/events/TasksPage';
import { only, type ReceivedFields } from '../../../uikit/panel';
import { QYLoginPanelScene } from './QYLoginPanel.scene';

/** A gift for each day on which the player comes during a festival. */
export class QYLoginPanel extends TasksPage<typeof QYLoginPanelScene> {
  static get instance() {
    return only(this);
  }
  readonly scene = QYLoginPanelScene;

  GC_QYLOGIN_QUERY({ days, leftTime }: ReceivedFields['GC_QYLOGIN_QUERY']) {
    this.tell(
      days.map(({ id, desc: task, items: rewards, state }) => ({ id, task, rewards, state })),
      leftTime,
    );
  }
}
