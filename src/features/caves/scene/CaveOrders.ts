import type { Point } from '../../../engine/Place';
import { after, stop } from '../../../engine/timers';
import { playMagic } from '../../../uikit/figures/playMagic';
import { getSkeAniDuration } from '../../../uikit/figures/skeletonUtil';
import { Msg, only, type ReceivedFields } from '../../../uikit/panel';
import { CaveMap } from './CaveMap';
import { CaveObject } from './CaveObject';

const Camera = { FOLLOW: 0, HERO: 1, PLACE: 2, GLIDE: 3, BACK: 4 } as const;
const JUMP = 2;
const LOCKED = 1;
const ONCE = 1;
const EFFECT_SCALE = 0.25;

interface Sight {
  from: Point;
  to?: Point;
  speed?: number;
  /** Whom the camera comes back to. */
  about?: CaveObject;
}

/**
 * Does on the map what the server orders. Its story goes on when it hears that something is over, so each order has its
 * answer: in the end, or at once if it can't be carried out or something else takes its place.
 */
export class CaveOrders {
  static get instance() {
    return only(this);
  }
  /** Answers to what is still going on, and can't be seen to its end if the map is left. */
  private readonly open = new Map<object, () => void>();

  private get map() {
    return CaveMap.instance;
  }

  GC_CAVE_OBJ_ADD({ obj }: ReceivedFields['GC_CAVE_OBJ_ADD']) {
    this.map.addObj(CaveObject.of(this.map, obj));
  }

  GC_CAVE_OBJ_DEL({ objId }: ReceivedFields['GC_CAVE_OBJ_DEL']) {
    const object = this.map.roleList.get(objId);
    if (object) this.over(object);
    this.map.delObj(objId);
  }

  GC_CAVE_ROLE_LOCK({ isLock }: ReceivedFields['GC_CAVE_ROLE_LOCK']) {
    this.map.isLock = isLock === LOCKED;
  }

  GC_CAVE_CAMERA_SET({ cameraId, type, col, row, col2, row2, speed }: ReceivedFields['GC_CAVE_CAMERA_SET']) {
    const { map } = this;
    const sight = { from: map.centerOf(col, row), to: map.centerOf(col2, row2), speed, about: map.hero };
    this.look(type, sight, () => Msg.CG_CAVE_CAMERA_SET_OK(cameraId));
  }

  GC_CAVE_OBJ_MOVE({ moveId, objId, type, col, row, speed }: ReceivedFields['GC_CAVE_OBJ_MOVE']) {
    const object = this.map.roleList.get(objId);
    const seen = () => Msg.CG_CAVE_CAMERA_SET_OK(moveId);
    const arrived = () => Msg.CG_CAVE_OBJ_MOVE_OK(moveId);
    if (!object) (type === JUMP ? seen : arrived)();
    else if (type === JUMP) {
      this.put(object, col, row);
      this.look(Camera.HERO, { from: object, about: object }, seen);
    } else this.walk(object, col, row, speed, { seen, arrived });
  }

  GC_CVAE_ACTICON_PLAY({ actionId, objId, action, way }: ReceivedFields['GC_CVAE_ACTICON_PLAY']) {
    const object = this.map.roleList.get(objId);
    const told = () => Msg.CG_CVAE_ACTICON_PLAY_OK(actionId);
    if (!object?.figure) {
      told();
      return;
    }
    this.over(object);
    object.face(way);
    object.play(action, false);
    this.open.set(object, told);
    after(object, 'action', getSkeAniDuration(object.figure, action), () => this.over(object));
  }

  GC_CAVE_EFFECT_PLAY({ effectId, body, type, col, row }: ReceivedFields['GC_CAVE_EFFECT_PLAY']) {
    const told = () => Msg.CG_CAVE_EFFECT_PLAY_OK(effectId);
    if (type !== ONCE) {
      told();
      return;
    }
    const { x, y } = this.map.centerOf(col, row);
    const effect = playMagic(this.map.airLayer, x, y, body, { scale: EFFECT_SCALE });
    this.open.set(effect, told);
    effect.onEnd = () => this.over(effect);
  }

  /** Nobody sees the end of what is going on. */
  covered() {
    for (const what of [...this.open.keys()]) this.over(what);
  }

  /** A cave is left: nobody wants to know any more. */
  forget() {
    for (const what of this.open.keys()) stop(what, 'action');
    this.open.clear();
  }

  private over(what: object) {
    const told = this.open.get(what);
    this.open.delete(what);
    stop(what, 'action');
    told?.();
  }

  /** Taps do nothing while the camera is somewhere else. */
  private look(type: number, { from, to = from, speed = 0, about }: Sight, seen: () => void) {
    const { map } = this;
    map.camera.stop();
    map.isFollowing = type === Camera.FOLLOW || type === Camera.HERO;
    if (type === Camera.HERO || type === Camera.BACK) {
      map.isLock = false;
      if (about) map.camera.watch(about);
      seen();
    } else if (type === Camera.PLACE) {
      map.isLock = true;
      map.camera.watch(from);
      seen();
    } else if (type === Camera.GLIDE) {
      map.isLock = true;
      map.camera.glide(from, to, speed, map.time, seen);
    }
  }

  /** The camera goes before whoever walks, and waits for him. */
  private walk(
    object: CaveObject,
    col: number,
    row: number,
    speed: number,
    answer: Record<'seen' | 'arrived', () => void>,
  ) {
    const { map } = this;
    const { isFollowing } = map;
    const sight = { from: map.centerOf(object.col, object.row), to: map.centerOf(col, row), speed };
    const way = map.grid.find(object.col, object.row, col, row);
    object.endWait();
    this.look(Camera.GLIDE, sight, answer.seen);
    if (!way?.length) {
      // The server believes him there.
      this.put(object, col, row);
      answer.arrived();
      return;
    }
    object.speed = speed;
    object.target = object;
    object.arriveCall = () => {
      map.seat(object, object);
      map.camera.stop(false);
      map.isFollowing = isFollowing;
      answer.arrived();
      map.camera.watch(object);
    };
    map.seat(object, { col, row });
    object.route = way;
  }

  private put(object: CaveObject, col: number, row: number) {
    object.endWait();
    if (object.isWalking) object.halt();
    object.setGrid(col, row);
    this.map.seat(object, object);
  }
}
