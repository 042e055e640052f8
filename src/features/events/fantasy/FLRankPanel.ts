/*
 * Shows who has climbed highest, with the prizes on one tab and the racers on the other. One
 * answer holds all of it, so side only picks the part of board that onShow paints; podium and end
 * time are the same for both.
 */
import {
  acrossServers,
  ownRacer,
  type Racer,
  showFirst,
  showPrizes,
  showRacers,
} from '../../../gamekit/races/showRace';
import { tierOf } from '../../../gamekit/widgets/showTiers';
import { momentIn, showTimeLeft } from '../../../uikit/countdown';
import { BasePanel, Lang, Msg, only, type ReceivedFields, type TphuanjingRankInfo } from '../../../uikit/panel';
import { FLRankPanelScene } from './fantasy.scene';

const PRIZES = 0;

/**
 * roleBase is a list, and the first entry is taken as the racer.
 */
const racerOf = ({ rank, roleBase: [role], value }: TphuanjingRankInfo): Racer => ({
  rank,
  ...acrossServers(role),
  value: Lang.getLangArg('{1}层', [value]),
});

/** Who has come highest in the fantasy land. */
export class FLRankPanel extends BasePanel<typeof FLRankPanelScene> {
  static get instance() {
    return only(this);
  }
  readonly scene = FLRankPanelScene;
  private board!: ReceivedFields['GC_TPHUANJING_BOARD_QUERY'];
  private end = 0;
  private side = PRIZES;

  /**
   * Opening through here goes back to the prizes, whichever tab was chosen last.
   */
  show() {
    this.side = PRIZES;
    this.present();
  }

  protected override query() {
    return Msg.CG_TPHUANJING_BOARD_QUERY();
  }

  GC_TPHUANJING_BOARD_QUERY(board: ReceivedFields['GC_TPHUANJING_BOARD_QUERY']) {
    // The rewards are put in order of id in a copy, and the received board is left unchanged.
    this.board = { ...board, rewards: board.rewards.toSorted((a, b) => a.id - b.id) };
    this.end = momentIn(board.leftTime);
    this.answered();
  }

  protected override onFirst() {
    const { tabs } = this.ui;
    tabs.on('choose', this, () => {
      this.side = tabs.selected;
      this.refresh();
    });
  }

  override onShow() {
    const { tabs, podium, race, txtEnd } = this.ui;
    const { ranks, ownRank, ownText, rewards } = this.board;
    const racers = ranks.map(racerOf);
    const own = ownRacer(ownRank.rank, Lang.getLangArg(ownText, [ownRank.value]));
    tabs.selected = this.side;
    showFirst(podium, racers);
    if (this.side !== PRIZES) showRacers(race, racers, own);
    else showPrizes(race, rewards, tierOf(rewards, ownRank.rank) ? ownRacer(ownRank.rank) : own);
    showTimeLeft(this.shown, txtEnd, this.end);
  }
}
