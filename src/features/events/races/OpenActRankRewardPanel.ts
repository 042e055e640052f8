import { EventPage, only } from '../../../gamekit/events/page';
import { type Racer, showRacers } from '../../../gamekit/races/showRace';
import { OpenActRankRewardPanelScene } from './races.scene';

/** Everybody who has a place, as the page of the race knows them. */
export class OpenActRankRewardPanel extends EventPage<typeof OpenActRankRewardPanelScene> {
  static get instance() {
    return only(this);
  }
  readonly scene = OpenActRankRewardPanelScene;
  private racers: readonly Racer[] = [];

  showRacers(page: EventPage, racers: readonly Racer[]) {
    this.racers = racers;
    this.showOver(page);
  }

  /** The page has asked already. */
  protected override query() {
    return undefined;
  }

  override onShow() {
    showRacers(this.ui.race, this.racers);
  }
}
