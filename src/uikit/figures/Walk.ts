import { clock } from '../../engine/clock';
import type { SkeletonSprite } from './SkeletonSprite';

/** A place where a walker turns round, and the way to it. */
export interface Waypoint {
  x: number;
  y: number;
  idle: string;
  walk: string;
  /** -1 looks to the other side. */
  facing: 1 | -1;
  /** How long the way to this place takes, in milliseconds. */
  walkTime: number;
  /** The pause before leaving for this place: always the shortest, or anything up to the longest. */
  pause: readonly [shortest: number, longest?: number];
}

/** Somebody who goes to and fro between two places for ever, and rests at both. */
export class Walk {
  /** The place that was left, or will be. */
  private from = 0;
  private isResting = true;
  /** Of the rest or the way. */
  private passed = 0;
  private length = 0;

  constructor(
    private readonly walker: SkeletonSprite,
    private readonly ways: readonly [Waypoint, Waypoint],
  ) {
    this.rest(0);
  }

  step(ms: number) {
    this.passed += ms;
    const { walker, ways, from, length } = this;
    if (this.isResting) {
      if (this.passed >= length) this.leave();
      return;
    }
    const share = Math.min(this.passed / length, 1);
    const here = ways[from];
    const there = ways[1 - from];
    walker.x = here.x + (there.x - here.x) * share;
    walker.y = here.y + (there.y - here.y) * share;
    if (share === 1) this.rest(1 - from);
  }

  private rest(at: number) {
    const { facing, idle } = this.ways[at];
    const [shortest, longest = shortest] = this.ways[1 - at].pause;
    this.from = at;
    this.begin(true, Math.floor(shortest + clock.random() * (longest - shortest)), facing, idle);
  }

  private leave() {
    const { facing, walk, walkTime } = this.ways[1 - this.from];
    this.begin(false, walkTime, facing, walk);
  }

  private begin(isResting: boolean, length: number, facing: number, action: string) {
    this.isResting = isResting;
    this.length = length;
    this.passed = 0;
    this.walker.scaleX = facing;
    this.walker.play(action);
  }
}
