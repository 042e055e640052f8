/*
 * Shows the ranking and its rewards on two tabs, fetching what the wanted tab needs. Answers are
 * kept in `board` and `tiers`, and the page is told of an answer only if it belongs to the wanted
 * tab; `onShow` then draws by the shown one. The reward message also serves the gifts in the list,
 * told apart by its rank.
 */
import { showChampion } from '../../../gamekit/contests/showChampion';
import { previewRewards } from '../../../gamekit/dialogs/previewRewards';
import { ownRacer, showPrizes } from '../../../gamekit/races/showRace';
import { showRanking } from '../../../gamekit/widgets/showRanking';
import { BasePanel, Lang, Msg, only, type ReceivedFields } from '../../../uikit/panel';
import { BattleFieldRankPanelScene } from './BattleFieldRankPanel.scene';

const RANKS = 0;
/** Asks for what all places bring. */
const ALL = 0;

/** Who has fought best on the battlefield, and what that is worth. */
export class BattleFieldRankPanel extends BasePanel<typeof BattleFieldRankPanelScene> {
  static get instance() {
    return only(this);
  }
  readonly scene = BattleFieldRankPanelScene;
  private readonly tab = this.subject(RANKS);
  private board?: ReceivedFields['GC_GARDEN_BATTLE_BOARD_LIST'];
  private tiers: ReceivedFields['GC_GARDEN_BATTLE_BOARD_REWARD_QUERY']['rewards'] = [];

  protected override query() {
    return this.tab.wanted === RANKS ? Msg.CG_GARDEN_BATTLE_BOARD_LIST() : Msg.CG_GARDEN_BATTLE_BOARD_REWARD_QUERY(ALL);
  }
  GC_GARDEN_BATTLE_BOARD_LIST(board: ReceivedFields['GC_GARDEN_BATTLE_BOARD_LIST']) {
    // Kept even if the other tab is wanted by now, because `showTiers` takes the player's own rank
    // from it.
    this.board = board;
    if (this.tab.wanted === RANKS) this.answered();
  }
  GC_GARDEN_BATTLE_BOARD_REWARD_QUERY({ rank, rewards }: ReceivedFields['GC_GARDEN_BATTLE_BOARD_REWARD_QUERY']) {
    // Rank 0 brings the whole table; any other rank, say 3, opens a preview and leaves `tiers`
    // alone.
    if (rank === ALL) {
      this.tiers = rewards;
      if (this.tab.wanted !== RANKS) this.answered();
    } else if (this.inStage()) {
      // The player has tapped the gift of that place.
      previewRewards(rewards.flatMap(({ items }) => items));
    }
  }

  protected override onFirst() {
    const { tabs, best } = this.ui;
    this.askByTab(tabs, this.tab);
    this.askAnew(best.btnGood, () => Msg.CG_GARDEN_BATTLE_MOBAI());
  }

  override onShow() {
    const { ui, tab, board } = this;
    ui.tabs.selected = tab.shown;
    ui.boxRanks.visible = tab.shown === RANKS;
    ui.boxTiers.visible = !ui.boxRanks.visible;
    if (ui.boxTiers.visible) this.showTiers();
    else if (board) this.showBoard(board);
  }

  private showBoard({ ranks, ownRank, isMobai }: NonNullable<typeof this.board>) {
    const { best, ranks: list } = this.ui;
    // On an empty list the champion is undefined.
    showChampion(best, ranks[0]?.roleBase, isMobai === 1);
    showRanking(list, ranks, ownRank, {
      value: ({ point }) => Lang.fill('积分：{1}', [point]),
      // Has nothing to hand back at once: the rewards come by message, and the handler above
      // previews them.
      gift({ rank }) {
        Msg.CG_GARDEN_BATTLE_BOARD_REWARD_QUERY(rank);
        return undefined;
      },
    });
    // Rank 0 means that the player has no place, so there is no gift to look at.
    list.own.gift.visible = ownRank.rank > 0;
  }

  private showTiers() {
    // A range of [4, 10] stays 4 to 10, a single [3] becomes 3 to 3, and an empty one 0 to 0.
    const tiers = this.tiers.map(({ range: [minRank = 0, maxRank = minRank], items }) => ({ minRank, maxRank, items }));
    // Without a board yet, the player counts as having no rank.
    showPrizes(this.ui.tiers, tiers, ownRacer(this.board?.ownRank.rank ?? 0));
  }
}
