import { Global } from '../../base/Global';
import { ResLoader } from '../../base/ResLoader';
import { reportFailure } from '../../engine/errors';
import { Image } from '../../engine/Image';
import { Node } from '../../engine/Node';
import type { Point } from '../../engine/Place';
import { set } from '../../engine/set';
import type { Touch } from '../../engine/Touch';
import { eachFrame, stop } from '../../engine/timers';
import { Toast } from '../Toast';
import type { AStar } from './AStar';
import { GroundTile } from './GroundTile';
import { IsoCamera } from './IsoCamera';
import { type Ground, IsoObject } from './IsoObject';
import { ISO_TILE_HEIGHT, ISO_TILE_WIDTH, isoCenter, isoMapSize, isoPosition, pointToGrid } from './isoTile';
import { type MapCell, type MapFile, mapFile, mapPicture, mapSheet, readMap } from './readMap';

/** Around the pictures of tiles. */
const TILE_EDGE = 5;
/** Of the measure in which maps are made, in pixels. */
const MAKERS_SCALE = 0.7;
const BACKGROUND_SCALE = 2;
/** A finger that moves further moves the map. */
const STILL = 10;

interface MapRules {
  /** Milliseconds that somebody of speed 1 needs for a pixel. */
  pace: number;
  /** Those who stand aslant of each other can touch. */
  touchesAslant: boolean;
  /** Ground shrinks to this share of its size under the finger. */
  shrinksTo: number;
  /** A tap that brings the hero no nearer is answered in words, even if he is as near as he can get. */
  tellsNearest: boolean;
}

export interface Loading {
  /** Fills the view behind the map, in this light. */
  background?: string;
  light?: number;
  done(): void;
  /** A file is missing or broken. The map is empty. */
  failed(): void;
}

type Cell = Pick<MapCell, 'col' | 'row'>;
const isSame = (one: Cell, other: Cell) => one.col === other.col && one.row === other.row;
const isBehind = (one: IsoObject, other: IsoObject) =>
  one.layer === other.layer ? one.y < other.y : one.layer < other.layer;

/**
 * A map of diamonds, over which the player leads a hero, tap by tap. Features say who stands there, and what comes of it when
 * one touches another. It stands still while it is off the stage, and goes on from there.
 */
export abstract class IsoTileMap<O extends IsoObject = IsoObject> extends Node implements Ground {
  protected abstract readonly rules: MapRules;
  /** Taps don't move the hero. */
  isLock = false;
  /** The view goes with the hero when he walks. */
  isFollowing = true;
  hero?: O;
  /** Those who have a number, by that. */
  readonly roleList = new Map<number, O>();
  readonly camera = new IsoCamera(() => this.look());
  time = 0;
  private readonly bgLayer = this.add(set(new Image(), { scale: BACKGROUND_SCALE }));
  private readonly tileLayer = this.add(new Node());
  private readonly roleLayer = this.add(set(new Node(), { ghost: true, width: 0, height: 0 }));
  /** Effects above everybody. */
  readonly airLayer = this.add(set(new Node(), { ghost: true, width: 0, height: 0 }));
  private map?: MapFile;
  private loads = 0;
  /** Where the finger went down, and what was in the middle of the view. */
  private pressed?: Point & { center: Point; isTap: boolean };

  constructor() {
    super();
    const { tileLayer } = this;
    tileLayer.on('press', this, (touch) => this.onPress(touch));
    tileLayer.on('drag', this, (touch) => this.onDrag(touch));
    tileLayer.on('release', this, (touch) => this.onRelease(touch));
  }

  // What features say

  /** Somebody is beside whom he wanted to reach, or has stepped on what ends his way. */
  protected touchObj(_target: O, _by: O) {}
  /** A finger comes down. */
  protected onFinger() {}
  /** The player has tapped somebody. True if the hero shall not go there. */
  protected onClickObj(_target: O): boolean {
    return false;
  }

  // The map

  /** False until the last one that was wanted is there. */
  get isBuilt() {
    return this.map !== undefined;
  }
  get grid(): AStar {
    return this.map!.grid;
  }
  get pace() {
    return this.rules.pace;
  }
  centerOf(col: number, row: number) {
    return isoCenter(col, row, this.map!.rows);
  }

  load(id: number, { background = '', light = 0xffffff, done, failed }: Loading) {
    this.clear();
    const turn = this.loads;
    const file = { url: mapFile(id), type: 'bytes' } as const;
    const pictures = [mapSheet(id), ...(background ? [background] : [])];
    const build = () => {
      if (turn !== this.loads) return;
      try {
        this.build(readMap(ResLoader.getRes<ArrayBuffer>(file.url)!));
      } catch (error) {
        reportFailure(error);
        // The next time it may come as a whole.
        ResLoader.clearRes(file.url);
        this.clear();
        failed();
        return;
      }
      set(this.bgLayer, { skin: background, tint: light });
      done();
    };
    ResLoader.load([file, ...pictures], { priority: 0, done: build });
  }

  /** Nothing is left of the map, nor of one that is still on its way. */
  clear() {
    this.loads++;
    for (const layer of [this.tileLayer, this.roleLayer, this.airLayer]) {
      for (const node of [...layer.children]) node.destroy();
    }
    this.roleList.clear();
    this.camera.stop(false);
    this.map = this.hero = this.pressed = undefined;
    this.isLock = false;
    this.isFollowing = true;
  }

  private build(map: MapFile) {
    const { cols, rows, cells } = map;
    const size = isoMapSize(cols, rows);
    this.map = map;
    set(this.tileLayer, { ...size, hitArea: { x: 0, y: 0, ...size } });
    for (const cell of cells) if (cell.ground) this.tileLayer.add(this.tileOf(cell));
    const standing = cells.flatMap((cell) => (cell.thing?.block ? this.decorationOf(cell) : []));
    for (const one of standing.sort((a, b) => (isBehind(a, b) ? -1 : 1))) this.roleLayer.add(one);
    this.camera.enter(cols, rows);
  }

  private tileOf({ col, row, ground, thing }: MapCell) {
    const { x, y } = isoPosition(col, row, this.map!.rows);
    const tile = set(new GroundTile(), {
      x: x - TILE_EDGE,
      y: y - TILE_EDGE,
      skin: mapPicture(ground),
      data: { col, row },
    });
    if (thing && !thing.block) {
      tile.add(
        set(new Image(), { skin: mapPicture(thing.id), x: thing.px * MAKERS_SCALE, y: thing.py * MAKERS_SCALE }),
      );
    }
    return tile;
  }

  private decorationOf({ col, row, thing }: MapCell) {
    const { id, px, py, layer } = thing!;
    const picture = set(new Image(), {
      skin: mapPicture(id),
      x: (px - ISO_TILE_WIDTH / 2) * MAKERS_SCALE - 27,
      y: (py - ISO_TILE_HEIGHT / 2) * MAKERS_SCALE - 13,
    });
    const decoration = set(new IsoObject(this, picture), { layer });
    decoration.setGrid(col, row);
    return decoration;
  }

  // Those who stand on it

  addObj(object: O) {
    if (object.id) {
      this.delObj(object.id);
      this.roleList.set(object.id, object);
    }
    this.roleLayer.add(object);
    this.seat(object, object);
  }

  delObj(id: number) {
    const object = this.roleList.get(id);
    if (!object) return;
    this.roleList.delete(id);
    this.settle(object.seat);
    object.endWait();
    object.destroy();
  }

  /** Whom the player leads. */
  lead(hero: O) {
    this.hero = hero;
    this.addObj(hero);
    this.camera.watch(hero);
  }

  /** Where somebody belongs from now on. If he stands in the way there, others must go around. */
  seat(object: O, { col, row }: Cell) {
    const before = object.seat;
    object.seat = { col, row };
    this.settle(before);
    this.settle(object.seat);
  }

  /** A cell is what the map says, unless somebody stands in the way. */
  private settle(cell: Cell) {
    const { grid, roleList } = this;
    grid.freeBlock(cell.col, cell.row);
    for (const { isBlocking, seat } of roleList.values()) {
      if (isBlocking && isSame(seat, cell)) grid.setBlock(cell.col, cell.row, true);
    }
  }

  /** Only the hero sets off what lies in wait: the server knows where all others are. */
  entered(walker: IsoObject) {
    const { hero } = this;
    if (!hero || walker !== hero) return false;
    const waiting = [...this.roleList.values()].filter((one) => one.isTrigger && isSame(one, hero));
    for (const trigger of waiting) this.touchObj(trigger, hero);
    return waiting.length > 0;
  }

  arrived(walker: IsoObject) {
    const { target } = walker;
    if (target) {
      walker.face(target.x - walker.x);
      if (this.isBeside(walker, target)) this.touchObj(target as O, walker as O);
    }
    walker.endWait();
  }

  private isBeside(one: Cell, other: Cell) {
    const [across, down] = [Math.abs(one.col - other.col), Math.abs(one.row - other.row)];
    return across < 2 && down < 2 && (this.rules.touchesAslant || !across || !down);
  }

  // The player's finger

  private onPress({ x, y }: Touch) {
    const { camera } = this;
    this.onFinger();
    this.pressed = camera.isGliding ? undefined : { x, y, center: camera.center, isTap: true };
  }

  private onDrag({ x, y }: Touch) {
    const { pressed, camera, hero } = this;
    if (!pressed || camera.isGliding || hero?.isWalking) return;
    if (Math.round(Math.hypot(x - pressed.x, y - pressed.y)) > STILL) pressed.isTap = false;
    if (pressed.isTap) return;
    const { center } = pressed;
    camera.watch({ x: center.x - (x - pressed.x), y: center.y - (y - pressed.y) });
  }

  private onRelease({ x, y }: Touch) {
    const { pressed, map, tileLayer } = this;
    this.pressed = undefined;
    if (!pressed?.isTap || this.isLock || this.camera.isGliding || !map) return;
    const point = tileLayer.fromStage(x, y);
    this.goTo(pointToGrid(point.x, point.y, map.rows));
  }

  /** The hero walks to a cell, and touches whoever stands there. */
  private goTo(cell: Cell) {
    const { hero, rules } = this;
    const tile = this.tileLayer.children.find(({ data }) => isSame(data as Cell, cell)) as GroundTile | undefined;
    tile?.shake(rules.shrinksTo);
    if (!hero) return;
    const target = this.standingAt(cell);
    hero.target = target;
    if (!tile || (target && this.onClickObj(target))) return;
    const route = this.grid.find(hero.col, hero.row, cell.col, cell.row);
    const isNear = !!target && this.isBeside(hero, target);
    if (route?.length) hero.route = route;
    // From between two cells he comes back to his own.
    else if (isNear && hero.isWalking) hero.route = [hero.col, hero.row];
    else if (isNear) this.arrived(hero);
    else if (!route || rules.tellsNearest) Toast.show('目标点不可到达');
  }

  private standingAt(cell: Cell): O | undefined {
    const there = [...this.roleList.values()].filter((one) => isSame(one, cell));
    const known = there.filter(({ id }) => id > 0).toSorted((a, b) => a.id - b.id);
    return known[0] ?? there[0];
  }

  // Frame by frame

  protected override onEnable() {
    eachFrame(this, 'map', (ms) => this.update(ms));
  }
  protected override onDisable() {
    stop(this, 'map');
    this.pressed = undefined;
  }

  private update(ms: number) {
    if (!this.map) return;
    this.time += ms;
    const { hero, camera, roleLayer } = this;
    const standing = roleLayer.children as IsoObject[];
    for (let i = 0; i < standing.length; i++) standing[i].update();
    camera.update(this.time);
    if (this.isFollowing && hero?.isWalking) camera.watch(hero);
    for (let i = 1; i < standing.length; i++) {
      let at = i;
      while (at > 0 && isBehind(standing[i], standing[at - 1])) at--;
      if (at < i) roleLayer.add(standing[i], at);
    }
  }

  /** The view has moved. What lies outside of it is not drawn. */
  private look() {
    const { sightX, sightY } = this.camera;
    for (const layer of [this.tileLayer, this.roleLayer, this.airLayer]) {
      layer.x = -sightX;
      layer.y = -sightY;
    }
    const [right, bottom] = [sightX + Global.STAGE_WIGTH, sightY + Global.SIGHT_HEIGHT];
    const tiles = this.tileLayer.children;
    for (let i = 0; i < tiles.length; i++) {
      const { x, y } = tiles[i];
      tiles[i].visible = x >= sightX - ISO_TILE_WIDTH && x <= right && y >= sightY - ISO_TILE_HEIGHT && y <= bottom;
    }
  }
}
