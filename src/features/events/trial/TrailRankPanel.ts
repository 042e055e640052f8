import { ownRacer, type Racer, showFirst, showPrizes, showRacers } from '../../../gamekit/races/showRace';
import { showTimeLeft } from '../../../uikit/countdown';
import { numberFix } from '../../../uikit/numbers';
import { BasePanel, type HeroShilianRankInfo, Msg, only, type ReceivedFields } from '../../../uikit/panel';
import { TrailRankPanelScene } from './trial.scene';

const RANKS = 0;
const titles = ['伤害排行', '排行奖励'];

const racerOf = ({ rank, roleBase: role, svrName: server, hurt }: HeroShilianRankInfo): Racer => ({
  rank,
  role,
  server,
  value: numberFix(hurt),
  about: '伤害',
});

/** Who has hit the boss hardest, and what that brings. */
export class TrailRankPanel extends BasePanel<typeof TrailRankPanelScene> {
  static get instance() {
    return only(this);
  }
  readonly scene = TrailRankPanelScene;
  private readonly side = this.subject(RANKS);
  private board?: ReceivedFields['GC_HEROSHILIAN_BOARD'];
  private rewards: ReceivedFields['GC_HEROSHILIAN_REWARD']['rewards'] = [];
  private end = 0;

  /** `end` is when the trial is over, on the clock. */
  show(end: number) {
    this.end = end;
    this.side.wanted = RANKS;
    this.present();
  }

  protected override query() {
    return this.side.wanted === RANKS ? Msg.CG_HEROSHILIAN_BOARD() : Msg.CG_HEROSHILIAN_REWARD();
  }

  GC_HEROSHILIAN_BOARD(board: ReceivedFields['GC_HEROSHILIAN_BOARD']) {
    this.board = board;
    if (this.side.wanted === RANKS) this.answered();
  }

  GC_HEROSHILIAN_REWARD({ rewards }: ReceivedFields['GC_HEROSHILIAN_REWARD']) {
    this.rewards = rewards;
    if (this.side.wanted !== RANKS) this.answered();
  }

  protected override onFirst() {
    this.askByTab(this.ui.tabs, this.side);
  }

  override onShow() {
    const { ui, board, rewards } = this;
    const { shown } = this.side;
    ui.tabs.selected = shown;
    ui.txtTitle.text = titles[shown];
    showTimeLeft(this.shown, ui.txtEnd, this.end);
    const racers = board?.ranks.map(racerOf) ?? [];
    const { rank = 0, hurt = 0 } = board?.ownRank ?? {};
    showFirst(ui.podium, racers);
    if (shown === RANKS) showRacers(ui.race, racers, { ...ownRacer(rank, numberFix(hurt)), about: '伤害' });
    else
      showPrizes(
        ui.race,
        rewards.map((tier) => ({ ...tier, items: tier.rewards })),
        ownRacer(rank),
      );
  }
}
