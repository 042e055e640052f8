import type { Point } from '../../../engine/Place';

interface Size {
  width: number;
  height: number;
}

/** Speeds are pixels in a sixtieth of a second. */
const FRAME = 1000 / 60;
/** What is left of a speed after each of them. */
const KEPT = 0.9;
const SLOWEST = 0.1;
/** So many frames tell how fast a finger was, and whoever has moved less in them stood still. */
const LAST = 3;
const STILL = 2;
/** So close to its edge the land drifts back, if it is large enough to get away from both. */
const EDGE = 20;
const DRIFT = EDGE / LAST;
const ROOM = 4 * EDGE;

/** What part of a land is seen: it follows a finger, and glides on when that lets go. */
export class Sight {
  /** Its upper left corner on the land. */
  x = 0;
  y = 0;
  private land: Size = { width: 0, height: 0 };
  private view: Size = { width: 0, height: 0 };
  /** Where the land was gripped, as a middle of the view; nothing when no finger is on it. */
  private grip?: Point;
  private readonly steps: { x: number; y: number; ms: number }[] = [];
  private last: Point = { x: 0, y: 0 };
  private speedX = 0;
  private speedY = 0;

  /** Another land, or another screen: the middle stays. */
  fit(land: Size, view: Size) {
    const { x, y } = this.center;
    this.land = land;
    this.view = view;
    this.lookAt(x, y);
  }

  get center(): Point {
    return { x: this.x + this.view.width / 2, y: this.y + this.view.height / 2 };
  }

  /** Brings a point into the middle, as far as the edges allow. */
  watch(x: number, y: number) {
    this.stop();
    this.lookAt(x, y);
  }

  private lookAt(x: number, y: number) {
    const { land, view } = this;
    // Before it is known how large the land is, the middle waits.
    const within = (corner: number, border: number) => (land.width ? Math.max(0, Math.min(corner, border)) : corner);
    this.x = within(x - view.width / 2, land.width - view.width);
    this.y = within(y - view.height / 2, land.height - view.height);
  }

  // The finger

  press() {
    this.stop();
    this.grip = this.center;
    this.last = { x: this.x, y: this.y };
  }

  /** So far from where it was pressed. */
  drag(byX: number, byY: number) {
    if (this.grip) this.lookAt(this.grip.x - byX, this.grip.y - byY);
  }

  release() {
    const { steps, grip } = this;
    this.grip = undefined;
    if (!grip || !steps.length) return;
    const time = steps.reduce((sum, { ms }) => sum + ms, 0) / FRAME;
    const moved = (way: 'x' | 'y') => steps.reduce((sum, step) => sum + step[way], 0);
    const [x, y] = [moved('x'), moved('y')];
    if (Math.max(Math.abs(x), Math.abs(y)) > STILL) {
      this.speedX = x / time;
      this.speedY = y / time;
    }
    this.leaveEdges();
  }

  stop() {
    this.grip = undefined;
    this.steps.length = 0;
    this.speedX = this.speedY = 0;
  }

  // Frame by frame

  /** True when another part is seen than before. */
  update(ms: number): boolean {
    if (this.grip) {
      if (this.steps.length === LAST) this.steps.shift();
      this.steps.push({ x: this.x - this.last.x, y: this.y - this.last.y, ms });
      this.last = { x: this.x, y: this.y };
      return false;
    }
    if (!this.speedX && !this.speedY) return false;
    const left = KEPT ** (ms / FRAME);
    const way = (KEPT * (1 - left)) / (1 - KEPT);
    const { x, y } = this.center;
    this.lookAt(x + this.speedX * way, y + this.speedY * way);
    this.speedX *= left;
    this.speedY *= left;
    if (Math.max(Math.abs(this.speedX), Math.abs(this.speedY)) <= SLOWEST) this.rest();
    return true;
  }

  /** Words are sharp on whole pixels only. */
  private rest() {
    this.stop();
    this.x = Math.round(this.x);
    this.y = Math.round(this.y);
    this.leaveEdges();
  }

  private leaveEdges() {
    const { land, view } = this;
    this.speedX = driftFrom(this.x, land.width - view.width) || this.speedX;
    this.speedY = driftFrom(this.y, land.height - view.height) || this.speedY;
  }
}

/** Away from the edge that a corner is close to. */
function driftFrom(corner: number, border: number) {
  if (border <= ROOM) return 0;
  return corner <= EDGE ? DRIFT : corner >= border - EDGE ? -DRIFT : 0;
}
