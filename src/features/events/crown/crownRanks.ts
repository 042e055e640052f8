/*
 * Fills the two dialogs that list the racers of all servers. A dialog asks for the board of its
 * type, keeps the answer if it is meant for it, and hands the racers to the shared race view. The
 * subclasses differ in scene and type alone.
 */
import { showRacers } from '../../../gamekit/races/showRace';
import { BasePanel, Msg, only, type ReceivedFields } from '../../../uikit/panel';
import { Board, Contest, payerOf, racerOf } from './boards';
import { OpenActRankRewardKFCrownPanelScene, OpenActRankRewardKFCrownTopupPanelScene } from './crown.scene';

/** Everybody who has a place across all servers. */
abstract class CrownRanks<S extends typeof OpenActRankRewardKFCrownPanelScene> extends BasePanel<S> {
  protected abstract readonly type: number;
  private board!: ReceivedFields['GC_KFEXTACT_BOARD_RANK_QUERY'];

  protected override query() {
    return Msg.CG_KFEXTACT_BOARD_RANK_QUERY(this.type);
  }

  GC_KFEXTACT_BOARD_RANK_QUERY(board: ReceivedFields['GC_KFEXTACT_BOARD_RANK_QUERY']) {
    // An answer for the other board or of the fantasy land is dropped, and the board kept before
    // stays.
    if (board.boardType !== this.type || board.actType === Contest.FANTASY_LAND) return;
    this.board = board;
    this.answered();
  }

  override onShow() {
    const { ranks, actType } = this.board;
    // On the contest board with actType 3 the values are blanked: a racer keeps rank and name, but
    // a value of 1200 becomes empty text. The board of those who pay keeps its values whatever the
    // actType.
    const isSecret = this.type === Board.CONTEST && actType === Contest.HIDES_VALUES;
    const racers = ranks
      .map(this.type === Board.RECHARGE ? payerOf : racerOf)
      .map((one) => (isSecret ? { ...one, value: '' } : one));
    showRacers(this.ui.race, racers);
  }
}

export class OpenActRankRewardKFCrownPanel extends CrownRanks<typeof OpenActRankRewardKFCrownPanelScene> {
  static get instance() {
    return only(this);
  }
  readonly scene = OpenActRankRewardKFCrownPanelScene;
  protected readonly type = Board.CONTEST;
}

export class OpenActRankRewardKFCrownTopupPanel extends CrownRanks<typeof OpenActRankRewardKFCrownTopupPanelScene> {
  static get instance() {
    return only(this);
  }
  readonly scene = OpenActRankRewardKFCrownTopupPanelScene;
  protected readonly type = Board.RECHARGE;
}
