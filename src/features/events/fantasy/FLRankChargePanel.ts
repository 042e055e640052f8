/*
 * Ranks the payers across all servers, with the prizes on one tab and the racers on the other.
 * Each tab has its own query: side.wanted is the tab asked for, side.shown the one being painted.
 * Podium, own line and end time come from the board answer on both tabs.
 */
import { paidText } from '../../../gamekit/purchase/paidText';
import { ownRacer, showFirst, showPrizes, showRacers } from '../../../gamekit/races/showRace';
import { momentIn, showTimeLeft } from '../../../uikit/countdown';
import { BasePanel, Lang, Msg, only, type ReceivedFields } from '../../../uikit/panel';
import { Board, Contest, paidPrize, payerOf } from '../crown/boards';
import { FLRankChargePanelScene } from './fantasy.scene';

const PRIZES = 0;

/** Who pays most across all servers while the fantasy land is open. */
export class FLRankChargePanel extends BasePanel<typeof FLRankChargePanelScene> {
  static get instance() {
    return only(this);
  }
  readonly scene = FLRankChargePanelScene;
  private readonly side = this.subject(PRIZES);
  private board?: ReceivedFields['GC_KFEXTACT_BOARD_QUERY'];
  private ranks: ReceivedFields['GC_KFEXTACT_BOARD_RANK_QUERY']['ranks'] = [];
  private end = 0;

  override open() {
    // A fresh opening starts at the prizes. If the panel is already up, the chosen tab is kept.
    if (!this.inStage()) this.side.wanted = PRIZES;
    super.open();
  }

  protected override query() {
    return this.side.wanted === PRIZES
      ? Msg.CG_KFEXTACT_BOARD_QUERY(Board.RECHARGE)
      : Msg.CG_KFEXTACT_BOARD_RANK_QUERY(Board.RECHARGE);
  }

  GC_KFEXTACT_BOARD_QUERY(board: ReceivedFields['GC_KFEXTACT_BOARD_QUERY']) {
    // The same message serves other contests too, and theirs must not replace this board.
    if (board.actType !== Contest.FANTASY_LAND) return;
    this.board = board;
    this.end = momentIn(board.leftTime);
    // An answer for the tab the player has left is stored, but does not count as the answer being
    // waited for.
    if (this.side.wanted === PRIZES) this.answered();
  }

  GC_KFEXTACT_BOARD_RANK_QUERY({ actType, ranks }: ReceivedFields['GC_KFEXTACT_BOARD_RANK_QUERY']) {
    if (actType !== Contest.FANTASY_LAND) return;
    this.ranks = ranks;
    if (this.side.wanted !== PRIZES) this.answered();
  }

  protected override onFirst() {
    this.askByTab(this.ui.tabs, this.side);
  }

  override onShow() {
    const { tabs, podium, race, txtEnd } = this.ui;
    const { board } = this;
    tabs.selected = this.side.shown;
    // The ranks answer does not bring the board, so it can still be missing when that tab is
    // painted.
    if (!board) return;
    const { ownRank, ownText, rewards } = board;
    const own = ownRacer(ownRank.rank, Lang.getLangArg(ownText, [paidText(ownRank.value)]));
    showFirst(podium, board.ranks.map(payerOf));
    if (this.side.shown === PRIZES) showPrizes(race, rewards.map(paidPrize), own);
    else showRacers(race, this.ranks.map(payerOf), own);
    showTimeLeft(this.shown, txtEnd, this.end);
  }
}
