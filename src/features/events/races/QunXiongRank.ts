import { type AbsRankRewardInfo, EventPage, only, type ReceivedFields } from '../../../gamekit/events/page';
import { ownRacer, showPrizes } from '../../../gamekit/races/showRace';
import { numberFix } from '../../../uikit/numbers';
import { ownRank, prizeOf, showPlaces } from './places';
import { QunXiongRankScene, QXRankRewardPanelScene } from './races.scene';

/** Who is strongest on a new server, place by place: the free ones as well. */
export class QunXiongRank extends EventPage<typeof QunXiongRankScene> {
  static get instance() {
    return only(this);
  }
  readonly scene = QunXiongRankScene;
  private race!: ReceivedFields['GC_ABS_ACT_CHONGBANG_QUERY'];

  GC_ABS_ACT_CHONGBANG_QUERY(race: ReceivedFields['GC_ABS_ACT_CHONGBANG_QUERY']) {
    this.race = race;
    this.answered(race.leftTime);
  }

  protected override onFirst() {
    this.press('btnRewards', () =>
      QXRankRewardPanel.instance.showPrizes(this, this.race.rewards, ownRank(this.race.ranks)),
    );
  }

  override onShow() {
    const { desc2 } = this.race;
    this.showEnd(this.ui.txtEnd);
    showPlaces(this.ui.race, this.race, {
      value: numberFix,
      need: (points) => desc2.replace('%d', () => numberFix(points)),
    });
  }
}

/** What the places of that race bring. */
export class QXRankRewardPanel extends EventPage<typeof QXRankRewardPanelScene> {
  static get instance() {
    return only(this);
  }
  readonly scene = QXRankRewardPanelScene;
  private tiers: readonly AbsRankRewardInfo[] = [];
  private rank = 0;

  showPrizes(page: EventPage, tiers: readonly AbsRankRewardInfo[], rank: number) {
    Object.assign(this, { tiers, rank });
    this.showOver(page);
  }

  /** The page has asked already. */
  protected override query() {
    return undefined;
  }

  override onShow() {
    showPrizes(this.ui.race, this.tiers.map(prizeOf), ownRacer(this.rank));
  }
}
