import { EventPage } from '../../../gamekit/events/EventPage';
import { eachPlace } from '../../../gamekit/races/places';
import { ownRacer, type Racer, showPrizes, showRacers } from '../../../gamekit/races/showRace';
import type { AbsRankRewardInfo } from '../../../net/records';
import { numberFix } from '../../../uikit/numbers';
import { only, type ReceivedFields, RoleData } from '../../../uikit/panel';
import { QunXiongRankScene, QXRankRewardPanelScene } from './races.scene';

const prizeOf = ({ rank1: minRank, rank2: maxRank, reward: items }: AbsRankRewardInfo) => ({ minRank, maxRank, items });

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
    this.press('btnRewards', () => QXRankRewardPanel.instance.showPrizes(this, this.race.rewards, this.rank));
  }

  private get rank() {
    return this.race.ranks.find(({ roleBase }) => roleBase.uuid === RoleData.roleBase.uuid)?.rank ?? 0;
  }

  override onShow() {
    const { ranks, rewards, desc2, point } = this.race;
    const racers = new Map(ranks.map((one) => [one.rank, one]));
    const prizes = eachPlace(rewards.map((tier) => ({ ...prizeOf(tier), needPoint: tier.needPoint })));
    this.showEnd(this.ui.txtEnd);
    showRacers(
      this.ui.race,
      {
        length: prizes.length,
        at(i): Racer {
          const racer = racers.get(i + 1);
          const need = desc2.replace('%d', () => numberFix(prizes.at(i)?.needPoint ?? 0));
          if (!racer) return { rank: i + 1, need };
          const { roleBase: role, svrName: server, point } = racer;
          return { rank: i + 1, role, server, value: numberFix(point), about: need };
        },
      },
      ownRacer(this.rank, numberFix(point)),
    );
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
