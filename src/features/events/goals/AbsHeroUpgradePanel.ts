import { EventGroups, type EventTab } from '../../../gamekit/events/EventGroups';
import { only, Panel } from '../../../uikit/panel';
import { GoalsPage, goalPictures } from './GoalsPage';
import { AbsHeroUpgradePanelScene } from './goals.scene';

const summons: readonly number[] = [
  Panel.LIMITED_HERO,
  Panel.LIMITED_HERO_3081,
  Panel.LIMITED_HERO_4302,
  Panel.LIMITED_HERO_4402,
];

/** Rewards for whoever lets the heroes of an event grow. */
export class AbsHeroUpgradePanel extends GoalsPage {
  static get instance() {
    return only(this);
  }
  readonly scene = AbsHeroUpgradePanelScene;
  protected override readonly countsSteps = false;

  protected override picturesOf({ panelID }: EventTab) {
    return goalPictures(String(panelID), String(panelID));
  }
  /** The heroes are drawn under another tab of the same event. */
  protected get way() {
    const tabs = EventGroups.tabsOf(this.tab?.group ?? 0);
    return tabs.find(({ panelID }) => summons.includes(panelID))?.panelID ?? Panel.LIMITED_HERO;
  }
}
