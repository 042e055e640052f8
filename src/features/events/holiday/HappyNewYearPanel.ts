/*
 * Gives the holiday page a look that changes with the theme. The server's theme number picks both
 * the dress and the pictures, and its texts name the buttons. Everything else, from making
 * presents to claiming them, happens in HolidayPage.
 */
import { Help } from '../../../data/Help';
import type { EventTab } from '../../../gamekit/events/EventGroups';
import { Lang, only } from '../../../uikit/panel';
import { type Holiday, HolidayPage } from './HolidayPage';
import { HappyNewYearPanelScene } from './holiday.scene';
import { dressOf } from './themes';

const FOLDER = 'happyNewYear';

/** The holidays of the year, each in its own dress. The server says what is made. */
export class HappyNewYearPanel extends HolidayPage {
  static get instance() {
    return only(this);
  }
  readonly scene = HappyNewYearPanelScene;
  protected readonly help = Help.NEW_YEAR;

  protected dressFor(theme: number) {
    return dressOf(theme);
  }
  /** Only the server knows what it looks like. */
  protected override picturesOf(_: EventTab, theme = 0) {
    // No theme is known until the server answers, so there are no pictures to name yet.
    if (!theme) return {};
    return {
      ground: `${FOLDER}/${theme}.jpg`,
      imgTitle: Lang.getPath(`happyNewYear/title_${theme}.png`),
      costBack: `${FOLDER}/cost_shuzidi_${theme}_1.png`,
    };
  }
  /**
   * Unlike the task pictures, presents and title get their path through Lang. A closed one ends in
   * _1.
   */
  protected giftPicture(theme: number, isOpen: boolean) {
    return Lang.getPath(`happyNewYear/${theme}${isOpen ? '' : '_1'}.png`);
  }
  protected taskPicture(theme: number, isDone: boolean) {
    return `${FOLDER}/${theme}_${isDone ? 1 : 2}.png`;
  }

  /**
   * The count stands without the X of the winter page, and both button labels come from the
   * server.
   */
  protected showWords({ count, makeText, makeTenText }: Holiday) {
    const { txtMakeCnt, btnOne, btnTen } = this.ui;
    txtMakeCnt.rawText = count;
    btnOne.press.label = makeText;
    btnTen.press.label = makeTenText;
  }
}
