import { endIn } from '../../../gamekit/events/EventGroups';
import { EventPage } from '../../../gamekit/events/EventPage';
import { showRewardRow } from '../../../gamekit/widgets/showRewardRow';
import type { AbsActTargetInfo } from '../../../net/records';
import { PanelManager, type ReceivedFields } from '../../../uikit/panel';
import { resourceOf } from '../../../uikit/panelFiles';
import { byClaim } from '../../../uikit/rewards';
import type { goalsScene } from './goalsScene';

const byState = byClaim<AbsActTargetInfo>(({ state }) => state);
/** Those that can be taken first, those that were taken last. */
export const inOrder = (targets: readonly AbsActTargetInfo[]) =>
  targets.toSorted((a, b) => byState(a, b) || a.id - b.id);

/** What can be reached while an event runs, and what that brings. */
export abstract class GoalsPage extends EventPage<ReturnType<typeof goalsScene>> {
  protected targets: readonly AbsActTargetInfo[] = [];
  private end = 0;

  /** The page's picture and its title, by its panel id. */
  protected abstract picturesOf(panelId: number): readonly [ground: string, title: string];
  /** The panel id where targets are reached; 0 for none. */
  protected abstract get way(): number;
  /** Whether it shows how far the player has come. */
  protected readonly countsSteps: boolean = true;

  GC_ABS_ACT_SUMMON_WIN_SCORE_QUERY({ targets, leftTime }: ReceivedFields['GC_ABS_ACT_SUMMON_WIN_SCORE_QUERY']) {
    this.targets = inOrder(targets);
    this.end = endIn(leftTime);
    this.answered();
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
    const { ui, way } = this;
    [ui.ground.skin, ui.imgTitle.skin] = this.pictures.map((path) => resourceOf(path).url);
    this.showEnd(ui.txtEnd, this.end);
    ui.targets.show(this.targets, (row, { id, desc, reward, state, cur, max }) => {
      const steps = this.countsSteps ? { done: cur, of: max } : {};
      showRewardRow(row, { task: desc, rewards: reward, state, way: way ? '前往' : '', ...steps });
      row.rewards.setChoose(state > 1);
      if (state) this.ask(row.claim.take, () => this.claim(id));
      else this.press(row.claim.take, () => way && PanelManager.open(way));
    });
  }

  protected override onAppear() {
    this.ui.targets.toTop();
  }
}
