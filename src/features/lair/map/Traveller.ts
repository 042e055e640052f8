import { ActionName } from '../../../data/ActionName';
import type { Node } from '../../../engine/Node';
import type { Owner } from '../../../engine/owner';
import { stopTweens, tween } from '../../../engine/tweens';
import type { SkeletonSprite } from '../../../uikit/figures/SkeletonSprite';
import { set } from '../../../uikit/panel';
import type { Point } from './veins';

/** From a city's corner to whoever stands in front of it. */
const FEET = { x: 170, y: 182 };
/** Pixels in a millisecond, and how long the farthest way may take. */
const PACE = 0.6;
const LONGEST = 1200;

/** The player on the map. He walks from city to city, or simply is where he is. */
export class Traveller {
  private goal?: Point;
  private isWalking = false;
  private arrived?: () => void;

  constructor(private readonly view: Node & { hero: SkeletonSprite }) {}

  /** On the way to that city, or already there. */
  private isFor(city: Point) {
    return this.goal?.x === city.x && this.goal.y === city.y;
  }

  stand(city: Point | undefined, body: string) {
    const { view } = this;
    stopTweens(view);
    this.isWalking = false;
    this.goal = city;
    view.visible = !!city;
    if (!city) return;
    view.hero.body = body;
    view.hero.play(ActionName.IDLE);
    set(view, { x: city.x + FEET.x, y: city.y + FEET.y });
  }

  walk(owner: Owner, city: Point) {
    const { view } = this;
    if (this.isFor(city)) return;
    this.goal = city;
    this.isWalking = true;
    this.arrived = undefined;
    const to = { x: city.x + FEET.x, y: city.y + FEET.y };
    const far = Math.hypot(to.x - view.x, to.y - view.y);
    view.hero.scaleX = Math.abs(view.hero.scaleX) * (to.x < view.x ? -1 : 1);
    view.hero.play(ActionName.RUN);
    tween(owner, view, to, Math.min(LONGEST, far / PACE), {
      done: () => {
        view.hero.play(ActionName.IDLE);
        this.isWalking = false;
        this.arrived?.();
      },
    });
  }

  /** As soon as he is where he goes; never if he turns back. */
  whenThere(run: () => void) {
    if (this.isWalking) this.arrived = run;
    else run();
  }
}
