import { EventBus } from '../data/EventBus';
import type { Node } from '../engine/Node';
import type { Owner } from '../engine/owner';
import { awaitDialog } from './covers';
import { DarkMask } from './DarkMask';
import { LoadingOverlay } from './LoadingOverlay';
import { playCloseEffect, playOpenEffect, ZOOM } from './openEffects';

/** The dark behind a dialog, which may close it, and how its frame comes and goes. */
export class DialogLook {
  closesOnSide = false;
  hasEffect = false;
  effect = ZOOM;
  /** Of what lies behind it. Some have nothing there. */
  private darkness?: number;
  private mask?: DarkMask;

  constructor(private readonly close: () => void) {}

  darken(darkness: number) {
    this.darkness = darkness;
    if (this.mask) this.mask.darkness = darkness;
  }

  /** Once its view is built. */
  addTo(view: Node) {
    if (this.darkness === undefined) return;
    this.mask = view.add(new DarkMask(this.darkness, () => this.onSidePressed()), 0);
  }

  onResize(view: Node) {
    this.mask?.cover(view);
  }

  /** Nothing in it can be pressed before it is there. */
  appear(view: Node) {
    const frame = this.frameOf(view);
    if (!frame) return;
    view.locked = true;
    playOpenEffect(this.effect, frame, () => {
      view.locked = false;
    });
  }

  /** Once it is filled: it is seen when it is whole. Until then the player waits as before. */
  comeWhole(view: Node, shown: Owner, hasPages: boolean) {
    if (!this.frameOf(view)) return;
    const waits = awaitDialog(shown, hasPages, () => {
      LoadingOverlay.instance.leave(this);
      view.alpha = 1;
      this.mask?.darken();
      this.appear(view);
    });
    if (!waits) return;
    LoadingOverlay.instance.stayFor(this);
    view.alpha = 0;
  }

  leave(view: Node) {
    const frame = this.frameOf(view);
    if (this.effect && this.mask && frame) playCloseEffect(view, frame, this.mask);
  }

  /** The part that comes and goes with an effect. */
  private frameOf(view: Node) {
    return this.mask && this.hasEffect ? view.children[1] : undefined;
  }

  private onSidePressed() {
    if (!this.closesOnSide) return;
    EventBus.event('close_window');
    this.close();
  }
}
