import { guard } from '../engine/errors';

/** What several subsystems do at one moment, each at its place in the order. */
export class Moment<Told extends unknown[] = []> {
  private readonly steps: { order: number; run: (...told: Told) => void }[] = [];

  /** Lowest order first, equal ones in the order in which they came. */
  add(order: number, run: (...told: Told) => void) {
    this.steps.push({ order, run });
    this.steps.sort((a, b) => a.order - b.order);
  }

  /** One that fails does not keep it from the others. */
  come(...told: Told) {
    for (const { run } of this.steps) guard(() => run(...told));
  }
}

/** Places in the frame, for `stage.onFrame(FrameOrder.CITY, ...)`. The engine moves its skeletons at 50. */
export const FrameOrder = {
  CITY: 10,
  BATTLE: 20,
  EFFECTS: 30,
  SKELETON_CACHE: 60,
  SCREEN: 70,
  HEART_BEAT: 80,
} as const;

/** The screen has another size, and `SIGHT_HEIGHT` of `Global` is right. */
export const resized = new Moment();
/** The player has touched the stage, at this place on it. */
export const touched = new Moment<[x: number, y: number]>();
/** Every feature is there with its files; the login comes next. */
export const gameLoaded = new Moment();
/** The connection was lost: what belonged to it is worth nothing any more. */
export const disconnected = new Moment();
