import { Global } from '../base/Global';
import { disconnected } from '../base/moments';
import { arePopupsHeld, PopupQueue } from '../data/PopupQueue';
import { Rect } from '../engine/controls/shapes';
import { Node } from '../engine/Node';
import { only } from '../engine/only';
import { set } from '../engine/set';
import { stage } from '../engine/stage';
import { stop } from '../engine/timers';
import { stopTweens, tween } from '../engine/tweens';
import { type BasePanel, panelEvents } from './BasePanel';
import { drawLayers, stageImage, whenWhole } from './covers';
import { LoadingOverlay } from './LoadingOverlay';
import { spinIn } from './Spinner';

const DARK = 0.78;
/** Behind a sign, the words of what was seen last would be read with it. */
const DARK_BEHIND_SIGN = 0.94;
const FALLS = 220;
const RISES = 240;
/** Until the views that come first have been built. */
const BUILDING = 3;

/**
 * Between two views that fill the screen: what was seen last stays and darkens while everything below it changes, until the
 * next view is there as a whole.
 *
 *     Curtain.instance.fall();
 *     ...
 *     Curtain.instance.rise();
 *
 * A page that gets another view says so, `fallFor(this)` and `riseFor(this)`: the player may look at something else by then.
 */
export class Curtain extends Node {
  static get instance() {
    return only(this);
  }

  /** All that is seen changes. */
  private isForAll = false;
  /** Those that get another view. */
  private readonly pages = new Set<BasePanel>();
  private last?: Node;
  private readonly dark = this.add(set(new Rect(), { fill: '#1a0f0c' }));
  private readonly front = this.add(new Node());
  private stopSpinning = () => {};

  constructor() {
    super();
    this.name = 'curtain';
    this.solid = true;
  }

  /** Whether it keeps the stage from sight, or is about to. */
  get isDown() {
    return this.parent !== null && !this.ghost;
  }

  /** Comes down over what is seen now. While the player waits, he looks at `sign`. */
  fall(sign?: Node) {
    this.isForAll = true;
    this.comeDown(sign);
  }

  /** Nobody waits for a page that lies under another one or comes to lie there, or that leaves the stage meanwhile. */
  fallFor(page: BasePanel) {
    if (!page.isOpened || page.isBelow) return;
    this.pages.add(page);
    this.comeDown();
    for (const event of ['hidden', 'absent'] as const) panelEvents.on(event, this, (one) => this.riseFor(one));
  }

  private comeDown(sign?: Node) {
    if (this.isDown) this.stay();
    else this.cover();
    tween(this, this.dark, { alpha: sign ? DARK_BEHIND_SIGN : DARK }, FALLS);
    if (!sign) return;
    this.stopSpinning();
    this.front.add(sign);
  }

  private cover() {
    const { x, y, width, height } = stage;
    const last = stageImage();
    this.clear();
    if (last) this.last = this.add(set(last, { x, y }), 0);
    set<Curtain>(this, { x: -x, y: -y, width, height, alpha: 1, ghost: false });
    set(this.dark, { width, height, alpha: last ? LoadingOverlay.instance.shade : DARK });
    set(this.front, { x, y, width, height: Global.SIGHT_HEIGHT });
    stage.add(this);
    this.stay();
    this.stopSpinning = spinIn(this.front);
  }

  private stay() {
    stop(this, 'whole');
    drawLayers(false);
  }

  /** Goes as soon as the next view can be seen whole. Touches reach that at once. */
  rise() {
    this.isForAll = false;
    this.goUp();
  }
  riseFor(page: BasePanel) {
    if (this.pages.delete(page)) this.goUp();
  }

  /** Nothing comes any more for which it could wait. */
  giveUp() {
    this.pages.clear();
    this.rise();
  }

  private goUp() {
    if (!this.isDown || this.isForAll || this.pages.size) return;
    whenWhole(this, BUILDING, () => {
      this.ghost = true;
      this.stopSpinning();
      tween<Node>(this, this, { alpha: 0 }, RISES, { ease: 'quadIn', done: () => this.clear() });
    });
  }

  private clear() {
    stop(this, 'whole');
    for (const event of ['hidden', 'absent'] as const) panelEvents.off(event, this);
    for (const node of [this, this.dark]) stopTweens(node);
    this.stopSpinning();
    this.remove();
    for (const sign of [...this.front.children]) sign.destroy();
    this.last?.destroy();
    this.last = undefined;
    PopupQueue.goOn();
  }
}

arePopupsHeld.when(() => Curtain.instance.parent !== null);
disconnected.add(() => Curtain.instance.giveUp());
