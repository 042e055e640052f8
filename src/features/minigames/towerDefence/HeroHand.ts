import type { Node } from '../../../engine/Node';
import type { Point } from '../../../engine/Place';
import { Global, set } from '../../../uikit/panel';
import type { HeroControl } from './HeroControl';
import type { LevelControl } from './LevelControl';
import { CHEST, drop, POOL, placeNear } from './rules/siege';
import type { TowerDefencePanel } from './TowerDefencePanel';

/** Carries heroes from place to place, one at a time, and shows where they could stand. */
export class HeroHand {
  private held?: HeroControl;
  /** Where he would stand by now. */
  private place?: number;

  constructor(
    private readonly ui: TowerDefencePanel['ui'],
    private readonly level: LevelControl,
  ) {}

  take(x: number, y: number) {
    const hero = this.level.heroAt(x, y);
    if (!hero || this.level.siege.isWon !== undefined) return;
    this.held = hero;
    this.place = undefined;
    this.level.lift(hero);
    this.show(hero);
  }

  /** He hangs over the finger by his feet, so that he can be seen. */
  move(x: number, y: number) {
    if (!this.held) return;
    const { level, held } = this;
    const at = this.ui.box_map.fromStage(Math.min(Math.max(x, 0), Global.STAGE_WIGTH), y);
    set<Node>(held, at);
    this.place = placeNear(
      level.siege,
      at,
      Array.from({ length: POOL }, (_, i) => level.placeOf(i)),
    );
    this.show(at);
  }

  /** One who was only touched, or is far from every free place, goes back. */
  release() {
    if (!this.held) return;
    drop(this.level.siege, this.place);
    this.held = undefined;
    this.level.settle();
    this.show();
  }

  private show(at?: Point) {
    const { here, imgSight } = this.ui;
    const { field, places, held } = this.level.siege;
    here.forEach((light, i) => {
      const point = field.points[i];
      const isFree = !!at && !!point && (!places[POOL + i] || places[POOL + i] === held);
      set<Node>(light, { ...point, visible: isFree, alpha: this.place === POOL + i ? 1 : 0.5 });
      light.scale = this.place === POOL + i ? 1.15 : 1;
    });
    set<Node>(imgSight, { visible: !!at });
    if (at) set<Node>(imgSight, { x: at.x, y: at.y - CHEST });
  }
}
