import { readyFirst } from '../../../gamekit/events/TasksPage';
import { showRewardRow } from '../../../gamekit/widgets/showRewardRow';
import { BasePanel, type HeroShilianTaskInfo, Msg, only, type ReceivedFields } from '../../../uikit/panel';
import { TrailTaskPanelScene } from './trial.scene';

/** What can be done for the trial each day. */
export class TrailTaskPanel extends BasePanel<typeof TrailTaskPanelScene> {
  static get instance() {
    return only(this);
  }
  readonly scene = TrailTaskPanelScene;
  private tasks: readonly HeroShilianTaskInfo[] = [];

  protected override query() {
    return Msg.CG_HEROSHILIAN_TASK();
  }

  GC_HEROSHILIAN_TASK({ tasks }: ReceivedFields['GC_HEROSHILIAN_TASK']) {
    this.tasks = tasks.toSorted(readyFirst);
    this.answered();
  }

  override onShow() {
    this.ui.tasks.show(this.tasks, (row, { id, desc: task, items: rewards, needCnt: of, nowCnt: done, state }) => {
      showRewardRow(row, { task, rewards, state, done, of });
      this.ask(row.claim.take, () => Msg.CG_HEROSHILIAN_TASK_GET(id));
    });
  }
}
