import { GridType } from '../../data/GridPreset';
import { Node } from '../../engine/Node';
import { HeroBriefInfo } from '../../net/records';
import { ink } from '../../uikit/kit/colours';
import { addCell, type CellParts, fillCell } from '../cells/cellOfParts';
import type { TextLook } from '../cells/cellRules';
import type { BarLook } from '../cells/faces/progress';
import type { GridData } from '../cells/GridData';
import type { Thing } from '../cells/GridDataFactory';
import { GridPartPool } from '../cells/GridPartPool';

/** Between two cells. */
const GAP = 18;
/** Between the last cell and the edge of what holds the row. */
const EDGE = 20;
const BELOW_BAR = 142;
/** Among the marks that servers give. */
const DOUBLE = 2;
const { GRID_TYPE5, GRID_TYPE7 } = GridType;

/**
 * A row of cells: `ui.rewards.setDatas(task.rewards)`. What is set on it holds from the next row on. It is empty when it
 * comes back to the stage, so panels fill it whenever they show.
 */
export class LineGrids extends Node {
  /** What the cells show: a preset, or types added up. */
  type = 0;
  /** More room between the cells, or less. */
  spaceX = 0;
  /** When there are more than fit into it, they get smaller. With 0, a row in the middle keeps to what holds it. */
  room = 0;
  /** What it had before it got smaller; 0 while it is as large as it shall be. */
  private fullScale = 0;
  private cells: CellParts[] = [];
  private tapped?: (index: number) => void;
  private middleX = -1;
  private marked: ReadonlyMap<number, string> = new Map();
  /** How they look below heroes, if they are shown there. */
  private counts?: TextLook;
  private names?: TextLook;
  private isClaimed = false;
  private bar?: BarLook;
  private greysMissing = false;

  setGridType(type: number) {
    this.type = type;
  }
  setSpaceX(space: number) {
    this.spaceX = space;
  }
  /** Runs on a tap, with the place of the cell. */
  setGridClick(run?: (index: number) => void) {
    this.tapped = run;
  }
  /** Where in its parent the middle of the row is; -1 leaves it where it stands. */
  setCenterX(x: number) {
    this.middleX = x;
  }
  /** Marks these items as a good buy, or as twice as many as usual. */
  setLRIcons(items: readonly { itemID: number; jiaoBiao?: number }[], on = false) {
    this.setCorners(
      new Map(on ? items.map(({ itemID, jiaoBiao }) => [itemID, jiaoBiao === DOUBLE ? '双倍' : '超值']) : []),
    );
  }
  /** Words at the corners of items, by their ids. */
  setCorners(words: ReadonlyMap<number, string>) {
    this.marked = words;
  }
  /** Below heroes, how many there are ... */
  setBottomText(on: boolean, color = '#000000', align: TextLook['align'] = 'center') {
    this.counts = on ? { color, align, fontSize: 22 } : undefined;
  }
  /** ... or rather who they are. */
  setBottomName(on: boolean, color: string = ink, align: TextLook['align'] = 'center', fontSize = 22) {
    this.names = on ? { color, align, fontSize } : undefined;
  }
  /** All of it was claimed already. */
  setGetVis(on = false) {
    this.isClaimed = on;
  }
  /** How the health of heroes looks. */
  setExpSkin(barSkin: string, skin: string) {
    this.bar = { barSkin, skin };
  }
  /** Heroes that the player lacks are grey. */
  setSingleGray(on = false) {
    this.greysMissing = on;
  }

  setDatas(things: readonly (Thing | GridData)[] = []) {
    const { cells } = this;
    while (cells.length > things.length) for (const part of cells.pop()!) GridPartPool.recycleItemModule(part);
    while (cells.length < things.length) cells.push(addCell(this));
    for (const [i, thing] of things.entries()) this.fill(cells[i], thing, i);
    const last = cells.at(-1)?.[0];
    this.width = last ? last.x + last.width : 0;
    this.fit();
    if (this.middleX !== -1) this.x = this.middleX - (this.width * this.scaleX) / 2;
  }

  private fit() {
    const room = this.room || this.roomAround();
    const full = this.fullScale || this.scaleX;
    const isTooLong = room > 0 && this.width * full > room;
    if (isTooLong) this.scale = room / this.width;
    else if (this.fullScale) this.scale = full;
    this.fullScale = isTooLong ? full : 0;
  }
  private roomAround() {
    const { parent, middleX } = this;
    return parent?.hasOwnWidth && middleX !== -1 ? 2 * (Math.min(middleX, parent.width - middleX) - EDGE) : 0;
  }

  /** The five parts of a cell. */
  getItemListByIndex(index = 0): CellParts | [] {
    return this.cells[index] ?? [];
  }

  setChoose(on: boolean) {
    for (const [, , info] of this.cells) info.setChoose(on);
  }
  setGray(on: boolean) {
    for (const part of this.cells.flat()) part.setGray(on);
  }

  /** The parts go to whoever needs them next. */
  clear() {
    this.cells = [];
    GridPartPool.recycleAllItemModule(this);
  }
  protected override onDisable() {
    this.clear();
  }

  private fill(parts: CellParts, thing: Thing | GridData, index: number) {
    const [bg, , info, label] = parts;
    const { type, tapped, bar, names } = this;
    const below = names ?? this.counts;
    fillCell(parts, thing, type, index);
    bg.setClickCallFun(tapped && (() => tapped(index)));
    info.setGet(this.isClaimed);
    const hero = thing instanceof HeroBriefInfo ? thing : undefined;
    const hasBar = (type & (GRID_TYPE5 | GRID_TYPE7)) !== 0;
    if (hero && bar && hasBar) info.setExp1(hero.hp, hero.hpMax, bar);
    if (hero && below) {
      const text = names ? hero.name : `x${hero.cnt}`;
      label.setOverBottomText(text, below.color, below.align, hasBar ? { ...below, y: BELOW_BAR } : below);
    }
    const mark = 'id' in thing && this.marked.get(thing.id);
    if (mark) {
      info.setLeftCorner(true);
      label.setLeftCorner(mark);
    }
    const isMissing = this.greysMissing && hero?.isget === 0;
    for (const part of parts) {
      part.x = (part.width + this.spaceX + GAP) * index;
      part.setGray(isMissing);
    }
  }
}
