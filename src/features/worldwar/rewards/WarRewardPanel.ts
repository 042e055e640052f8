/*
 * Shows two tabs of rewards, each fed by its own answer from the server. `query` asks for the
 * answer of the wanted tab if it is not held yet, the handlers store what comes, and `onShow`
 * draws the tab that is shown. Both answers are forgotten on hiding, so the next opening asks
 * afresh.
 */
import { showChampion, showGrandPrize } from '../../../gamekit/contests/showChampion';
import { showRanking } from '../../../gamekit/widgets/showRanking';
import { showRewardRow } from '../../../gamekit/widgets/showRewardRow';
import { BasePanel, Lang, Msg, only, type ReceivedFields } from '../../../uikit/panel';
import { byClaim, Claim, setDot } from '../../../uikit/rewards';
import { WorldWarData } from '../WorldWarData';
import { WarRewardPanelScene } from './WarRewardPanel.scene';

export const RewardTab = {
  /** The best of the week. */
  TYPE0: 0,
  /** For the cities that were taken. */
  TYPE1: 1,
} as const;
export type RewardTab = (typeof RewardTab)[keyof typeof RewardTab];

/** What the war brings: to the best of each week, and to whoever takes cities. */
export class WarRewardPanel extends BasePanel<typeof WarRewardPanelScene> {
  static get instance() {
    return only(this);
  }
  readonly scene = WarRewardPanelScene;
  private readonly tab = this.subject<RewardTab>(RewardTab.TYPE0);
  /** Both are asked for once each time that the dialog opens. */
  private board?: ReceivedFields['GC_WORLDWAR_BOARD_LIST'];
  private siege?: ReceivedFields['GC_WORLDWAR_REWARD_LIST'];

  show(tab: RewardTab) {
    // Must be set before `present`, as `query` decides by the wanted tab what to ask for.
    this.tab.wanted = tab;
    this.present();
  }

  protected override query() {
    if (this.tab.wanted === RewardTab.TYPE0) return this.board ? undefined : Msg.CG_WORLDWAR_BOARD_LIST();
    return this.siege ? undefined : Msg.CG_WORLDWAR_REWARD_LIST();
  }

  GC_WORLDWAR_BOARD_LIST(board: ReceivedFields['GC_WORLDWAR_BOARD_LIST']) {
    // An answer that comes after closing is dropped. If it were kept, `query` would find it at the
    // next opening and show old ranks.
    if (!this.isOpened) return;
    this.board = board;
    // If the player has changed tabs meanwhile, the answer is kept for later but does not count as
    // the one being waited for.
    if (this.tab.wanted === RewardTab.TYPE0) this.answered();
  }
  GC_WORLDWAR_REWARD_LIST(siege: ReceivedFields['GC_WORLDWAR_REWARD_LIST']) {
    if (!this.isOpened) return;
    this.siege = siege;
    if (this.tab.wanted === RewardTab.TYPE1) this.answered();
  }

  GC_WORLDWAR_REWARD_GET({ rewardId }: ReceivedFields['GC_WORLDWAR_REWARD_GET']) {
    // Marks the reward in the held list itself, so no new list is asked for. Without a list
    // nothing is marked.
    const taken = this.siege?.rewards.find(({ id }) => id === rewardId);
    if (taken) taken.state = Claim.TAKEN;
    this.refresh();
  }
  /** Whoever has bowed has done so for today. */
  GC_WORLDWAR_BOARD_MOBAI() {
    // The empty list stands in when no board is held; `best` is then undefined.
    const [best] = this.board?.lastTops ?? [];
    if (best) best.hasMobai = 1;
    this.refresh();
  }

  protected override onFirst() {
    const { btnMainType, best } = this.ui;
    this.askByTab(btnMainType, this.tab);
    this.ask(best.btnGood, () => Msg.CG_WORLDWAR_BOARD_MOBAI());
  }

  protected override forgetAnswers() {
    this.board = this.siege = undefined;
  }
  protected override onHide() {
    this.forgetAnswers();
  }

  override onShow() {
    const { btnMainType, box1, box2 } = this.ui;
    const { info } = WorldWarData;
    btnMainType.selected = this.tab.shown;
    box1.visible = this.tab.shown === RewardTab.TYPE0;
    box2.visible = !box1.visible;
    if (box1.visible) this.showBoard();
    else this.showSiege();
    setDot(btnMainType.item(0), info?.mobaiRed === 1);
    setDot(btnMainType.item(1), info?.rewardRed === 1);
  }

  private showBoard() {
    const { board, ui } = this;
    if (!board) return;
    // Undefined when last week had nobody; `best?.` then counts as not yet bowed to.
    const [best] = board.lastTops;
    showChampion(ui.best, best, best?.hasMobai === 1);
    showRanking(ui.ranks, board.ranks, board.ownRank, {
      value: ({ gongxun }) => gongxun,
      extra: () => Lang.getLang('本周战绩'),
      gift: ({ rewards }) => rewards,
    });
  }

  private showSiege() {
    const { siege, ui } = this;
    if (!siege) return;
    const { cityCnt, grandPrize, isGet } = siege;
    showGrandPrize(ui.great, grandPrize, isGet === 1);
    // Sorts a copy, so the held list keeps its order. Claim state comes first, and equal states go
    // by rising id.
    const rewards = siege.rewards.toSorted((a, b) => byClaim(stateOf)(a, b) || a.id - b.id);
    ui.listRewardPanel.show(rewards, (row, { id, cnt, state, rewards }) => {
      const task = Lang.getLangArg('攻占{1}座城池', [cnt]);
      showRewardRow(row, { task, rewards, state, done: cityCnt, of: cnt });
      this.ask(row.claim.take, () => Msg.CG_WORLDWAR_REWARD_GET(id));
    });
  }
}

/**
 * Defined below the class, which is fine as it is first read when `showSiege` runs.
 */
const stateOf = ({ state }: { state: number }) => state;
