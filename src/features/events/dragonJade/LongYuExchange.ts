/*
 * Changes a piece of equipment into its counterpart for another job. The player puts in a piece
 * and picks a job; once both are there, the server is asked for an offer, and without that offer
 * nothing can be paid. The answer to the payment starts the flight between the plates, then `land`
 * empties the first plate and the reward panel follows. `piece`, `job` and `offer` belong
 * together, so a change to either of the first two drops the third.
 */
import { SoundManager } from '../../../base/SoundManager';
import { ActionName } from '../../../data/ActionName';
import { Help } from '../../../data/Help';
import { ItemConst } from '../../../data/ItemConst';
import { after } from '../../../engine/timers';
import { tween } from '../../../engine/tweens';
import type { DataEquip } from '../../../gamekit/cells/GridData';
import { followBag } from '../../../gamekit/cells/heldCounts';
import { LuckyDraw } from '../../../gamekit/draws/LuckyDraw';
import { EventPage } from '../../../gamekit/events/EventPage';
import { showCosts } from '../../../gamekit/growth/showCosts';
import { CommonHelpPanel } from '../../../gamekit/tips/CommonHelpPanel';
import { isTAMRIK } from '../../../uikit/edition';
import { playMagicOnce } from '../../../uikit/figures/playMagic';
import { turnForever } from '../../../uikit/motion';
import { getJobStr } from '../../../uikit/names';
import { type ItemInfo, Msg, only, Panel, type ReceivedFields, Toast } from '../../../uikit/panel';
import { itemPicture } from '../../../uikit/pictures';
import { Question } from '../../../uikit/Question';
import { RewardSuccessPanel } from '../../draws/RewardSuccessPanel';
import { LongYuExchangeScene } from './dragonJade.scene';
import { LongYuChooseJob } from './LongYuChooseJob';
import { LongYuSelectPanel } from './LongYuSelectPanel';

const JADE = ItemConst.ITEM_TREASYRE_POINTS;
const DRAGON = 90002;
const COMET = 10193;
const BURST = 10210;
/** From one plate to the other. */
const FLIES = 650;
const ROUND = { idle: 12_000, fast: 700 };

interface Wish {
  piece: DataEquip;
  job: number;
}

/** Dragon jade turns a piece for heroes of one job into the same piece for another. */
export class LongYuExchange extends EventPage<typeof LongYuExchangeScene> {
  static get instance() {
    return only(this);
  }
  readonly scene = LongYuExchangeScene;
  private piece?: DataEquip;
  /** 0 for none. */
  private job = 0;
  /** What would come of it, as soon as the server has said so. */
  private offer?: ReceivedFields['GC_ABS_ACT_DRAWTREASURE_EQUIP_QUERY'];
  /** The piece that was given for the last change. */
  private given?: DataEquip;
  /** It is light at the moment, and on its way. */
  private isFlying = false;
  /**
   * The question keeps the piece and job it was asked with, so that the answer can be matched to
   * them.
   */
  private readonly wish = new Question(({ piece, job }: Wish) =>
    Msg.CG_ABS_ACT_DRAWTREASURE_EQUIP_QUERY(piece.pos, job),
  );
  private readonly change = new LuckyDraw<{ items: readonly ItemInfo[] }>(this, {
    reach: () => this.land(),
    pause: 450,
    // `land` has already taken the given piece away. A piece still here was put in during the
    // flight and keeps its job and offer; otherwise everything starts empty.
    show: ({ items }) => {
      // What the player has chosen since then stays.
      if (this.piece) this.refresh();
      else this.clear();
      RewardSuccessPanel.instance.show(Panel.GEAR_EXCHANGE, items, 0, 0, '');
    },
  });

  /** Nothing of it has to be asked for. */
  protected override query() {
    return undefined;
  }

  /** The answer names neither piece nor job: it is about what was asked last. */
  GC_ABS_ACT_DRAWTREASURE_EQUIP_QUERY(offer: ReceivedFields['GC_ABS_ACT_DRAWTREASURE_EQUIP_QUERY']) {
    const about = this.wish.answered();
    // An answer for a choice that has changed meanwhile is dropped. If job 2 was asked about and
    // the player has since gone on to job 3, the offer for 2 must not be shown or paid.
    if (!about || about.piece !== this.piece || about.job !== this.job) return;
    this.offer = offer;
    this.refresh();
  }

  GC_ABS_ACT_DRAWTREASURE_EQUIP_CHANGE({ item }: ReceivedFields['GC_ABS_ACT_DRAWTREASURE_EQUIP_CHANGE']) {
    // The new piece is handed over at once but stays hidden until the flight is done.
    this.change.begin({ items: [item] }, () => this.run());
  }

  updateNeedNum() {
    this.refreshSoon();
  }

  protected override onFirst() {
    const { points, slots, txtAbout } = this.ui;
    const [own, wanted] = slots;
    followBag(this);
    points.init(undefined, undefined, itemPicture(JADE));
    if (isTAMRIK()) txtAbout.text = '职业装备，可在此消耗元宝兑换成其他职业的同部件装备';
    this.press('btnHelp', () => CommonHelpPanel.instance.show(Help.DRAGON_TREASURE));
    this.press(own, () => LongYuSelectPanel.instance.showFor(this, this.piece, (piece) => this.putIn(piece)));
    this.press(wanted, () => (this.piece ? this.askJob(this.piece) : Toast.show('请放置置换装备')));
    this.ask('btnChange', () => this.pay());
  }

  protected override onAppear() {
    // Each time the page appears it starts without piece, job or offer.
    this.clear();
    this.ui.dragon.greet(DRAGON);
    this.spin(ROUND.idle);
  }

  private clear() {
    this.piece = this.offer = undefined;
    // The job goes too, or the next piece would ask for an offer before the player has chosen.
    this.job = 0;
    this.refresh();
  }

  private putIn(piece?: DataEquip) {
    this.piece = piece;
    // It is made for them already.
    if (piece?.job === this.job) this.job = 0;
    // Asked before the job dialog opens, so the old offer vanishes at once, also when the piece
    // was taken out. A job kept from the last piece brings a new offer right away.
    this.enquire();
    if (piece) this.askJob(piece);
  }
  private askJob(piece: DataEquip) {
    LongYuChooseJob.instance.showFor(this, piece.job, this.job, (job) => {
      this.job = job;
      this.enquire();
    });
  }

  private enquire() {
    const { piece, job } = this;
    // The old offer was for another pair. Until the new answer comes, `pay` finds none and sends
    // nothing.
    this.offer = undefined;
    if (piece && job) this.wish.ask({ piece, job });
    this.refresh();
  }

  /**
   * Tells the player what is missing, piece first, then job. While the offer is still on its way a
   * press does nothing. The piece is remembered as given only if the draw accepts the request,
   * since `land` clears the plate by it.
   */
  private pay() {
    const { piece, job, offer } = this;
    if (!piece) Toast.show('请放置置换装备');
    else if (!job) Toast.show('请选择想要置换的装备');
    else if (offer && this.change.ask(() => Msg.CG_ABS_ACT_DRAWTREASURE_EQUIP_CHANGE(piece.id, job)))
      this.given = piece;
  }

  override onShow() {
    const { ui, piece, job, offer } = this;
    const [own, wanted] = ui.slots;
    this.showEnd(ui.txtEnd);
    ui.points.showHeld(JADE);
    // Only the piece that was given disappears during the flight; another one put in meanwhile
    // stays visible.
    own.cell.visible = !!piece && !(this.isFlying && piece === this.given);
    if (piece) own.cell.setData(piece);
    // The offer is shown as a preview, is hidden while the light flies, and is seen again on
    // landing as the piece that was won.
    wanted.cell.visible = !!offer && !this.isFlying;
    if (offer) wanted.cell.setItemData(offer.item);
    own.sign.visible = !piece;
    wanted.sign.visible = !offer;
    own.cell.ghost = wanted.cell.ghost = true;
    wanted.ring.visible = !!offer;
    ui.txtFrom.visible = !!piece;
    ui.txtFrom.label = piece ? getJobStr(piece.job) : '';
    ui.txtTo.visible = !!job;
    ui.txtTo.label = job ? getJobStr(job) : '';
    ui.behindCosts.visible = !!offer;
    // Costs with id 0 are empty places and are left out; without an offer the list is empty.
    showCosts(
      ui.costs,
      (offer?.costs ?? []).filter(({ id }) => id > 0),
    );
    // Locked as long as the draw keeps its result back.
    ui.btnChange.disabled = this.change.isSecret;
  }

  // The change

  private spin(round: number) {
    // Both rings turn at the same pace; a smaller number means a faster round.
    for (const { ring } of this.ui.slots) turnForever(this.shown, ring, round);
  }

  /** The piece becomes light, and flies to the other plate. */
  private run() {
    const { slots, spark, dragon } = this.ui;
    const [own, wanted] = slots;
    const { turning } = this.change;
    // Set before the refresh, which hides the cells by it.
    this.isFlying = true;
    this.refresh();
    SoundManager.playUISound('breakout');
    dragon.play(ActionName.ATTACT1, false);
    this.spin(ROUND.fast);
    // Starts at the middle of the first plate and ends at the middle of the second.
    spark.x = own.x + own.width / 2;
    playMagicOnce(spark, 0, 0, BURST, { scale: 0.7 });
    // The comet appears at 650 / 3, about 217, just as the spark starts to move. It arrives 650
    // later, at about 867, and only then is the draw told that it has landed.
    after(turning, 'flies', FLIES / 3, () => playMagicOnce(spark, 0, 0, COMET, { speed: 0.5 }));
    tween(turning, spark, { x: wanted.x + wanted.width / 2 }, FLIES, {
      delay: FLIES / 3,
      ease: 'quadInOut',
      done: () => this.change.reach(),
    });
  }

  private land() {
    this.isFlying = false;
    // Compared by identity, so a piece chosen during the flight is not lost. Job and offer stay
    // for now, which keeps the new piece on its plate until the rewards are shown.
    if (this.piece === this.given) this.piece = undefined;
    this.refresh();
    // The state above must be put right even if the page has been left; the effects need it on
    // stage. Slow rings come back with `onAppear`.
    if (!this.inStage()) return;
    const [, wanted] = this.ui.slots;
    wanted.cell.playAni();
    playMagicOnce(wanted, wanted.width / 2, wanted.height / 2, BURST);
    this.spin(ROUND.idle);
  }
}
