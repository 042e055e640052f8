import { SoundManager } from '../../base/SoundManager';
import { onLongPress } from '../../engine/controls/gestures';
import { set } from '../../engine/set';
import { type ItemPart, RapidItem } from '../../uikit/scroll/RapidItem';
import { Cell } from './Cell';
import { CELL_SIZE, cellLooks } from './cellRules';
import type { GridData } from './GridData';
import { GridDataFactory, type Thing } from './GridDataFactory';

type OnTap = (data: Thing | GridData | undefined, index: number) => void;

/** One of the five layers of which a cell can be built. It waits in a pool until a list or a row takes it. */
export abstract class GridPart extends Cell implements ItemPart {
  /** Which of the five. */
  abstract readonly kind: string;
  /** Place of the thing in its list. */
  itemIndex = -1;
  clickCallFun?: OnTap;
  /** How long a press lasts until it is a long one. */
  longTime = 1000;

  constructor() {
    super();
    this.attach(new RapidItem());
  }

  protected override get look() {
    return cellLooks.inParts;
  }

  /** A record, or display data. */
  setItemModuleInfo(thing?: Thing | GridData, index = -1) {
    this.itemIndex = index;
    if (GridDataFactory.isThing(thing)) super.setItemData(thing);
    else this.setData(thing);
  }
  override setItemData(thing?: Thing, index = -1) {
    this.setItemModuleInfo(thing, index);
  }

  // For lists that tell their parts what to show

  onShow(thing: unknown, index: number) {
    this.setItemModuleInfo(thing as Thing, index);
  }
  onHide() {
    this.setGray(false);
    this.setClickCallFun();
  }

  /** Runs on a tap, with what the part shows. */
  setClickCallFun(run?: OnTap) {
    this.clickCallFun = run;
    if (run) this.on('tap', this, () => this.tapped());
    else this.off('tap', this);
  }
  private tapped() {
    SoundManager.playOnClickSound();
    this.clickCallFun?.(this.getData(), this.itemIndex);
  }

  setLongClickCallFun(run: OnTap) {
    onLongPress(this, this.longTime, () => run(this.getData(), this.itemIndex));
  }

  /** For whoever has several kinds of parts in hand: runs an operation on those that have it. */
  setFunctionData(operation: string, ...args: unknown[]) {
    const run = (this as unknown as Record<string, unknown>)[operation];
    if (typeof run === 'function') run.apply(this, args);
    else console.warn(`${this.kind}方法未定义：${operation}`);
  }

  /** As new, but with the types that it had. */
  resetItemModule() {
    this.clear();
    this.setGray(false);
    this.setItemModuleInfo();
    this.setClickCallFun();
    this.setType(this.getType());
    set<GridPart>(this, fresh);
  }
}

const fresh = {
  x: 0,
  y: 0,
  width: CELL_SIZE,
  height: CELL_SIZE,
  pivotX: 0,
  pivotY: 0,
  scale: 1,
  rotation: 0,
  alpha: 1,
  zOrder: 0,
  visible: true,
  longTime: 1000,
};
