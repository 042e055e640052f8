import { TasksPage, type TasksScene } from '../../../gamekit/events/TasksPage';
import { PanelManager, type ReceivedFields } from '../../../uikit/panel';
import type { ArriveGiftPanelScene } from './goals.scene';

/** What can be reached while an event runs, and what that brings. */
export abstract class GoalsPage<S extends TasksScene = typeof ArriveGiftPanelScene> extends TasksPage<S> {
  /** The panel id where targets are reached; 0 for none. */
  protected abstract get way(): number;
  /** Whether it shows how far the player has come. */
  protected readonly countsSteps: boolean = true;

  GC_ABS_ACT_SUMMON_WIN_SCORE_QUERY({ targets, leftTime }: ReceivedFields['GC_ABS_ACT_SUMMON_WIN_SCORE_QUERY']) {
    const { way } = this;
    const tasks = targets.map(({ id, desc: task, reward: rewards, state, cur, max }) => ({
      id,
      task,
      rewards,
      state,
      ...(this.countsSteps && { done: cur, of: max }),
      go: way ? () => PanelManager.open(way) : undefined,
    }));
    this.tell(tasks, leftTime);
  }

  override onShow() {
    this.showPictures();
    super.onShow();
  }
}

/** Of a page's ground and its title. */
export const goalPictures = (ground: string, title: string) => ({
  ground: `limitHero/${ground}.jpg`,
  imgTitle: `cn/limitHero/${title}.png`,
});
