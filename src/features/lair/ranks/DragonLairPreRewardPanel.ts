/*
 * Lists the items for each span of ranks and the own guild's rank, all out of the latest board
 * message.
 */
import { showTiers } from '../../../gamekit/widgets/showTiers';
import { BasePanel, Lang, only, type ReceivedFields } from '../../../uikit/panel';
import { DragonLairPreRewardPanelScene } from './DragonLairPreRewardPanel.scene';

/** What the places of the guilds bring. It opens above the ranking, which has told it. */
export class DragonLairPreRewardPanel extends BasePanel<typeof DragonLairPreRewardPanelScene> {
  static get instance() {
    return only(this);
  }
  readonly scene = DragonLairPreRewardPanelScene;
  /**
   * Nothing here asks for it, and onShow takes it apart at once, so a board has to arrive before
   * the panel is shown.
   */
  private board!: ReceivedFields['GC_LONGXUE_BOARD'];

  GC_LONGXUE_BOARD(board: ReceivedFields['GC_LONGXUE_BOARD']) {
    this.board = board;
    this.refresh();
  }

  override onShow() {
    const { rewards, ownRank } = this.board;
    showTiers(
      this.ui.listPanel,
      rewards.map(({ rank1: minRank, rank2: maxRank, items }) => ({ minRank, maxRank, items })),
    );
    // A rank of 0 means unranked.
    this.ui.textRank.rawText = Lang.getLang('公会排名:') + (ownRank.rank > 0 ? ownRank.rank : Lang.getLang('未上榜'));
  }
}
