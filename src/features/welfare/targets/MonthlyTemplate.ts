/*
 * Lists the tasks of the month by renaming the server's fields to those of a task: desc to task,
 * cur to done, max to of. Unlike the recharge pages, it gives its tasks no go.
 */
import { only, type ReceivedFields, TasksPage } from '../../../gamekit/events/page';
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
