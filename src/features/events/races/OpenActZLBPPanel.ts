import { EventPage } from '../../../gamekit/events/EventPage';
import { ownRacer, type Racer, showPrizes } from '../../../gamekit/races/showRace';
import type { OpenActRankInfo } from '../../../net/records';
import { numberFix } from '../../../uikit/numbers';
import { Lang, only, Panel, PanelManager, type ReceivedFields, RoleData } from '../../../uikit/panel';
import { OpenActRankRewardPanel } from './OpenActRankRewardPanel';
import { OpenActZLBPPanelScene } from './races.scene';

/** Who does most of something during a festival. The server says what counts, and which offer helps. */
export class OpenActZLBPPanel extends EventPage<typeof OpenActZLBPPanelScene> {
  static get instance() {
    return only(this);
  }
  readonly scene = OpenActZLBPPanelScene;
  private race!: ReceivedFields['GC_OPENACT_CHONGBANG_QUERY'];

  GC_OPENACT_CHONGBANG_QUERY(race: ReceivedFields['GC_OPENACT_CHONGBANG_QUERY']) {
    this.race = race;
    this.answered(race.leftTime);
  }

  protected override onFirst() {
    this.press('btnGo', () => this.go());
    this.press('btnRank', () => {
      const { ranks } = this.race;
      OpenActRankRewardPanel.instance.showRacers(
        this,
        ranks.map((one) => this.racerOf(one)),
      );
    });
  }

  override onShow() {
    const { rewards, ownRank, groupId } = this.race;
    this.showEnd(this.ui.txtEnd);
    this.ui.btnGo.visible = groupId > 0;
    const own = { ...ownRacer(ownRank.rank, numberFix(ownRank.value)), about: this.race.valueText };
    const go = () => this.go();
    showPrizes(
      this.ui.race,
      rewards.map(({ desc: need, ...tier }) => ({ ...tier, need, go })),
      own,
    );
  }

  private go() {
    const { panelId, groupId } = this.race;
    PanelManager.open(panelId, [], groupId);
  }

  private racerOf({ rank, roleBase: [role], value, desc }: OpenActRankInfo): Racer {
    const { groupId, valueText: about } = this.race;
    const hint = RoleData.showPriceType === 1 ? '特惠礼包助力上榜' : '18元特惠礼包助力上榜';
    const need = groupId === Panel.FESTIVAL ? `${Lang.getLang(desc)} ${Lang.getLang(hint)}` : '';
    return { rank, role, value: numberFix(value), about, need };
  }
}
