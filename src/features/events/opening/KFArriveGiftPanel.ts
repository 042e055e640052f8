import type { EventTab } from '../../../gamekit/events/EventGroups';
import { only } from '../../../uikit/panel';
import { GoalsPage } from '../goals/GoalsPage';
import { KFArriveGiftPanelScene } from './opening.scene';
import { openingPictures } from './openingPictures';

/** Rewards for what can be reached on a new server. */
export class KFArriveGiftPanel extends GoalsPage {
  static get instance() {
    return only(this);
  }
  readonly scene = KFArriveGiftPanelScene;
  protected readonly way = 0;

  protected override picturesOf(event: EventTab, ad = 0) {
    return openingPictures(event, ad);
  }
}
