/*
 * Gives the holiday page its winter look. The course of the event stays in HolidayPage, which asks
 * here for colours, picture paths and wording. The theme number from the server goes into the
 * paths, while the dress stays the same for all themes.
 */
import { Help } from '../../../data/Help';
import type { EventTab } from '../../../gamekit/events/EventGroups';
import { only } from '../../../uikit/panel';
import { type Holiday, HolidayPage } from './HolidayPage';
import { ChristmasNewPanelScene } from './holiday.scene';
import { christmas } from './themes';

const FOLDER = 'christmasNew';

/** Winter, and whatever holiday has no page of its own. */
export class ChristmasNewPanel extends HolidayPage {
  static get instance() {
    return only(this);
  }
  readonly scene = ChristmasNewPanelScene;
  protected readonly help = Help.CHRISTMAS;

  protected dressFor() {
    return christmas;
  }
  /** Only the server knows what it looks like. */
  protected override picturesOf(_: EventTab, theme = 0) {
    // Before the server's answer the theme is 0, and no path can be built from it.
    if (!theme) return {};
    return {
      ground: `${FOLDER}/bg_${theme}.jpg`,
      imgTitle: 'cn/christmasNew/title.png',
      costBack: `${FOLDER}/cost.png`,
    };
  }
  /**
   * A closed present has the ending _1: theme 7 gives 7_1.png closed and 7.png open.
   */
  protected giftPicture(theme: number, isOpen: boolean) {
    return `${FOLDER}/${theme}${isOpen ? '' : '_1'}.png`;
  }
  /**
   * Here 1 stands for done and 2 for not done.
   */
  protected taskPicture(theme: number, isDone: boolean) {
    return `${FOLDER}/task${theme}_${isDone ? 1 : 2}.png`;
  }
  protected override progressOf(count: number, need: number) {
    return `(${count}/${need})`;
  }

  protected showWords({ count }: Holiday) {
    this.ui.txtMakeCnt.rawText = `X${count}`;
  }
}
