/*
 * Runs the page on which golden eggs, or pots, are smashed for prizes. A press goes through
 * strikeAt, which marks the eggs as struck, lets the hammer fall and only then asks the server.
 * The answer replaces the board and moves struck eggs that are now open into `bursting`, and
 * showEggs lets them burst one after another. Until an egg has burst, its prize stays hidden in
 * the money shown and in the list of wins. Everything on screen is painted from the board by
 * onShow, so state has to change before a repaint.
 */
import { HOUR } from '../../../base/durations';
import { ResLoader } from '../../../base/ResLoader';
import { after, every, isRunning, stop } from '../../../engine/timers';
import { ItemBag } from '../../../gamekit/bags/ItemBag';
import { followBag } from '../../../gamekit/cells/heldCounts';
import { RewardPanel } from '../../../gamekit/dialogs/RewardPanel';
import { showDrawPrice } from '../../../gamekit/draws/showDrawPrice';
import { Alert, EventPage, Lang, Msg, only, type ReceivedFields, Toast } from '../../../gamekit/events/page';
import { WinsLog } from '../../../gamekit/events/WinsLog';
import { CommonHelpPanel } from '../../../gamekit/tips/CommonHelpPanel';
import { hideMoney, revealMoney } from '../../../gamekit/widgets/secretMoney';
import type { EggInfo } from '../../../net/records';
import { countdown, endIn } from '../../../uikit/countdown';
import { itemPicture } from '../../../uikit/pictures';
import { Utils } from '../../../uikit/Utils';
import { awaitServer, unlockOf } from '../../../uikit/waiting';
import { EGGS, nextBox } from './boxes';
import { QMHappyEggPanelScene } from './eggs.scene';
import { burstOpen, eggFiles, POTS, showHammer, showOpen, showWhole, strike } from './eggViews';
import { QMHappyEggBoxDialog } from './QMHappyEggBoxDialog';

const SMASHED = 1;
/**
 * Any flag but 1 counts as whole.
 */
const isWhole = ({ flag }: EggInfo) => flag !== SMASHED;
/** Until the hammer has come down. */
const BLOW = 500;
/** From one egg that bursts to the next. */
const NEXT = 110;
const HINTS = { each: 2000, count: 3 };

/** Eight golden eggs, and a hammer. */
export class QMHappyEggPanel extends EventPage<typeof QMHappyEggPanelScene> {
  static get instance() {
    return only(this);
  }
  readonly scene = QMHappyEggPanelScene;
  /**
   * The last usable answer, with at most EGGS eggs and with its boxes sorted by id, as nextBox
   * needs them. It is undefined until such an answer comes, so the handlers check it first.
   */
  private board?: ReceivedFields['GC_ABS_ACT_EGG_QUERY']['info'];
  /** Whole eggs, also those that have no place on the board: one blow may fall on all of them. */
  private toSmash = 0;
  private hasPots = false;
  /**
   * When the next free blow is due; 0 where there are no free ones, which keeps showFree from
   * counting.
   */
  private freeAt = 0;
  private wins!: WinsLog;
  /** Eggs on which a hammer is falling, or has fallen, by their ids, each with its blow. */
  private readonly struck = new Map<number, object>();
  /** Those that a hammer has opened, and that nobody has seen burst. */
  private readonly bursting = new Set<number>();
  /**
   * Turns false once the player ticks the box in the question, and is not stored beyond this
   * object.
   */
  private asksFirst = true;
  /** Nobody has been shown the hammer yet. */
  private hasHints = false;

  GC_ABS_ACT_EGG_QUERY({ artId, info }: ReceivedFields['GC_ABS_ACT_EGG_QUERY']) {
    // An answer without eggs or without boxes leaves the old board standing, but is still passed
    // on as answered below.
    if (info.eggInfo.length && info.boxInfo.length) {
      const eggInfo = info.eggInfo.slice(0, EGGS);
      this.board = { ...info, eggInfo, boxInfo: info.boxInfo.toSorted((a, b) => a.id - b.id) };
      // Counted before the cut to EGGS: with 10 whole eggs of which 8 are shown, the price for all
      // is that of 10.
      this.toSmash = info.eggInfo.filter(isWhole).length;
      this.hasPots = artId === POTS;
      this.freeAt = info.freeCntMax && endIn(info.leftTime);
      // An egg that is open now bursts only if it was struck here; one that was open before is
      // simply shown open. This has to be settled before the blows are released, as that takes
      // their eggs out of `struck`.
      for (const { id, flag } of eggInfo) {
        if (flag !== SMASHED) this.bursting.delete(id);
        else if (this.struck.has(id)) this.bursting.add(id);
      }
      // One blow may fall on all of them.
      for (const [id, blow] of [...this.struck]) if (this.bursting.has(id)) unlockOf(blow);
      // Off the stage nobody would see the eggs burst, so they are simply open the next time.
      if (this.inStage()) this.hidePrizes();
      else this.bursting.clear();
    }
    this.answered();
  }

  GC_ABS_ACT_SUPER_FUND_REWARD_QUERY({ rewards }: ReceivedFields['GC_ABS_ACT_SUPER_FUND_REWARD_QUERY']) {
    // The lock goes in any case, even if the page has been left and the prizes are not shown.
    unlockOf(this);
    if (this.inStage()) {
      RewardPanel.instance.show(rewards.toSorted((a, b) => a.index - b.index).map(({ item }) => item));
    }
  }

  updateNeedNum() {
    this.refreshSoon();
  }

  protected override onFirst() {
    const { ui } = this;
    ResLoader.preLoad(eggFiles());
    this.wins = new WinsLog(ui.wins);
    followBag(this);
    ui.hammers.init();
    ui.eggs.forEach((view, i) => {
      this.press(view, () => this.smash(i));
    });
    this.press(ui.btnAll.press, () => this.smashAll());
    this.press('btnBox', () => QMHappyEggBoxDialog.instance.showOver(this));
    this.press('btnGailv', () => this.board && CommonHelpPanel.instance.show(this.board.tips));
    this.ask('btnPreview', () => !!this.board && Msg.CG_ABS_ACT_SUPER_FUND_REWARD_QUERY(this.board.id));
    this.ask('btnRefresh', () => {
      this.hasHints = true;
      // No new board is asked for while an egg is struck, as the blow still names eggs of this
      // one.
      return !!this.board && !this.struck.size && Msg.CG_ABS_ACT_REFRESH_EGG(this.board.id);
    });
  }

  protected override onAppear() {
    this.hasHints = true;
    this.showHints();
  }
  protected override onLeft() {
    this.wins.reset();
  }
  protected override onHide() {
    // Cleared first, so that hidePrizes finds nothing left to hide and reveals the money.
    this.bursting.clear();
    this.hidePrizes();
  }

  /** Of eggs that are still to burst. */
  private hidePrizes() {
    const closed = this.board?.eggInfo.filter(({ id }) => this.bursting.has(id)) ?? [];
    if (closed.length) {
      hideMoney(
        this,
        closed.flatMap(({ item }) => item),
      );
    } else revealMoney(this);
  }

  /**
   * Those with a place on the board only, so this may be fewer than `toSmash`.
   */
  private get whole(): readonly EggInfo[] {
    return this.board?.eggInfo.filter(isWhole) ?? [];
  }

  override onShow() {
    const { ui, board } = this;
    this.showEnd(ui.txtEnd);
    if (!board) return;
    const { smashCost, smashCnt, boxInfo, record } = board;
    const picture = itemPicture(smashCost.icon);
    this.showEggs(board.eggInfo, board.freeCnt > 0);
    ui.hammers.setIcon(picture);
    ui.hammers.showHeld(smashCost.id);
    showDrawPrice(ui.btnAll, picture, smashCost.cnt * this.toSmash);
    ui.btnAll.press.disabled = !this.whole.length;
    const next = nextBox(boxInfo, smashCnt);
    ui.txtCount.rawText = Lang.getLang(this.hasPots ? '砸罐次数：' : '砸蛋次数：') + smashCnt;
    ui.txtNext.rawText = `${smashCnt}/${next.need}`;
    ui.bar.value = next.share;
    ui.boxRed.visible = next.isReady;
    // The list would name prizes of eggs that are still closed to the eye, so it keeps its old
    // state until none is left to burst.
    if (!this.bursting.size) this.wins.show(record);
    this.showFree();
    this.showHints();
  }

  private showEggs(eggs: readonly EggInfo[], isFree: boolean) {
    const { ui, hasPots, struck, bursting } = this;
    let others = 0;
    ui.eggs.forEach((view, i) => {
      const egg = eggs[i];
      view.visible = !!egg;
      if (!egg) return;
      const { id, flag, item } = egg;
      if (flag !== SMASHED) {
        // A fresh board may put a whole egg where another was about to burst.
        stop(this.shown, `burst${i}`);
        view.txtTap.label = isFree ? '免费砸开' : '点击砸开';
        showWhole(view, hasPots, struck.has(id));
      } else if (bursting.has(id)) {
        // The first bursts after 1, the next after 111, then 221. An egg whose timer already runs
        // is counted too, so it keeps its turn, and a repaint does not start it again.
        const wait = 1 + NEXT * others++;
        if (isRunning(this.shown, `burst${i}`)) return;
        after(this.shown, `burst${i}`, wait, () => {
          // Taken out before hidePrizes, which then hides only what is in the remaining eggs, and
          // reveals the money after the last.
          bursting.delete(id);
          burstOpen(view, hasPots, item);
          this.hidePrizes();
        });
      } else showOpen(view, hasPots, item);
    });
  }

  // Time

  /** The next free one; its last minute nobody counts. */
  private showFree() {
    const { txtFree } = this.ui;
    txtFree.rawText = '';
    stop(this.shown, 'free');
    if (!this.freeAt) return;
    const show = (left: number) => {
      // `left` is in seconds: 3725 are 62 minutes, shown as 1 hour and 2 minutes. Below 60 both
      // are 0 and the text stays empty.
      const [hours, minutes] = [Math.floor(left / HOUR), Math.floor(left / 60) % 60];
      if (hours) txtFree.rawText = Lang.getLangArg('{1}时{2}分后+1次', [hours, minutes]);
      else txtFree.rawText = minutes ? Lang.getLangArg('{1}分后+1次', [minutes]) : '';
    };
    countdown(this.shown, 'free', this.freeAt, show);
  }

  private showHints() {
    if (!this.hasHints || !this.inStage() || !this.whole.length) return;
    // Dropped only once the hints really start. If the page appears before there is a board, the
    // wish is kept and onShow tries again.
    this.hasHints = false;
    let left = HINTS.count;
    every(this.shown, 'hint', HINTS.each, () => {
      // Read anew each time, since eggs may have opened meanwhile. With none left, `egg` is
      // undefined, its place is -1, and the hints stop.
      const { whole } = this;
      const egg = whole[Utils.random(0, whole.length - 1)];
      const place = this.board?.eggInfo.indexOf(egg) ?? -1;
      if (place >= 0) showHammer(this.ui.eggs[place]);
      if (!--left || place < 0) stop(this.shown, 'hint');
    });
  }

  // The hammer

  private smash(place: number) {
    const { board } = this;
    const egg = board?.eggInfo[place];
    if (!board || !egg || egg.flag === SMASHED || this.struck.has(egg.id)) return;
    if (board.freeCnt <= 0 && ItemBag.getCountByID(board.smashCost.id) <= 0) Toast.show('幸运锤不足！');
    else this.strikeAt([egg], () => Msg.CG_ABS_ACT_SMASH_EGG(board.id, egg.id, 0));
  }

  private smashAll() {
    const { board } = this;
    if (!board) return;
    // The answer to the question may come much later, so the eggs are gathered here and not at the
    // press; those struck or opened meanwhile stay out.
    const run = () => {
      const eggs = this.whole.filter(({ id }) => !this.struck.has(id));
      if (eggs.length) this.strikeAt(eggs, () => Msg.CG_ABS_ACT_SMASH_EGG(board.id, 0, 1));
    };
    if (!this.asksFirst) run();
    else {
      Alert.show(
        this.hasPots ? '你确定砸开所有罐子吗？' : '你确定砸开所有金蛋吗？',
        (answer, isTicked) => {
          // The tick is kept even if the answer is no.
          this.asksFirst = !isTicked;
          if (answer === Alert.CONFIRM) run();
        },
        Alert.TWO,
        true,
      );
    }
  }

  /** Each egg is struck once, until it is open or the server has refused. */
  private strikeAt(eggs: readonly EggInfo[], send: () => boolean) {
    // An object of its own for each blow, as the key for its timer and its wait. Two eggs struck
    // shortly after each other thus wait apart, and an answer to one does not free the other.
    const blow = {};
    const leave = () => {
      for (const { id } of eggs) this.struck.delete(id);
    };
    const failed = () => {
      // The marks must go before the repaint, or showWhole would leave the cracks on.
      leave();
      this.refresh();
    };
    stop(this.shown, 'hint');
    for (const egg of eggs) {
      this.struck.set(egg.id, blow);
      // Found by identity, so the eggs must come from the present board and not from copies.
      strike(this.ui.eggs[this.board!.eggInfo.indexOf(egg)]);
    }
    // The timer hangs on the blow and not on what is shown, unlike those of the hints and bursts.
    // A request that could not be sent is treated like one refused.
    after(blow, 'falls', BLOW, () => {
      if (send()) awaitServer(blow, (isAnswered) => (isAnswered ? leave() : failed()));
      else failed();
    });
  }
}
