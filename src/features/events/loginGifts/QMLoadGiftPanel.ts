import type { EventTab } from '../../../gamekit/events/EventGroups';
import { readyFirstAsTold, TasksPage } from '../../../gamekit/events/TasksPage';
import { Lang, only, Panel, type ReceivedFields } from '../../../uikit/panel';
import { QMLoadGiftPanelScene } from './QMLoadGiftPanel.scene';

interface Words {
  day: string;
  about: string;
}
const usual: Words = { day: '登录第{1}天', about: '活动期间每日登录可领取一份奖励' };
const words: Readonly<Record<number, Words>> = {
  [Panel.NATIONAL_DAY_LOGINS]: { day: '第{1}天登录奖励', about: '每日登录可免费领取一份奖励' },
};
/** Others may come that nobody knows yet. */
const pictures: readonly number[] = [Panel.EVENT_LOGINS, Panel.EVENT_LOGINS_262, Panel.NATIONAL_DAY_LOGINS];

/** A gift for each day on which the player comes while an event runs. */
export class QMLoadGiftPanel extends TasksPage<typeof QMLoadGiftPanelScene> {
  static get instance() {
    return only(this);
  }
  readonly scene = QMLoadGiftPanelScene;
  protected override readonly order = readyFirstAsTold;

  GC_ABS_ACT_DAY_SEVEN_QUERY({ days, leftTime }: ReceivedFields['GC_ABS_ACT_DAY_SEVEN_QUERY']) {
    const inTurn = this.words === usual ? days : days.toSorted((a, b) => a.day - b.day);
    this.tell(
      inTurn.map(({ id, day, items: rewards, status: state }) => ({
        id,
        task: Lang.getLangArg(this.words.day, [day]),
        rewards,
        state,
      })),
      leftTime,
    );
  }

  private get words() {
    return words[this.tab?.panelID ?? 0] ?? usual;
  }

  protected override picturesOf({ panelID }: EventTab) {
    const id = pictures.includes(panelID) ? panelID : Panel.EVENT_LOGINS;
    return {
      ground: `quanmin/logins${id}.jpg`,
      imgTitle: `cn/quanmin/logins${id}.png`,
    };
  }

  override onShow() {
    this.showPictures();
    this.ui.txtAbout.text = this.words.about;
    super.onShow();
  }
}
