import { guard } from '../engine/errors';
import { EngineOrder } from '../engine/frameOrder';
import type { Node } from '../engine/Node';
import { Entered } from './registers';

/**
 * What several subsystems do at one moment: `disconnected.add(() => Chat.clear())`. Where it matters who comes first, the
 * moment has a table of orders beside it: `cityEntered.add(() => CityScene.enterCity(), CityOrder.CITY)`.
 */
export class Moment<Told extends unknown[] = [], Orders = Record<never, number>> {
  private readonly steps = new Entered<readonly { order: number; run: (...told: Told) => void }[]>([]);

  /** Those without an order come last, equal ones in the order in which they were added. */
  add(run: (...told: Told) => void, order?: Orders[keyof Orders]) {
    const step = { order: Number(order ?? Number.MAX_SAFE_INTEGER), run };
    this.steps.all = [...this.steps.all, step].sort((a, b) => a.order - b.order);
  }

  /** One that fails does not keep it from the others. */
  come(...told: Told) {
    for (const { run } of this.steps.all) guard(() => run(...told));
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
/** Every feature is there with its files; the login comes next. */
export const gameLoaded = new Moment();
/** The connection was lost: what belonged to it is worth nothing any more. */
export const disconnected = new Moment();
