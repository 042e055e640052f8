import { after, stop } from '../../../engine/timers';
import { playMagicOnce } from '../../../uikit/figures/playMagic';
import { SkeletonSprite } from '../../../uikit/figures/SkeletonSprite';
import type { IsoObject } from '../../../uikit/isoMap/IsoObject';
import { IsoTileMap } from '../../../uikit/isoMap/IsoTileMap';
import { type BattlefieldPointInfo, Global, Toast } from '../../../uikit/panel';
import { BattlefieldObject, SCALE } from './BattlefieldObject';
import { stateOf } from './points';

export const WALL = 20_018;
/** Of the view, in pixels a second, and how long it rests. */
const GLIDES = 1000;
const PAUSE = 1000;
/** What the bars and the height of a figure take of the view. */
const ABOVE = 240;
/** Enemies have their own numbers, and each wall that of the enemy who guards it, below 0. */
const wallOf = (id: number) => -id;
const toRight = 1;
const facing = (way: number) => (way === toRight ? 1 : -1);

/** The ground on which the hero goes from enemy to enemy. */
export class BattlefieldMap extends IsoTileMap<BattlefieldObject> {
  protected override readonly rules = { pace: 1000, touchesAslant: true, shrinksTo: 0.9, tellsNearest: true };

  /** `met` hears beside whom the hero has come. */
  constructor(private readonly met: (enemy: BattlefieldObject) => void) {
    super();
  }

  protected override touchObj(target: BattlefieldObject) {
    this.met(target);
  }
  /** Nobody has to wait until he has seen everything. */
  protected override onFinger() {
    stop(this, 'ahead');
    this.camera.stop(false);
  }
  protected override onClickObj({ id }: BattlefieldObject) {
    const isWall = id < 0;
    if (isWall) Toast.show('请打败眼前的敌人');
    return isWall;
  }

  /** The player's hero begins there. */
  begin(body: string, col: number, row: number) {
    const hero = BattlefieldObject.hero(this, body);
    hero.setGrid(col, row);
    this.lead(hero);
  }

  /** Where the server knows the hero to be. */
  putHero(col: number, row: number) {
    const { hero } = this;
    if (!hero || (hero.col === col && hero.row === row)) return;
    hero.halt();
    hero.setGrid(col, row);
    this.camera.watch(hero);
  }

  /** When there is time for it, the view goes to an enemy who is out of sight, and comes back to the hero. */
  lookAhead(id: number) {
    const { hero, camera } = this;
    const goTo = (from: IsoObject, to: IsoObject, done = () => {}) => {
      const isFree = this.hero === hero && !hero?.isWalking && !camera.isGliding;
      if (isFree) camera.glide(from, to, GLIDES, this.time, done);
    };
    after(this, 'ahead', PAUSE, () => {
      const next = this.roleList.get(id);
      if (!hero || !next || this.isInSight(next)) return;
      goTo(hero, next, () => after(this, 'ahead', PAUSE, () => goTo(next, hero)));
    });
  }

  private isInSight({ x, y }: IsoObject) {
    const { sightX, sightY } = this.camera;
    const [right, bottom] = [sightX + Global.STAGE_WIGTH, sightY + Global.SIGHT_HEIGHT];
    return x > sightX && x < right && y > sightY + ABOVE && y < bottom;
  }

  /** All enemies and walls as they are now; `nextId` is the enemy who is to be fought. */
  show(points: readonly BattlefieldPointInfo[], nextId: number) {
    const standing = new Set<number>();
    for (const point of points) {
      const { id, wallWay } = point;
      standing.add(id);
      this.enemyAt(point).show(point, nextId);
      const state = stateOf(point, nextId);
      if (!wallWay || (state !== 'next' && state !== 'ahead')) continue;
      standing.add(wallOf(id));
      this.raiseWall(point);
    }
    for (const [id, object] of [...this.roleList]) {
      if (standing.has(id)) continue;
      if (id < 0) this.crumble(object);
      this.delObj(id);
    }
  }

  private enemyAt(point: BattlefieldPointInfo) {
    const { id, body, posX, posY, way } = point;
    const known = this.roleList.get(id);
    if (known?.point?.body === body && known.col === posX && known.row === posY) return known;
    return this.place(id, body, posX, posY, way);
  }

  private raiseWall({ id, wallX, wallY, wallWay }: BattlefieldPointInfo) {
    const known = this.roleList.get(wallOf(id));
    if (known?.col !== wallX || known.row !== wallY) this.place(wallOf(id), WALL, wallX, wallY, wallWay);
  }

  /** Others go around it. */
  private place(id: number, body: number, col: number, row: number, way: number) {
    const object = new BattlefieldObject(this, body);
    object.id = id;
    object.isBlocking = true;
    object.setGrid(col, row);
    object.face(facing(way));
    this.addObj(object);
    return object;
  }

  private crumble({ x, y, way }: BattlefieldObject) {
    playMagicOnce(this.airLayer, x, y, WALL, {
      ...{ action: 'die', scale: SCALE, facing: way },
      type: SkeletonSprite.TYPE_ROLE,
    });
  }
}
