/*
 * Slides and fades the view of a panel between its resting place and a place offset from it.
 * Showing jumps to the offset place and moves to rest; hiding moves the other way, then closes the
 * panel and puts the view back. Both share one tween, so the later call wins.
 */
import type { EaseName } from '../../engine/ease';
import type { Node } from '../../engine/Node';
import { end } from '../../engine/owner';
import { set } from '../../engine/set';
import { type Moves, tween } from '../../engine/tweens';
import type { BasePanel } from '../BasePanel';

export const OpenEffectType = { none: 0, y: 1, x: 2, xAlpha: 3, yAlpha: 4, alpha: 5 } as const;
export type OpenEffectType = (typeof OpenEffectType)[keyof typeof OpenEffectType];

const { x, y, xAlpha, yAlpha, alpha } = OpenEffectType;
const inX: readonly number[] = [x, xAlpha];
const inY: readonly number[] = [y, yAlpha];
const fading: readonly number[] = [alpha, xAlpha, yAlpha];

/** Lets a panel slide and fade in when it has opened, and out before it closes. Each panel has one of its own. */
export class OpenCloseTween {
  effectType: OpenEffectType = yAlpha;
  offset = 150;
  tweenEase: EaseName = 'quintOut';
  duration = 250;
  showTweeOver?: () => void;
  hideTweeOver?: () => void;
  /**
   * Taken once, at the first show or hide. Read again in the middle of a slide, it would be a
   * place on the way.
   */
  private rest?: { x: number; y: number };
  private closing = false;

  /** Also when it was about to close: then it stays. */
  show({ ui }: BasePanel) {
    const rest = this.restOf(ui);
    set(ui, this.away(rest));
    this.closing = false;
    this.move(ui, { ...rest, alpha: 1 }, () => this.showTweeOver?.());
  }

  hiddren(panel: BasePanel) {
    if (this.closing) return;
    const { ui } = panel;
    const rest = this.restOf(ui);
    this.closing = true;
    this.move(ui, this.away(rest), () => {
      this.closing = false;
      panel.directClose();
      Object.assign(ui, rest, { alpha: 1 });
      this.hideTweeOver?.();
    });
  }

  private restOf(ui: Node) {
    this.rest ??= { x: ui.x, y: ui.y };
    return this.rest;
  }

  private away(rest: { x: number; y: number }) {
    const { effectType, offset } = this;
    // With the defaults, a view that rests at y 100 starts at -50 with alpha 0.
    return {
      x: rest.x - (inX.includes(effectType) ? offset : 0),
      y: rest.y - (inY.includes(effectType) ? offset : 0),
      alpha: fading.includes(effectType) ? 0 : 1,
    };
  }

  private move(ui: Node, to: Moves<Node>, done: () => void) {
    // Ends the running move without its done, so a show during a close keeps directClose from
    // being called.
    end(this);
    tween(this, ui, to, this.duration, { ease: this.tweenEase, done });
  }
}
