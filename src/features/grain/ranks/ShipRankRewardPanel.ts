/*
 * Shows two rankings and the rewards for each, on four tabs. A tab fixes both the kind of player
 * and the message to ask with; answers that do not fit the wanted tab are dropped. Drawing goes by
 * the tab that is shown, which follows the wanted one only once its answer is there.
 */
import { showRanking } from '../../../gamekit/widgets/showRanking';
import { showTiers, tierOf } from '../../../gamekit/widgets/showTiers';
import { BasePanel, Lang, Msg, only, type ReceivedFields } from '../../../uikit/panel';
import { ShipRankRewardPanelScene } from './ShipRankRewardPanel.scene';

const titles = ['运输排行', '拦截排行', '运输奖励', '拦截奖励'];
/** Of players who send ships, and of those who rob them. */
const KINDS = 2;

/** Who has brought most grain home today, who has taken most from others, and what that is worth. */
export class ShipRankRewardPanel extends BasePanel<typeof ShipRankRewardPanelScene> {
  static get instance() {
    return only(this);
  }
  readonly scene = ShipRankRewardPanelScene;
  private readonly tab = this.subject(0);
  private board?: ReceivedFields['GC_CAOYUN_BOARD'];
  private reward?: ReceivedFields['GC_CAOYUN_REWARD'];

  override open() {
    // A panel that is already showing keeps its tab.
    if (!this.inStage()) this.tab.wanted = 0;
    super.open();
  }

  protected override query() {
    const tab = this.tab.wanted;
    // Tabs 0 and 1 ask for the boards of kinds 1 and 2, tabs 2 and 3 for the rewards of the same
    // two kinds.
    const kind = 1 + (tab % KINDS);
    return tab < KINDS ? Msg.CG_CAOYUN_BOARD(kind) : Msg.CG_CAOYUN_REWARD(kind);
  }
  GC_CAOYUN_BOARD(board: ReceivedFields['GC_CAOYUN_BOARD']) {
    if (board.kind !== this.tab.wanted + 1) return;
    this.board = board;
    this.answered();
  }
  GC_CAOYUN_REWARD(reward: ReceivedFields['GC_CAOYUN_REWARD']) {
    // Rewards of kind 1 belong to tab 2: 1 + 2 equals 2 + 1. Late answers for other tabs end here.
    if (reward.kind + KINDS !== this.tab.wanted + 1) return;
    this.reward = reward;
    this.answered();
  }

  protected override onFirst() {
    const { tabs } = this.ui;
    this.press(tabs, () => {
      this.tab.wanted = tabs.selected;
      this.present();
    });
  }

  override onShow() {
    const { ui, board, reward } = this;
    const tab = this.tab.shown;
    const isBoard = tab < KINDS;
    ui.tabs.selected = tab;
    ui.txtTitle.text = titles[tab];
    ui.ranks.visible = isBoard;
    ui.tiers.visible = !isBoard;
    if (isBoard && board) {
      showRanking(ui.ranks, board.ranks, board.ownRank, {
        value: ({ jifen }) => Lang.fill('积分：{1}', [jifen]),
        extra: ({ svrName }) => svrName,
      });
    }
    // A range with one number is a single rank, so [4] becomes 4 to 4.
    const tiers = (reward?.rewards ?? []).map(({ range: [minRank, maxRank = minRank], items }) => ({
      minRank,
      maxRank,
      items,
    }));
    if (!isBoard) showTiers(ui.tiers, tiers);
    // Missing and 0 both mean that the player is not ranked.
    const rank = (isBoard ? board?.ownRank.rank : reward?.rank) ?? 0;
    ui.txtRank.rawText = Lang.getLang('我的排名：') + (rank > 0 ? rank : Lang.getLang('未上榜'));
    // Boards bring no gains, so the grids are emptied there.
    ui.gains.setDatas(isBoard ? [] : tierOf(tiers, rank)?.items);
  }
}
