import { TasksPage } from '../../../gamekit/events/TasksPage';
import { only, type ReceivedFields } from '../../../uikit/panel';
import { MonthlyTemplateScene } from './targets.scene';

/** What can be done within a month, and how often. */
export class MonthlyTemplate extends TasksPage<typeof MonthlyTemplateScene> {
  static get instance() {
    return only(this);
  }
  readonly scene = MonthlyTemplateScene;

  GC_MONTHACT_DRUNK_QUERY({ tasks, leftTime }: ReceivedFields['GC_MONTHACT_DRUNK_QUERY']) {
    this.tell(
      tasks.map(({ id, desc: task, cur: done, max: of, reward: rewards, state }) => ({
        id,
        task,
        rewards,
        state,
        done,
        of,
      })),
      leftTime,
    );
  }
}
