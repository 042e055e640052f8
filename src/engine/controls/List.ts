import { guard } from '../errors';
import type { Node } from '../Node';
import { CellWindow, columnsIn } from './CellWindow';
import { ScrollPanel } from './ScrollPanel';

interface Cell<Row> {
  row: Row;
  /** The item that the row shows, or -1. */
  index: number;
  /** It has come into sight, and still shows what it had before. */
  isOld: boolean;
}

const USUAL_SIZE = 100;
const isFree = (cell: Cell<unknown>) => cell.index < 0;

type Render<Row, Item> = (row: Row, item: Item, index: number) => void;

/**
 * Shows any number of items in rows that are all built alike. Only the rows in sight exist; they are filled anew as they
 * come round. Lines fill up with `columns` rows; a list with the direction 'horizontal' has them one below the other and
 * goes on to the right.
 */
export class List<Row extends Node = Node> extends ScrollPanel {
  /** Builds an empty row. Scenes set it to their template. */
  makeRow!: () => Row;
  /** Rows side by side; 0 for as many as fit. */
  columns = 1;
  /** Of one row; 0 for the size that it is built with. */
  cellWidth = 0;
  cellHeight = 0;
  /** Between rows. With a negative one they overlap, later ones on top. */
  spacingX = 0;
  spacingY = 0;
  paddingTop = 0;
  paddingBottom = 0;
  paddingLeft = 0;
  paddingRight = 0;
  /** Gives rows heights of their own, or widths in a horizontal list. */
  sizeOf?: (index: number) => number;

  private _items: readonly unknown[] = [];
  private _selected = -1;
  private render?: Render<Row, never>;
  private readonly cells: Cell<Row>[] = [];
  private readonly window = new CellWindow({
    enter: (index) => this.enter(index),
    leave: (index) => this.leave(index),
  });
  private arranging = false;
  private _beginsAnew = false;

  get items() {
    return this._items;
  }

  /** Shows these items and stays where it is scrolled to, unless they are about something else. */
  show<Item>(items: readonly Item[], render: Render<Row, Item>) {
    this._items = items;
    this.render = render;
    this.refresh();
  }

  clear() {
    this._items = [];
    this.refresh();
  }

  /** No row is filled before it has its new items. */
  override beginAnew() {
    this.stop();
    this._beginsAnew = true;
  }
  get beginsAnew() {
    return this._beginsAnew;
  }

  /** Places and fills all rows anew. */
  refresh() {
    if (this._beginsAnew) {
      this._beginsAnew = false;
      this.arranging = true;
      this.toTop();
      this.arranging = false;
    }
    this.arrange();
    for (const cell of this.cells) if (cell.index in this._items) this.fill(cell);
  }

  refreshItem(index: number) {
    const cell = this._beginsAnew ? undefined : this.cellOf(index);
    if (cell) this.fill(cell);
  }

  /** As a finger does: 'choose' tells of it. */
  choose(index: number) {
    const isOther = index !== this._selected;
    this.selected = index;
    this.emit(isOther ? 'choose' : 'again');
  }

  /** The chosen item, or -1. The rows of the old and the new one are filled anew. What code selects nobody hears of. */
  get selected() {
    return this._selected;
  }
  set selected(index) {
    if (index === this._selected) return;
    const before = this._selected;
    this._selected = index;
    this.refreshItem(before);
    this.refreshItem(index);
  }

  /** The row that shows an item, as long as it is in sight. */
  rowOf(index: number): Row | undefined {
    return this.cellOf(index)?.row;
  }

  /** The rows in sight, in the order of their items. */
  get rows(): Row[] {
    const rows: Row[] = [];
    for (let index = this.window.first; index < this.window.end; index++) {
      const row = this.rowOf(index);
      if (row) rows.push(row);
    }
    return rows;
  }

  /** The item at the top edge, or at the left one of a horizontal list. */
  get firstVisible() {
    return this.window.cellAt(this.isSideways ? this.scrollX : this.scrollY);
  }

  /** Brings an item to that edge, as far as the content goes. 2.5 is the middle of the third row. */
  scrollToItem(index: number, ms = 0) {
    const place = this.window.placeOf(index);
    this.scrollTo(this.isSideways ? place : 0, this.isSideways ? 0 : place, ms);
  }

  /** A row does not show its item any more. */
  protected onRowFree?(row: Row): void;

  protected override onResize() {
    super.onResize();
    if (!this.render) return;
    this.arrange();
    // There may be room for more now.
    for (const cell of this.cells) if (cell.isOld && cell.index in this._items) this.fill(cell);
  }
  protected override onScroll() {
    this.look();
  }

  private get isSideways() {
    return this.direction === 'horizontal';
  }

  private arrange() {
    // Its own size may follow from the content's, which is set here.
    if (this.arranging) return;
    this.arranging = true;
    const { content, window, isSideways: sideways } = this;
    const count = this._items.length;
    const sample = count && !(this.cellWidth && this.cellHeight) ? (this.cells[0] ?? this.addCell()).row : undefined;
    // Pictures that are still to come give no size, and rows without one would all be in sight.
    const cellWidth = this.cellWidth || sample?.width || USUAL_SIZE;
    const cellHeight = this.cellHeight || sample?.height || USUAL_SIZE;
    const { spacingX, spacingY, paddingTop, paddingBottom, paddingLeft, paddingRight } = this;
    const columns =
      this.columns ||
      (sideways
        ? columnsIn(this.height - paddingTop - paddingBottom, cellHeight, spacingY)
        : columnsIn(this.width - paddingLeft - paddingRight, cellWidth, spacingX));
    window.arrange(
      count,
      {
        sideways,
        columns,
        cellWidth,
        cellHeight,
        spacingX,
        spacingY,
        paddingTop,
        paddingBottom,
        paddingLeft,
        paddingRight,
      },
      this.sizeOf,
    );
    content.width = window.width;
    content.height = window.height;
    this.look();
    for (const cell of this.cells) {
      const isSeen = cell.index >= window.first && cell.index < window.end;
      if (!isSeen) this.free(cell);
      if (cell.index < 0) cell.row.active = false;
      else this.seat(cell);
    }
    this.arranging = false;
  }

  private look() {
    const from = this.isSideways ? this.scrollX : this.scrollY;
    this.window.look(from, from + (this.isSideways ? this.width : this.height));
  }

  private enter(index: number) {
    const cell = this.cellOf(index) ?? this.cells.find(isFree) ?? this.addCell();
    cell.index = index;
    cell.isOld = true;
    cell.row.active = true;
    if (this.arranging) return;
    this.seat(cell);
    this.fill(cell);
  }

  private leave(index: number) {
    const cell = this.cellOf(index);
    if (cell) this.free(cell);
  }

  /** A row that was lifted elsewhere keeps its item until it is back. */
  private free(cell: Cell<Row>) {
    if (cell.row.parent !== this.content) return;
    if (cell.index >= 0) this.onRowFree?.(cell.row);
    cell.index = -1;
  }

  private seat({ row, index }: Cell<Row>) {
    if (row.parent !== this.content) return;
    row.x = this.window.x(index);
    row.y = this.window.y(index);
    if (this.spacingX < 0 || this.spacingY < 0) row.zOrder = index;
  }

  private readonly fill = (cell: Cell<Row>) => {
    cell.isOld = false;
    cell.row.about = this._items[cell.index];
    guard(this.fillRow, cell);
  };
  private readonly fillRow = ({ row, index }: Cell<Row>) => this.render?.(row, this._items[index] as never, index);

  private cellOf(index: number): Cell<Row> | undefined {
    if (index < 0) return undefined;
    for (const cell of this.cells) if (cell.index === index) return cell;
    return undefined;
  }

  private addCell(): Cell<Row> {
    const cell: Cell<Row> = { row: this.content.add(this.makeRow()), index: -1, isOld: true };
    cell.row.on('tap', cell, () => this.choose(cell.index));
    this.cells.push(cell);
    return cell;
  }
}
