import { guard } from '../engine/errors';
import { EngineOrder } from '../engine/frameOrder';
import type { Node } from '../engine/Node';
import { lateCode } from './lateCode';
import { Entered } from './registers';

/**
 * What several subsystems do at one moment: `disconnected.add(() => Chat.clear())`. Where it matters who comes first, the
 * moment has a table of orders beside it: `cityEntered.add(() => CityScene.enterCity(), CityOrder.CITY)`.
 */
export class Moment<Told extends unknown[] = [], Orders = Record<never, number>> {
  private readonly steps = new Entered<readonly { order: number; run: (...told: Told) => void }[]>([]);

  /** `lasts` if it is still true after the connection was lost. */
  constructor(private readonly lasts = false) {}

  /** Those without an order come last, equal ones in the order in which they were added. */
  add(run: (...told: Told) => void, order?: Orders[keyof Orders]) {
    const step = { order: Number(order ?? Number.MAX_SAFE_INTEGER), run };
    this.steps.all = [...this.steps.all, step].sort((a, b) => a.order - b.order);
  }

  /** One that fails does not keep it from the others. */
  come(...told: Told) {
    const there = this.steps.all;
    const tell = (steps: typeof there) => {
      for (const { run } of steps) guard(() => run(...told));
    };
    lateCode.keep(() => tell(this.steps.all.filter((step) => !there.includes(step))), this.lasts);
    tell(there);
  }
}

/** Steps of a frame, for `stage.onFrame(() => CityScene.update(), FrameOrder.CITY)`. */
export const FrameOrder = {
  CITY: 10,
  BATTLE: 20,
  EFFECTS: 30,
  ...EngineOrder,
  SKELETON_CACHE: 60,
  SCREEN: 70,
  HEART_BEAT: 80,
} as const;

/** The city and battles have their new places before panels, which may point at what is there. */
export const ResizeOrder = { SCENES: 10 } as const;
/** The screen has another size, and `SIGHT_HEIGHT` of `Global` is right. */
export const resized = new Moment<[], typeof ResizeOrder>();
/** The player has touched the stage, at this place on it. */
export const touched = new Moment<[x: number, y: number]>();
/** The player has tapped this, or something in it, and it has done what it does. */
export const tapped = new Moment<[target: Node]>();
/** The game is there with its files; the login comes next. */
export const gameLoaded = new Moment(true);
/** The connection was lost: what belonged to it is worth nothing any more. */
export const disconnected = new Moment();
disconnected.add(() => lateCode.forget());
/** The server has begun a new day, and the player is still there: daily limits, gifts and tasks are others now. */
export const newDay = new Moment();
