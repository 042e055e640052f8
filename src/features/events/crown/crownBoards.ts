/*
 * Shows the two boards of the crown event, the contest and those who pay, through one base class.
 * The query asks for the type of the board, the answer is kept together with its end, and onShow
 * fills the podium, the prizes and the player's own place from it. A subclass gives the type, the
 * dialog behind btnRank and, where needed, other words for the prizes.
 */
import { showEventEnd } from '../../../gamekit/events/showEventEnd';
import { paidText } from '../../../gamekit/purchase/paidText';
import { ownRacer, type Prize, showFirst, showPrizes } from '../../../gamekit/races/showRace';
import { endIn } from '../../../uikit/countdown';
import { BasePanel, type KfextactRankRewardInfo, Lang, Msg, only, type ReceivedFields } from '../../../uikit/panel';
import { Board, Contest, paidPrize, racerOf } from './boards';
import { KFCrownBoardPanelScene, KFCrownTopupBoardPanelScene } from './crown.scene';
import { OpenActRankRewardKFCrownPanel, OpenActRankRewardKFCrownTopupPanel } from './crownRanks';
import { KFCrownEnterPanel } from './KFCrownEnterPanel';

/** Who leads across all servers, and what the places bring. */
abstract class CrownBoard<S extends typeof KFCrownBoardPanelScene> extends BasePanel<S> {
  /**
   * Comes from a field of the subclass, so it is not set yet while the constructor of this class
   * runs.
   */
  protected abstract readonly type: number;
  /**
   * Not set until the first answer, so onShow must not run before it.
   */
  private board!: ReceivedFields['GC_KFEXTACT_BOARD_QUERY'];
  private end = 0;

  protected abstract openRanks(): void;
  /**
   * A tier passes as a prize just as it is; the board of those who pay adds what is needed for it.
   */
  protected prizeOf(tier: KfextactRankRewardInfo): Prize {
    return tier;
  }

  protected override query() {
    return Msg.CG_KFEXTACT_BOARD_QUERY(this.type);
  }

  GC_KFEXTACT_BOARD_QUERY(board: ReceivedFields['GC_KFEXTACT_BOARD_QUERY']) {
    // The boards share one kind of message, and the fantasy land uses it too. Without this check
    // an answer for another board would overwrite this one.
    if (board.boardType !== this.type || board.actType === Contest.FANTASY_LAND) return;
    this.board = board;
    this.end = endIn(board.leftTime);
    this.answered();
  }

  protected override onFirst() {
    this.press(this.ui.btnRank, () => this.openRanks());
  }

  override onShow() {
    const { podium, race, txtEnd } = this.ui;
    const { ranks, ownRank, ownText, rewards } = this.board;
    // The value is put into ownText as it stands, so a paid sum has to be written out first.
    const value = this.type === Board.RECHARGE ? paidText(ownRank.value) : ownRank.value;
    const own = ownRacer(ownRank.rank, Lang.getLangArg(ownText, [value]));
    showFirst(podium, ranks.map(racerOf));
    showPrizes(
      race,
      rewards.map((tier) => this.prizeOf(tier)),
      own,
    );
    showEventEnd(this, txtEnd, this.end, KFCrownEnterPanel.instance);
  }
}

export class KFCrownBoardPanel extends CrownBoard<typeof KFCrownBoardPanelScene> {
  static get instance() {
    return only(this);
  }
  readonly scene = KFCrownBoardPanelScene;
  protected readonly type = Board.CONTEST;

  protected openRanks() {
    OpenActRankRewardKFCrownPanel.instance.open();
  }
}

/** The same for those who pay. */
export class KFCrownTopupBoardPanel extends CrownBoard<typeof KFCrownTopupBoardPanelScene> {
  static get instance() {
    return only(this);
  }
  readonly scene = KFCrownTopupBoardPanelScene;
  protected readonly type = Board.RECHARGE;

  protected openRanks() {
    OpenActRankRewardKFCrownTopupPanel.instance.open();
  }
  /**
   * A tier with value 500 reads 充值500元以上可上榜, or 需获得VIP经验≥500 where showPriceType is 1.
   */
  protected override prizeOf(tier: KfextactRankRewardInfo) {
    return paidPrize(tier);
  }
}
