/*
 * Lists the rewards for taking part in an event, on the shared goals page. It adds only the
 * pictures and the panel to which a target leads.
 */
import type { EventTab } from '../../../gamekit/events/EventGroups';
import { only, Panel } from '../../../uikit/panel';
import { GoalsPage, goalPictures } from './GoalsPage';
import { ArriveGiftPanelScene } from './goals.scene';

/** Where targets are reached, by the numbers of the events. */
const ways: Readonly<Record<number, number>> = {
  71: Panel.DRAGON_TREASURE_278,
  79: Panel.DRAGON_TREASURE_278,
  92: Panel.LIMITED_HERO,
  98: Panel.LIMITED_HERO_3081,
  120: Panel.LIMITED_HERO,
  126: Panel.LIMITED_HERO,
};

/** Rewards for taking part in an event. */
export class ArriveGiftPanel extends GoalsPage {
  static get instance() {
    return only(this);
  }
  readonly scene = ArriveGiftPanelScene;

  /**
   * One event has pictures of its own; the others share a pair.
   */
  protected override picturesOf({ panelID }: EventTab) {
    return panelID === Panel.EVENT_GOALS_3084
      ? goalPictures('dbyl_bg1', 'h_image_bjph')
      : goalPictures('dbyl_bg', 'h_image_dbyl');
  }
  /**
   * Looks up the id of the tab, not its panel id. An unknown event or a missing tab gives 0, and
   * the targets then lead nowhere.
   */
  protected get way() {
    return ways[this.tab?.id ?? 0] ?? 0;
  }
}
