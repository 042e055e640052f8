import { SoundManager } from '../../base/SoundManager';
import { clock, randomInt } from '../../engine/clock';
import { List } from '../../engine/controls/List';
import { guard } from '../../engine/errors';
import type { Node } from '../../engine/Node';
import { RapidItem } from './RapidItem';

const SLIDE_SOUNDS = ['slide1', 'slide2', 'slide3'];
/** Milliseconds between two of them, however fast the rows slide by. */
const BETWEEN_SOUNDS = 100;

/**
 * The list of nearly all panels: `this.ui.goods.show(this.goods, (row, item) => { row.price.text = item.price; })`. It
 * shows thousands of items with the few rows that are in sight.
 *
 * - Other items in the same places: `show` again; from the beginning: `show(items, fill, 'top')`.
 * - One item has changed: `refreshItem(index)` or `updateItemData(item)`.
 * - Parts that lie on a `layer` of the row are drawn above the other parts of all rows.
 */
export class ScrollViewRoll<Row extends Node = Node> extends List<Row> {
  /** Rows that slide by can be heard. */
  isPlaySound = true;
  /** Takes off a row what belongs to its item alone, such as an effect. */
  onHide?: (row: Row) => void;
  private readonly parts = new Map<Row, readonly RapidItem[]>();
  /** Where it was when a row slid by, and when that was heard. */
  private lastRow = 0;
  private lastSound = Number.NEGATIVE_INFINITY;

  /** Without `fill` the parts of a row show its item by themselves. */
  override show<Item>(
    items: readonly Item[],
    fill?: (row: Row, item: Item, index: number) => void,
    from?: 'top' | 'bottom',
  ) {
    super.show(items, (row: Row, item: Item, index) => {
      for (const part of this.partsOf(row)) part.onShow(item, index);
      fill?.(row, item, index);
    });
    if (from === 'top') this.toTop();
    if (from === 'bottom') this.toBottom();
  }

  toBottom() {
    this.scrollTo(this.endX, this.endY);
  }

  updateItemData(item: unknown) {
    this.refreshItem(this.items.indexOf(item));
  }

  /** The row of an item, as long as it is in sight. */
  getItemByData(item: unknown): Row | undefined {
    return this.rowOf(this.items.indexOf(item));
  }

  protected override onRowFree(row: Row) {
    for (const part of this.partsOf(row)) guard(hide, part);
    if (this.onHide) guard(this.onHide, row);
  }

  protected override onScroll() {
    super.onScroll();
    const place = this.scrollX + this.scrollY;
    const row = this.direction === 'horizontal' ? this.cellWidth : this.cellHeight;
    if (Math.abs(place - this.lastRow) < (row || 100) / 2) return;
    this.lastRow = place;
    if (!this.isPlaySound || !this.isMoving || clock.time - this.lastSound < BETWEEN_SOUNDS) return;
    this.lastSound = clock.time;
    SoundManager.playUISound(SLIDE_SOUNDS[randomInt(0, 2)]);
  }

  private partsOf(row: Row) {
    let parts = this.parts.get(row);
    if (!parts) {
      parts = rapidItemsIn(row);
      this.parts.set(row, parts);
    }
    return parts;
  }
}

const hide = (part: RapidItem) => part.onHide();

function rapidItemsIn(node: Node): RapidItem[] {
  const own = node.component(RapidItem);
  return [...(own ? [own] : []), ...node.children.flatMap(rapidItemsIn)];
}
