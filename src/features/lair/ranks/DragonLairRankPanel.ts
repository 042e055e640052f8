/*
 * Shows the ranking of the guilds on one tab and the player's own score rewards on the other. The
 * wanted tab decides which message query sends; the answer is kept in board or aims, and onShow
 * draws the tab from it. Closing forgets both, so the next opening asks afresh. The dot on the
 * second tab comes by a message of its own and outlives the closing.
 */
import { clock } from '../../../engine/clock';
import { showGrandPrize } from '../../../gamekit/contests/showChampion';
import { previewRewards } from '../../../gamekit/dialogs/previewRewards';
import { showFlag, showRanks } from '../../../gamekit/widgets/showRanking';
import { showRewardRow } from '../../../gamekit/widgets/showRewardRow';
import type { DragonLairRankInfo, DragonLairScoreRewardInfo } from '../../../net/records';
import { BasePanel, Lang, Msg, only, type ReceivedFields, RoleData } from '../../../uikit/panel';
import { byClaim, Claim, setDot } from '../../../uikit/rewards';
import { ServerDay } from '../../../uikit/ServerDay';
import { awaitDeed } from '../../../uikit/waiting';
import { DragonLairPreRewardPanel } from './DragonLairPreRewardPanel';
import { DragonLairRankPanelScene } from './DragonLairRankPanel.scene';

const GUILDS = 0;
/**
 * Bits 1 and 3, together 10. Dots of 8 light the mark, dots of 4 do not.
 */
const NEW_REWARDS = (1 << 1) | (1 << 3);

const task = ({ jifen }: DragonLairScoreRewardInfo) => Lang.getLangArg('获得{1}龙脉积分', [jifen]);

/** Which guild has mined most, and what the player has earned himself. */
export class DragonLairRankPanel extends BasePanel<typeof DragonLairRankPanelScene> {
  static get instance() {
    return only(this);
  }
  readonly scene = DragonLairRankPanelScene;
  private readonly tab = this.subject(GUILDS);
  /** Both are asked for once each time that the dialog opens. */
  private board?: ReceivedFields['GC_LONGXUE_BOARD'];
  /**
   * Holds the score reached, the rewards with their states, and which of them is the grand prize.
   */
  private aims?: ReceivedFields['GC_LONGXUE_DABIAO'];
  private dots = 0;
  /**
   * Handed to awaitDeed with each bow, so that one and the same object stands for this deed.
   */
  private readonly bowing = {};
  private bowedUntil = 0;

  /**
   * While the tab's answer is held there is no message to send, so going back and forth between
   * tabs costs nothing.
   */
  protected override query() {
    if (this.tab.wanted === GUILDS) return this.board ? undefined : Msg.CG_LONGXUE_BOARD();
    return this.aims ? undefined : Msg.CG_LONGXUE_DABIAO();
  }
  /**
   * Kept even if the player has changed tabs meanwhile, but then it does not count as the answer
   * that the tab now wanted is waiting for. After closing it is dropped, or the next opening would
   * show old ranks.
   */
  GC_LONGXUE_BOARD(board: ReceivedFields['GC_LONGXUE_BOARD']) {
    if (!this.isOpened) return;
    this.board = board;
    if (this.tab.wanted === GUILDS) this.answered();
  }
  GC_LONGXUE_DABIAO(aims: ReceivedFields['GC_LONGXUE_DABIAO']) {
    if (!this.isOpened) return;
    this.aims = aims;
    if (this.tab.wanted !== GUILDS) this.answered();
  }
  /**
   * May come while the dialog is closed. The bits are kept then, and onShow draws them.
   */
  GC_LONGXUE_DOT({ dots }: ReceivedFields['GC_LONGXUE_DOT']) {
    this.dots = dots;
    if (this.inStage()) this.showDot();
  }

  protected override onFirst() {
    const { btnMainType, best } = this.ui;
    this.askByTab(btnMainType, this.tab);
    this.ask(best.btnGood, () => this.bow());
    this.ask('btnGet', () => Msg.CG_LONGXUE_DABIAO_GET(this.aims?.grandPrizeId ?? 0));
    this.press('btnReward', () => DragonLairPreRewardPanel.instance.open());
  }

  protected override forgetAnswers() {
    this.board = this.aims = undefined;
  }
  /** Whether he has bowed today, the server only tells whoever tries again. */
  private bow() {
    // False if nothing was sent, and then there is nothing to wait for.
    const isSent = Msg.CG_LONGXUE_MOBAI();
    if (!isSent) return false;
    // Either flag is enough to count as bowed and disables the button until ServerDay.at(24). With
    // neither, it stays usable for another try.
    awaitDeed(this.bowing, (isAnswered, isDealtWith) => {
      if (!isAnswered && !isDealtWith) return;
      this.bowedUntil = ServerDay.at(24);
      this.refresh();
    });
    return true;
  }

  protected override onHide() {
    this.forgetAnswers();
  }

  override onShow() {
    const { btnMainType, txtTitle, box1, box2 } = this.ui;
    btnMainType.selected = this.tab.shown;
    box1.visible = this.tab.shown === GUILDS;
    box2.visible = !box1.visible;
    txtTitle.text = box1.visible ? '公会排行' : '达标奖励';
    if (box1.visible) this.showBoard();
    else this.showAims();
    this.showDot();
  }

  private showDot() {
    setDot(this.ui.btnMainType.item(1), (this.dots & NEW_REWARDS) !== 0);
  }

  private showBoard() {
    const { board, ui } = this;
    if (!board) return;
    const { seat, head, txtName, btnGood } = ui.best;
    // Looked up by rank, so the order of the list does not matter. Without a first the empty seat
    // is shown, the bow button hides and the flag falls back to 0.
    const first = board.ranks.find(({ rank }) => rank === 1);
    seat.visible = !first;
    btnGood.visible = !!first;
    btnGood.disabled = clock.now < this.bowedUntil;
    showFlag(head, { flag: first?.bannerID ?? 0 });
    txtName.rawText = first ? `[${first.svrName}]${first.name}` : Lang.getLang('虚位以待');
    showRanks(ui.ranks, board.ranks, ownLine(board.ownRank), {
      name: ({ name }) => name,
      note: ({ svrName }) => svrName,
      value: ({ jifen }) => jifen,
      extra: () => Lang.getLang('开采量'),
      face: ({ head, gift }, { bannerID, rank }) => {
        showFlag(head, { flag: bannerID });
        gift.on('tap', this, () => this.preview(rank));
      },
    });
  }

  private preview(rank: number) {
    // Both ends belong to the tier: one from 4 to 10 covers rank 4 and rank 10. With no board or
    // no fitting tier the list is empty, and the text is handed along for that.
    const { items = [] } = this.board?.rewards.find(({ rank1, rank2 }) => rank1 <= rank && rank <= rank2) ?? {};
    previewRewards(items, '暂未奖励');
  }

  private showAims() {
    const { aims, ui } = this;
    if (!aims) return;
    // Sorted as a copy, so the message keeps its own order. The state of the claim comes first,
    // and the id decides between equals.
    const sorted = aims.rewards.toSorted((a, b) => byClaim(stateOf)(a, b) || a.id - b.id);
    ui.listRewardPanel.show(sorted, (row, reward) => {
      const { id, items: rewards, status: state, jifen: of } = reward;
      showRewardRow(row, { task: task(reward), rewards, state, done: aims.jifen, of });
      this.ask(row.claim.take, () => Msg.CG_LONGXUE_DABIAO_GET(id));
    });
    // The grand prize is one of the same rewards, found by its id. The button is set before the
    // return, so it hides when there is no such prize.
    const great = aims.rewards.find(({ id }) => id === aims.grandPrizeId);
    ui.btnGet.visible = great?.status === Claim.READY;
    if (!great) return;
    ui.great.txtDeed.text = task(great);
    showGrandPrize(ui.great, great.items, great.status === Claim.TAKEN);
    ui.great.txtRewardDes.visible = great.status === Claim.AHEAD;
  }
}

const stateOf = ({ status }: DragonLairScoreRewardInfo) => status;

/** A guild that has mined nothing yet is known all the same; whoever is in none has no line. */
function ownLine(own: DragonLairRankInfo): DragonLairRankInfo | undefined {
  // A guild without a rank gets its name and flag from RoleData, while its other values stay as
  // they were told.
  const { unionName: name, bannerID } = RoleData;
  if (own.rank > 0) return own;
  return name ? { ...own, name, bannerID } : undefined;
}
