import { Global } from '../../../base/Global';
import { ResLoader } from '../../../base/ResLoader';
import { DRAG_START } from '../../../engine/controls/gestures';
import { Image } from '../../../engine/Image';
import { Node } from '../../../engine/Node';
import { set } from '../../../engine/set';
import { stage } from '../../../engine/stage';
import type { Touch } from '../../../engine/Touch';
import { eachFrame, stop } from '../../../engine/timers';
import { Sight } from './Sight';

const TILE = 500;
/** So far beyond the screen tiles are on their way already, and towns are there. */
const AHEAD = 250;
/** How much faster the air passes. */
export const HIGH = 1.3;
/** Rows, and columns. */
const MOST = 100;

const placeOf = (row: number, column: number) => row * MOST + column;
const firstTile = (from: number) => Math.max(0, Math.floor((from - AHEAD) / TILE));
const lastTile = (to: number, size: number) => Math.ceil(Math.min(to + AHEAD, size) / TILE) - 1;
const isAround = (place: number, room: number) => place > -AHEAD && place < room + AHEAD;

const folderOf = (id: number) => `res/map/${id}/`;
const dataFile = (id: number) => `${folderOf(id)}${id}.dat`;
const smallPicture = (id: number) => `${folderOf(id)}${id}.jpg`;
/** What has to be there before a land can be seen. */
export const landFiles = (id: number) => [dataFile(id), smallPicture(id)];

/** After a number that says nothing, the width and the height in pixels. */
export function readSize(file: ArrayBuffer) {
  const numbers = new DataView(file);
  return { width: numbers.getInt32(4), height: numbers.getInt32(8) };
}

/**
 * A land many times larger than the screen. It lies below everything else on the stage, so it is seen where nothing covers
 * that. A small picture of the whole stands in for tiles that are still to come.
 */
export class TileMapView extends Node {
  private readonly land = this.add(set(new Node(), { through: true, width: 0, height: 0 }));
  private readonly whole = this.land.add(set(new Image(), { ghost: true }));
  private readonly ground = this.land.add(set(new Node(), { ghost: true, width: 0, height: 0 }));
  /** Whatever stands on the land, in its coordinates. */
  readonly content = this.land.add(set(new Node(), { through: true, width: 0, height: 0 }));
  /** What is high above the land passes faster. */
  readonly air = this.add(set(new Node(), { ghost: true, width: 0, height: 0 }));
  private readonly sight = new Sight();
  /** By their places, as they are numbered in `showTiles`. */
  private readonly tiles = new Map<number, Image>();
  private size = { width: 0, height: 0 };
  private isWanted = false;
  /** Which tiles are on the stage. */
  private window = -1;

  /** `id` is its number in the names of its files. */
  constructor(private readonly id: number) {
    super();
    this.solid = true;
    this.on('press', this, () => this.sight.press());
    this.on('drag', this, (touch) => this.onDrag(touch));
    this.on('release', this, () => this.sight.release());
  }

  /** Comes onto the stage as soon as its files are there, however late that is. */
  show() {
    const { id } = this;
    this.isWanted = true;
    ResLoader.load(landFiles(id), {
      priority: 0,
      patience: 'always',
      done: () => {
        const data = ResLoader.getRes<ArrayBuffer>(dataFile(id));
        if (!this.isWanted || this.parent || !data) return;
        this.size = readSize(data);
        set(this.whole, { ...this.size, skin: smallPicture(id) });
        stage.add(this, 0);
        this.resize();
      },
    });
  }

  /** Off the stage. Tiles that are still to come leave the line to others. */
  hide() {
    this.isWanted = false;
    this.remove();
    for (const { skin } of this.tiles.values()) if (ResLoader.isComing(skin)) ResLoader.clearAndUnloadRes(skin);
  }

  /** Brings a point into the middle, now or when the land is there. */
  watch(x: number, y: number) {
    this.sight.watch(x, y);
    this.look();
  }

  /** It fills the screen, also above and below what panels take of it. */
  resize() {
    if (!this.parent) return;
    const view = { width: Global.STAGE_WIGTH, height: stage.height };
    set<Node>(this, { y: -stage.y, ...view });
    this.sight.fit(this.size, view);
    this.look();
  }

  private onDrag(touch: Touch) {
    const [byX, byY] = [touch.x - touch.startX, touch.y - touch.startY];
    // A town under the finger was not meant.
    if (Math.hypot(byX, byY) >= DRAG_START) touch.dragged = true;
    this.sight.drag(byX, byY);
    this.look();
  }

  protected override onEnable() {
    eachFrame(this, 'glide', (ms) => {
      if (this.sight.update(ms)) this.look();
    });
  }
  protected override onDisable() {
    stop(this, 'glide');
    this.sight.stop();
  }

  private look() {
    const { sight, land, size, width, height } = this;
    if (!this.parent) return;
    land.x = -sight.x;
    land.y = -sight.y;
    this.air.x = -sight.x * HIGH;
    this.air.y = -sight.y * HIGH;
    const { children } = this.content;
    for (let i = 0; i < children.length; i++) {
      const { x, y } = children[i];
      children[i].active = isAround(x - sight.x, width) && isAround(y - sight.y, height);
    }
    this.showTiles(
      firstTile(sight.y),
      lastTile(sight.y + height, size.height),
      firstTile(sight.x),
      lastTile(sight.x + width, size.width),
    );
  }

  /** Those that nobody sees leave the stage, and their memory to others when that is needed. */
  private showTiles(top: number, bottom: number, left: number, right: number) {
    const window = ((top * MOST + bottom) * MOST + left) * MOST + right;
    if (window === this.window) return;
    this.window = window;
    for (const tile of this.tiles.values()) tile.active = false;
    for (let row = top; row <= bottom; row++) {
      for (let column = left; column <= right; column++) this.tileAt(row, column).active = true;
    }
  }

  private tileAt(row: number, column: number) {
    const place = placeOf(row, column);
    let tile = this.tiles.get(place);
    if (!tile) {
      const skin = `${folderOf(this.id)}${row}_${column}.jpg`;
      tile = this.ground.add(set(new Image(), { skin, x: column * TILE, y: row * TILE, width: TILE, height: TILE }));
      this.tiles.set(place, tile);
    }
    return tile;
  }
}
