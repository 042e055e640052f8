import { Component } from '../../../engine/Component';

export interface Shake {
  /** How far it swings, in pixels; a direction with 0 is left alone. */
  x: number;
  y?: number;
  /** In milliseconds. */
  time?: number;
  /** How often it swings to and fro: 0 is once in 100 ms, five times at most. */
  cycles?: number;
  /** The share of its width that is left at the end. */
  damping?: number;
}

const USUAL_TIME = 100;
const MOST_CYCLES = 5;
/** The most that passes in one frame: a shake must be seen on slow phones too. */
const STEP = 16.7;

/** Lets its node swing around the place where it stands, less and less. That place may move meanwhile. */
export class ShakeEffect extends Component {
  private duration = 0;
  /** Of the running shake, or 0. */
  private totaltime = 0;
  /** What it swings around. */
  private lastX = 0;
  private lastY = 0;
  /** How far away from there it is now. */
  private swingX = 0;
  private swingY = 0;
  private xoff = 0;
  private yoff = 0;
  private cycles = 0;
  private damping = 0;

  get isPlaying() {
    return this.totaltime > 0;
  }

  doShake({ x, y = 1, time = 0, cycles = 0, damping = 0 }: Shake) {
    this.stopAll();
    this.totaltime = time || USUAL_TIME;
    this.cycles = cycles || Math.min(Math.ceil(this.totaltime / 100), MOST_CYCLES);
    this.duration = 0;
    this.lastX = this.node.x;
    this.lastY = this.node.y;
    this.xoff = x;
    this.yoff = y;
    this.damping = damping;
    this.advance(0);
  }

  /** A running shake comes to its end at once. */
  stopAll() {
    this.advance(Number.POSITIVE_INFINITY);
  }

  /** Puts the node somewhere else. A running shake goes on there. */
  resetInitPosition(x: number, y: number) {
    this.lastX = x;
    this.lastY = y;
    this.place();
  }

  override onUpdate(ms: number) {
    this.advance(Math.min(ms, STEP));
  }

  private advance(ms: number) {
    if (!this.isPlaying) return;
    const { cycles, damping } = this;
    this.duration += ms;
    const progress = Math.min(this.duration / this.totaltime, 1);
    // At the end nothing is left of it, not even of half a swing.
    const swing = progress < 1 ? Math.sin(2 * Math.PI * cycles * progress) * (1 - (1 - damping) * progress) : 0;
    this.swingX = this.xoff * swing;
    this.swingY = this.yoff * swing;
    this.place();
    if (progress === 1) this.totaltime = 0;
  }

  private place() {
    this.node.x = this.lastX + this.swingX;
    this.node.y = this.lastY + this.swingY;
  }
}
