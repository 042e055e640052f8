import type { Node } from '../../engine/Node';
import type { Point } from '../../engine/Place';
import { after, isRunning } from '../../engine/timers';
import { stopTweens, tween } from '../../engine/tweens';
import { armPose, type Pose } from '../../uikit/figures/armPose';
import type { MagicEffect } from '../../uikit/figures/MagicEffect';
import { playMagic } from '../../uikit/figures/playMagic';
import { BasePanel, EventBus, Global, only, set, Toast } from '../../uikit/panel';
import { GuideOverlayScene } from './GuideOverlay.scene';
import { Lifted } from './Lifted';
import { besideAt, bottomAt } from './talkPlaces';

/** How the guide's words stand. */
const Talk = { BOTTOM: 1, BESIDE: 2 } as const;

const HAND = 10200;
/** Draws from one place to another. */
const DRAWING_HAND = 10203;
const ABOVE_ALL = 999;
const SLIDE = 300;
const DRAWING = 1200;
const SHADE = { plain: 0.1, talking: 0.5 };
/** Who reads fast taps twice. */
const READING = 700;
/** Steps from here on leave the player alone who presses beside the hand. */
const SILENT_FROM = 10_000;

/** What a step shows, as the server has written it. */
export interface Told {
  id: number;
  dialog: number;
  content: string;
  handid: number;
}
interface Aim {
  /** From the middle of the control to where the hand points. */
  offset?: Point;
  /** Using it only leads on to what is meant. */
  isOnTheWay?: boolean;
}
const NOTHING_TOLD: Told = { id: 0, dialog: 0, content: '', handid: 0 };

/**
 * Lies over everything while the guide shows something: the screen is dim, the one control that is meant stands out and
 * can be used as always, a hand points at it, and the guide says why. It notices by itself that the control was used.
 */
export class GuideOverlay extends BasePanel<typeof GuideOverlayScene> {
  static get instance() {
    return only(this);
  }
  readonly scene = GuideOverlayScene;
  override showLoading = false;
  private told = NOTHING_TOLD;
  private lifted?: Lifted;
  private aim: Aim = {};
  private hand?: MagicEffect;
  private handId = 0;
  private goal: Point = { x: 0, y: 0 };
  /** The finger went down on the control that is meant. What the control does may take the player anywhere. */
  private isUsed = false;
  private isTeaching = false;

  /** Something is shown that the player has not dealt with yet. */
  get teaches() {
    return this.inStage() && this.isTeaching && (!this.lifted || this.lifted.isReady);
  }
  /** A hand shows how something is drawn. */
  get isDrawing() {
    return this.inStage() && !!this.hand && this.handId === DRAWING_HAND;
  }
  get target() {
    return this.lifted?.node;
  }
  /** Where that belongs. */
  get home() {
    return this.lifted?.home;
  }

  /** Words alone go on with a touch anywhere. */
  show(target: Node | undefined, told: Told, aim: Aim = {}) {
    this.rest();
    this.told = told;
    this.aim = aim;
    this.isTeaching = true;
    if (target) this.lifted = new Lifted(target, this.ui.boxContent);
    after(this, 'new', READING, () => {});
    this.refresh();
  }

  /** The player has done what is shown. That finishes the step, unless `isDone` is false. */
  next(isDone = true) {
    if (!this.inStage()) return;
    this.rest();
    if (isDone) EventBus.event('nextStep');
  }

  /** Everything is in its place again, and the overlay waits for what comes next without being in the way. */
  rest() {
    this.lifted?.putBack();
    this.lifted = undefined;
    this.isTeaching = false;
    if (this.isDrawing) this.dropHand();
    this.told = NOTHING_TOLD;
    this.refresh();
  }

  protected override onFirst() {
    const { boxContent, boxTalk2 } = this.ui;
    this.setParent(Global.broadcastLayer);
    // The arm must not lie across what there is to read.
    boxTalk2.zOrder = ABOVE_ALL + 1;
    boxContent.on('press', this, ({ target }) => {
      this.isUsed = this.hears(target);
    });
    boxContent.on('tap', this, () => this.onTouch());
  }

  override onShow() {
    const { ui, told, lifted } = this;
    ui.ghost = !this.isTeaching;
    const isTold = this.isTeaching && !!told.content;
    const isBeside = told.dialog === Talk.BESIDE && !!lifted;
    ui.boxTalk.visible = isTold && told.dialog > 0 && !isBeside;
    ui.boxTalk2.visible = isTold && isBeside;
    ui.bg.alpha = ui.boxTalk.visible || ui.boxTalk2.visible ? SHADE.talking : this.isTeaching ? SHADE.plain : 0;
    ui.txtContent.text = ui.txtContent2.text = told.content;
    ui.boxContinue.visible = !lifted;
    stopTweens(ui.boxContinue);
    ui.boxContinue.x = 654;
    if (!lifted) tween(this.shown, ui.boxContinue, { x: 664 }, 500, { times: Number.POSITIVE_INFINITY, back: true });
    this.placeAll();
  }

  protected override onHide() {
    this.rest();
    this.dropHand();
  }

  override onResize() {
    super.onResize();
    if (this.inStage()) this.placeAll();
  }

  /** The control may move with what is around it. */
  follow() {
    if (!this.lifted) return;
    this.lifted.follow();
    this.placeHand();
  }

  // The hand

  private placeAll() {
    const { ui, lifted } = this;
    lifted?.follow();
    const spot = lifted && this.spotOf(lifted.node);
    ui.boxTalk.y = bottomAt(Global.SIGHT_HEIGHT, spot);
    if (spot) ui.boxTalk2.y = besideAt(Global.SIGHT_HEIGHT, spot);
    this.placeHand();
  }

  private placeHand() {
    const { lifted, aim, told } = this;
    if (lifted) this.showHand(armPose(lifted.node, this.ui.boxContent, aim.offset), told.handid || HAND);
    else if (this.hand) this.hand.visible = false;
  }

  private spotOf(node: Node) {
    const area = node.hitArea ?? { x: 0, y: 0, width: node.width, height: node.height };
    const { ui } = this;
    const from = node.toStage(area.x, area.y);
    const to = node.toStage(area.x + area.width, area.y + area.height);
    const { x, y } = ui.boxContent.fromStage(from.x, from.y);
    return { x, y, width: to.x - from.x, height: to.y - from.y };
  }

  /** The same hand goes from one control to the next. */
  private showHand({ x, y, scaleX, rotation }: Pose, id: number) {
    const { hand, goal } = this;
    this.goal = { x, y };
    if (!hand || this.handId !== id) {
      this.dropHand();
      this.handId = id;
      this.hand = playMagic(this.ui.boxContent, x, y, id, { loop: true });
      set(this.hand, { zOrder: ABOVE_ALL, ghost: true });
    } else if (goal.x !== x || goal.y !== y) tween(this.shown, hand as Node, { x, y }, SLIDE, { ease: 'quadOut' });
    set(this.hand as Node, { visible: true, scaleX, rotation });
  }

  private dropHand() {
    this.hand?.dispose();
    this.hand = undefined;
  }

  /** Shows how something is drawn from one place to another, again and again. The player does the same below it. */
  drawHand(from: Point, to: Point, told: Told) {
    this.rest();
    this.told = told;
    this.refresh();
    const { ui } = this;
    const [start, end] = [from, to].map(({ x, y }) => ui.boxContent.fromStage(x, y));
    ui.boxTalk2.visible = !!told.content;
    ui.boxTalk2.y = SLIDE;
    this.showHand({ ...start, scaleX: 1, rotation: 0 }, DRAWING_HAND);
    tween(this.shown, this.hand as Node, { ...end }, DRAWING, { times: Number.POSITIVE_INFINITY });
  }

  // Touches

  /** A control that waits for an answer of the server's, or can't be used, is not used by a touch. */
  private hears(target: Node) {
    const meant = this.lifted?.node;
    if (!meant?.contains(target)) return false;
    for (let node: Node | null = target; node && node !== meant.parent; node = node.parent) {
      if (node.disabled || node.locked) return false;
    }
    return true;
  }

  private onTouch() {
    if (this.isUsed) {
      this.next(!this.aim.isOnTheWay);
    } else if (this.lifted) {
      // The second tap of somebody impatient was meant for what the hand has shown before.
      if (this.told.id < SILENT_FROM && !isRunning(this, 'new')) Toast.show('请点击手指引导位置');
    } else if (this.isTeaching && !isRunning(this, 'reading')) {
      after(this, 'reading', READING, () => {});
      this.next();
    }
  }
}
