import { Global } from '../../base/Global';
import type { Point } from '../../engine/Place';
import { isoMapSize } from './isoTile';

/** Maps are cut for this much of the stage's width. */
const SIGHT_WIDTH = 640;

interface Pan {
  from: Point;
  to: Point;
  start: number;
  time: number;
  done: () => void;
}

/** What part of a map is seen: as much as the screen shows, around the last point that was looked at. */
export class IsoCamera {
  /** The view's upper left corner on the map. */
  sightX = 0;
  sightY = 0;
  private size = { width: 0, height: 0 };
  /** Nothing as long as it has to be looked at anew. */
  private seen?: Point;
  private pan?: Pan;

  constructor(private readonly moved: () => void) {}

  /** It looks at another map. */
  enter(cols: number, rows: number) {
    this.size = isoMapSize(cols, rows);
    this.seen = this.pan = undefined;
  }

  get center(): Point {
    return { x: this.sightX + Global.STAGE_WIGTH / 2, y: this.sightY + Global.SIGHT_HEIGHT / 2 };
  }
  get isGliding() {
    return this.pan !== undefined;
  }

  watch({ x, y }: Point) {
    if (this.seen?.x === x && this.seen.y === y) return;
    this.seen = { x, y };
    const { width, height } = this.size;
    const { STAGE_WIGTH, SIGHT_HEIGHT } = Global;
    this.sightX = Math.min(Math.max(x - STAGE_WIGTH / 2, 0), width - SIGHT_WIDTH);
    this.sightY = Math.min(Math.max(y - SIGHT_HEIGHT / 2, 0), height - SIGHT_HEIGHT);
    this.moved();
  }

  /** The screen shows more of it, or less. */
  resize() {
    const { seen } = this;
    this.seen = undefined;
    if (seen) this.watch(seen);
  }

  /** Glides from one point to another, with so many pixels a second. */
  glide(from: Point, to: Point, speed: number, now: number, done: () => void) {
    const length = Math.round(Math.hypot(to.x - from.x, to.y - from.y));
    this.pan = { from, to, start: now, time: speed > 0 ? (length / speed) * 1000 : 0, done };
  }

  /** Something else is to be seen. Whoever waits for the end of the way is told, unless that is over anyway. */
  stop(isTold = true) {
    const { pan } = this;
    this.pan = undefined;
    if (isTold) pan?.done();
  }

  update(now: number) {
    const { pan } = this;
    if (!pan) return;
    const { from, to, start, time } = pan;
    const share = time ? (now - start) / time : 1;
    if (share < 1) {
      const x = Math.round(from.x + (to.x - from.x) * share);
      const y = Math.round(from.y + (to.y - from.y) * share);
      this.watch({ x, y });
      return;
    }
    this.watch(to);
    this.stop();
  }
}
