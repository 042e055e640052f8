import { ownRacer, showPrizes, showRacers } from '../../../gamekit/races/showRace';
import { numberFix } from '../../../uikit/numbers';
import { BasePanel, Lang, Msg, only, type ReceivedFields } from '../../../uikit/panel';
import { HappyFishRankDialogScene } from './HappyFishRankDialog.scene';

const titles = ['积分排行', '排行奖励'];

/** Who has caught most today, and what that is worth. */
export class HappyFishRankDialog extends BasePanel<typeof HappyFishRankDialogScene> {
  static get instance() {
    return only(this);
  }
  readonly scene = HappyFishRankDialogScene;
  private board!: ReceivedFields['GC_HAPPYFISH_BOARD_QUERY'];

  protected override query() {
    return Msg.CG_HAPPYFISH_BOARD_QUERY();
  }
  GC_HAPPYFISH_BOARD_QUERY(board: ReceivedFields['GC_HAPPYFISH_BOARD_QUERY']) {
    this.board = board;
    this.answered();
  }

  protected override onFirst() {
    const { tabs } = this.ui;
    tabs.selected = 0;
    tabs.on('choose', this, () => this.refresh());
  }

  override onShow() {
    const { race, tabs, txtTitle } = this.ui;
    const { ranks, ownRank, rewards } = this.board;
    txtTitle.text = titles[tabs.selected];
    if (tabs.selected) {
      showPrizes(race, rewards, ownRacer(ownRank.rank));
      return;
    }
    const racers = ranks.map(({ rank, jiFen, roleBase: role }) => ({
      rank,
      role,
      value: jiFen,
      about: Lang.fill('战力:{1}', [numberFix(role.zhandouli)]),
    }));
    showRacers(race, racers, ownRacer(ownRank.rank, ownRank.jiFen));
  }
}
