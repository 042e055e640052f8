import { TasksPage } from '../../../gamekit/events/TasksPage';
import { PanelManager, type ReceivedFields } from '../../../uikit/panel';
import { resourceOf } from '../../../uikit/panelFiles';
import type { goalsScene } from './goalsScene';

/** What can be reached while an event runs, and what that brings. */
export abstract class GoalsPage extends TasksPage<ReturnType<typeof goalsScene>> {
  /** The page's picture and its title, by its panel id. */
  protected abstract picturesOf(panelId: number): readonly [ground: string, title: string];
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

  /** The page comes whole. */
  protected override onInit() {
    this.res = this.pictures;
  }

  private get pictures() {
    const [ground, title] = this.picturesOf(this.tab?.panelID ?? 0);
    return [`res/image/com/limitHero/${ground}.jpg`, `res/image/cn/limitHero/${title}.png`];
  }

  override onShow() {
    const { ui } = this;
    [ui.ground.skin, ui.imgTitle.skin] = this.pictures.map((path) => resourceOf(path).url);
    super.onShow();
  }
}
