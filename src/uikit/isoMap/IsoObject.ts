import { ActionName } from '../../data/ActionName';
import { clock } from '../../engine/clock';
import { Image } from '../../engine/Image';
import { Node } from '../../engine/Node';
import type { Point } from '../../engine/Place';
import { set } from '../../engine/set';
import { tween } from '../../engine/tweens';
import { SkeletonSprite } from '../figures/SkeletonSprite';
import type { Route } from './AStar';

const MARKER = -170;
const BOBS = 25;
const BOB_TIME = 1000;
const LATEST_BOB = 500;

/** What somebody who walks asks of the map, and tells it. */
export interface Ground {
  centerOf(col: number, row: number): Point;
  /** Milliseconds that a figure of speed 1 needs for a pixel. */
  readonly pace: number;
  /** By the map's own clock, which stands still while it is out of sight. */
  readonly time: number;
  /** A cell was reached. True when something there ends the walk. */
  entered(walker: IsoObject): boolean;
  arrived(walker: IsoObject): void;
}

/** From one point to the next cell. */
interface Leg {
  from: Point;
  to: Point;
  start: number;
  time: number;
}

/** Whoever and whatever stands on a cell of a map, and may walk from one to another. */
export class IsoObject extends Node {
  /** The server's number; those that it does not know have none. */
  id = 0;
  col = 0;
  row = 0;
  /** Lower ones lie behind, wherever they stand. */
  layer = 1;
  /** Nobody can stand where it does. */
  isBlocking = false;
  /** Ends the way of a hero who steps on it. */
  isTrigger = false;
  /** The cell that it takes up, or is on its way to. */
  seat = { col: 0, row: 0 };
  /** In pixels a second, as the map counts them. */
  speed = 200;
  /** Whom it wants to touch when it arrives. */
  target?: IsoObject;
  /** Runs once: when it has arrived, or something else is wanted of it. */
  arriveCall?: () => void;
  private rest: Route = [];
  private leg?: Leg;

  constructor(
    private readonly ground: Ground,
    readonly role: Node = new Node(),
  ) {
    super();
    this.add(role);
  }

  get figure() {
    return this.role instanceof SkeletonSprite ? this.role : undefined;
  }
  get isWalking() {
    return this.leg !== undefined;
  }

  /** 1 looks to the right, -1 to the left. */
  get way() {
    return Math.sign(this.role.scaleX);
  }
  /** Turns to a side; 0 changes nothing. */
  face(way: number) {
    if (way) this.role.scaleX = Math.sign(way);
  }

  play(action: string, loop = true) {
    this.figure?.play(action, loop, 1);
  }

  setGrid(col: number, row: number) {
    this.col = col;
    this.row = row;
    const { x, y } = this.ground.centerOf(col, row);
    this.x = x;
    this.y = y;
  }

  /** Walks there, cell by cell. Without one it stands still. */
  set route(route: Route) {
    this.rest = route;
    if (!route.length) {
      this.halt();
      return;
    }
    if (this.figure?.action !== ActionName.RUN) this.play(ActionName.RUN);
    this.begin(this.ground.time);
  }

  halt() {
    this.rest = [];
    this.leg = undefined;
    this.play(ActionName.IDLE);
  }

  /** Goes on to where it is by now. */
  update() {
    const { time } = this.ground;
    // A slow frame may reach several cells.
    while (this.leg && time >= this.leg.start + this.leg.time) this.reach(this.leg);
    if (!this.leg) return;
    const { from, to, start, time: whole } = this.leg;
    const share = (time - start) / whole;
    this.x = Math.round(from.x + (to.x - from.x) * share);
    this.y = Math.round(from.y + (to.y - from.y) * share);
  }

  /** Whoever waits for its arrival need not wait any longer. */
  endWait() {
    const { arriveCall } = this;
    this.arriveCall = undefined;
    arriveCall?.();
  }

  private begin(start: number) {
    const { x, y, ground, speed } = this;
    const to = ground.centerOf(this.rest[0], this.rest[1]);
    const length = Math.round(Math.hypot(to.x - x, to.y - y));
    if (length >= 1) this.face(to.x < x ? -1 : 1);
    this.leg = { from: { x, y }, to, start, time: speed > 0 ? (length / speed) * ground.pace : 0 };
  }

  private reach({ start, time }: Leg) {
    const [col, row] = this.rest;
    this.rest = this.rest.slice(2);
    this.setGrid(col, row);
    if (!this.ground.entered(this) && this.rest.length) {
      // Slow frames take no time from a walk.
      this.begin(start + time);
      return;
    }
    this.halt();
    this.ground.arrived(this);
  }

  /** A sign that floats above it. */
  locationImg(skin: string, isMoving = false, y = MARKER) {
    const sign = (this.find('location') ?? this.add(set(new Image(), { name: 'location', anchorX: 0.5 }))) as Image;
    sign.skin = skin;
    sign.y = y;
    if (!isMoving) return;
    const delay = clock.random() * LATEST_BOB;
    tween(sign, sign as Node, { y: y - BOBS }, BOB_TIME, { times: Number.POSITIVE_INFINITY, back: true, delay });
  }

  /** Its figure may wait for whoever shows that body next. */
  override destroy() {
    this.figure?.dispose();
    super.destroy();
  }
}
