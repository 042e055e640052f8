import { EventGroups } from '../../../gamekit/events/EventGroups';
import { EventPage, Lang, only, Panel, type ReceivedFields } from '../../../gamekit/events/page';
import { ownRacer, type Racer, showPrizes } from '../../../gamekit/races/showRace';
import { openGroup } from '../../../uikit/panels/openGroup';
import { OpenActRankRewardPanel } from './OpenActRankRewardPanel';
import { OpenActZLBPPanel1Scene } from './races.scene';

interface Wanted {
  needPoint: number;
  desc: string;
  descArg: string;
}
const needOf = ({ needPoint, desc, descArg }: Wanted) =>
  Lang.getLangArg(desc, descArg ? [needPoint, descArg] : [needPoint]);

/** Who collects the most points in an event. */
export class OpenActZLBPPanel1 extends EventPage<typeof OpenActZLBPPanel1Scene> {
  static get instance() {
    return only(this);
  }
  readonly scene = OpenActZLBPPanel1Scene;
  private race!: ReceivedFields['GC_ABS_ACT_SINGLE_BILLBOARD_QUERY'];

  GC_ABS_ACT_SINGLE_BILLBOARD_QUERY(race: ReceivedFields['GC_ABS_ACT_SINGLE_BILLBOARD_QUERY']) {
    this.race = race;
    this.answered(race.leftTime);
  }

  protected override onFirst() {
    this.press('btnRank', () => {
      const racers = this.race.ranks.map((one): Racer => {
        const {
          rank,
          roleBase: [role],
          point,
        } = one;
        return { rank, role, value: this.worth(point), need: needOf(one) };
      });
      OpenActRankRewardPanel.instance.showRacers(this, racers);
    });
  }

  override onShow() {
    const {
      rewards,
      ownRank: [own],
    } = this.race;
    const go = this.wayToOffers();
    this.showEnd(this.ui.txtEnd);
    showPrizes(
      this.ui.race,
      rewards.map((tier) => ({ minRank: tier.rank1, maxRank: tier.rank2, items: tier.reward, need: needOf(tier), go })),
      ownRacer(own?.rank ?? 0, this.worth(own?.point ?? 0)),
    );
  }

  private worth(points: number) {
    return Lang.getLangArg(this.race.pointText, [points]);
  }

  /** What helps stands in the same group, if it runs. */
  private wayToOffers() {
    const { group = 0 } = this.tab ?? {};
    const isThere = EventGroups.tabsOf(group).some(({ panelID }) => panelID === Panel.PREMIUM_GIFTS);
    return isThere ? () => openGroup(group, Panel.PREMIUM_GIFTS) : undefined;
  }
}
