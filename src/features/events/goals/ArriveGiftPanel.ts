import { only, Panel } from '../../../uikit/panel';
import { ArriveGiftPanelScene } from './ArriveGiftPanel.scene';
import { GoalsPage } from './GoalsPage';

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

  protected picturesOf(panelId: number) {
    return panelId === Panel.EVENT_GOALS_3084
      ? (['dbyl_bg1', 'h_image_bjph'] as const)
      : (['dbyl_bg', 'h_image_dbyl'] as const);
  }
  protected get way() {
    return ways[this.tab?.id ?? 0] ?? 0;
  }
}
