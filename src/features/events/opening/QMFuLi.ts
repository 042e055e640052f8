import { AttrId } from '../../../data/attributes';
import type { EventTab } from '../../../gamekit/events/EventGroups';
import { Lang, only, Panel, type ReceivedFields, RoleData, TasksPage } from '../../../gamekit/events/page';
import { byClaim } from '../../../uikit/rewards';
import { QMFuLiScene } from './opening.scene';
import { openingPictures } from './openingPictures';

type Standing = { id: number; state: number };
const byState = byClaim<Standing>(({ state }) => state);
/** The latest targets are the greatest. */
export const latestFirst = (a: Standing, b: Standing) => byState(a, b) || b.id - a.id;

/** Free rewards on a new server: for targets on one page, and for levels on another. */
export class QMFuLi extends TasksPage<typeof QMFuLiScene> {
  static get instance() {
    return only(this);
  }
  readonly scene = QMFuLiScene;
  /** Levels stand in the order in which they are reached. */
  protected override readonly order = (a: Standing, b: Standing) => (this.isAboutLevels ? 0 : latestFirst(a, b));

  private get isAboutLevels() {
    return this.tab?.panelID === Panel.LEVEL_GIFTS;
  }

  protected override picturesOf(event: EventTab, ad = 0) {
    return openingPictures(event, ad);
  }

  GC_ABS_ACT_QUANMING_TARGET_QUERY({ targets, leftTime }: ReceivedFields['GC_ABS_ACT_QUANMING_TARGET_QUERY']) {
    this.tell(
      targets.map(({ id, desc: task, items: rewards, status: state, curCnt: done, maxCnt: of }) => ({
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

  GC_ABS_ACT_LV_GIFT_QUERY({ gifts, leftTime }: ReceivedFields['GC_ABS_ACT_LV_GIFT_QUERY']) {
    const done = RoleData.getAttr(AttrId.LEVEL);
    this.tell(
      gifts.map(({ index: id, reward: rewards, state, needLv: of }) => ({
        id,
        task: Lang.getLangArg('需要{1}级', [of]),
        rewards,
        state,
        done,
        of,
      })),
      leftTime,
    );
  }

  override onShow() {
    this.showPictures();
    this.ui.boxAbout.visible = !this.isAboutLevels;
    super.onShow();
  }
}
