import type { EventTab } from '../../../gamekit/events/EventGroups';
import { EventPage, Lang, Msg, only, PanelManager, type ReceivedFields, RoleData } from '../../../gamekit/events/page';
import { paidText } from '../../../gamekit/purchase/paidText';
import { ownRacer, type Racer, showFirst, showPrizes, showRacers } from '../../../gamekit/races/showRace';
import type { DailyTopupRankInfo, DailyTopupRewardInfo } from '../../../net/records';
import { OpenActChargeEverydayPanelScene } from './races.scene';

const REWARDS = 0;
/** The smallest offer is enough for this place. */
const SMALL_OFFER = 180;

const isMoney = () => RoleData.showPriceType !== 1;
/** Money comes in tenths. */
const amountOf = (value: number) => (isMoney() ? value / 10 : value);

function needOf({ needValue }: DailyTopupRewardInfo) {
  const need = isMoney() ? '上榜需本日充值≥{1}' : '上榜需本日获得VIP经验≥{1}';
  const hint = isMoney() ? '18元特惠礼包助力上榜' : '特惠礼包助力上榜';
  return `${Lang.getLangArg(need, [paidText(amountOf(needValue))])} ${needValue === SMALL_OFFER ? Lang.getLang(hint) : ''}`;
}

/** Who pays most today. */
export class OpenActChargeEverydayPanel extends EventPage<typeof OpenActChargeEverydayPanelScene> {
  static get instance() {
    return only(this);
  }
  readonly scene = OpenActChargeEverydayPanelScene;
  private readonly side = this.subject(REWARDS);
  private first?: ReceivedFields['GC_DAILY_TOPUP_BOARD_QUERY'];
  private all?: ReceivedFields['GC_DAILY_TOPUP_BOARD_RANK_QUERY'];

  override open() {
    if (!this.inStage()) this.side.wanted = REWARDS;
    super.open();
  }

  protected override askAbout(tab: EventTab) {
    return this.side.wanted === REWARDS ? super.askAbout(tab) : Msg.CG_DAILY_TOPUP_BOARD_RANK_QUERY(tab.id);
  }

  GC_DAILY_TOPUP_BOARD_QUERY(first: ReceivedFields['GC_DAILY_TOPUP_BOARD_QUERY']) {
    this.first = first;
    if (this.side.wanted === REWARDS) this.answered();
  }

  GC_DAILY_TOPUP_BOARD_RANK_QUERY(all: ReceivedFields['GC_DAILY_TOPUP_BOARD_RANK_QUERY']) {
    this.all = all;
    if (this.side.wanted !== REWARDS) this.answered();
  }

  protected override onFirst() {
    this.askByTab(this.ui.tabs, this.side);
    this.press('btnGift', () => this.first && PanelManager.open(this.first.panelId, [], this.first.groupId));
  }

  override onShow() {
    const { tabs, race, podium } = this.ui;
    const { first, all } = this;
    tabs.selected = this.side.shown;
    showFirst(
      podium,
      (first?.ranks ?? []).map((one) => this.racerOf(one)),
    );
    if (this.side.shown === REWARDS && first) {
      showPrizes(
        race,
        first.rewards.map((tier) => ({ ...tier, need: needOf(tier) })),
        ownRacer(first.rank),
      );
    } else if (all) {
      const { rank, value } = all.ownRank;
      showRacers(
        race,
        all.ranks.map((one) => this.racerOf(one)),
        ownRacer(rank, paidText(amountOf(value))),
      );
    }
  }

  private racerOf({ rank, roleBase: [role], value, needValue }: DailyTopupRankInfo): Racer {
    const { needText = '', needArg = '' } = this.all ?? {};
    return {
      rank,
      role,
      value: paidText(amountOf(value)),
      need: Lang.getLangArg(needText, [needArg, amountOf(needValue)]),
    };
  }
}
