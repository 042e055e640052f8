import { EventPage, Lang, only, type ReceivedFields } from '../../../gamekit/events/page';
import { ownRank, showPlaces } from './places';
import { QXRankRewardPanel } from './QunXiongRank';
import { YDRankPanelScene } from './races.scene';

/** Who lets off most fireworks, on all servers. */
export class YDRankPanel extends EventPage<typeof YDRankPanelScene> {
  static get instance() {
    return only(this);
  }
  readonly scene = YDRankPanelScene;
  private race!: ReceivedFields['GC_ABS_ACT_BILLBOARD_ITEM_GIVE'];

  GC_ABS_ACT_BILLBOARD_ITEM_GIVE(race: ReceivedFields['GC_ABS_ACT_BILLBOARD_ITEM_GIVE']) {
    this.race = race;
    this.answered(race.leftTime);
  }

  protected override onFirst() {
    this.press('btnRewards', () => {
      const { rewards, ranks } = this.race;
      QXRankRewardPanel.instance.showPrizes(this, rewards, ownRank(ranks));
    });
  }

  override onShow() {
    const { pointText, needText } = this.race;
    this.showEnd(this.ui.txtEnd);
    showPlaces(this.ui.race, this.race, {
      value: (points) => Lang.getLangArg(pointText, [points]),
      need: (points) => Lang.getLangArg(needText, [points]),
    });
  }
}
