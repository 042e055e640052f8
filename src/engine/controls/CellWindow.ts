/** How the cells of a scrolled grid lie. Cells fill a line, then the next one; lines follow each other as one scrolls. */
export interface CellLayout {
  /** Lines are columns, and one scrolls sideways. */
  sideways: boolean;
  /** Cells in a line. */
  columns: number;
  cellWidth: number;
  cellHeight: number;
  spacingX: number;
  spacingY: number;
  paddingTop: number;
  paddingBottom: number;
  paddingLeft: number;
  paddingRight: number;
}

/** What becomes visible and what does not any more. Nothing else of a long list needs to exist. */
interface CellEvents {
  enter(index: number): void;
  leave(index: number): void;
}

/** As many cells as fit beside each other, at least one. */
export const columnsIn = (room: number, cell: number, spacing: number) =>
  Math.max(1, Math.floor((room + spacing) / (cell + spacing || 1)));

/**
 * Says which cells of a grid lie in the visible part. Knows no display: a list puts a row there, another may spread the
 * parts of a cell over several layers.
 */
export class CellWindow {
  /** The visible cells: from the first one up to, but without, the end. */
  first = 0;
  end = 0;
  width = 0;
  height = 0;
  private count = 0;
  private layout!: CellLayout;
  /** Where each line begins; one more for the end of the last. */
  private readonly starts: number[] = [];
  private lines = 0;
  private spacing = 0;
  private padding = 0;
  /** As many lines as were visible at once. The window keeps that size, so that rows go round instead of coming and going. */
  private most = 0;

  constructor(private readonly events: CellEvents) {}

  /** `sizeOf` gives cells their own size in the direction of scrolling; a line is as long as its longest cell. */
  arrange(count: number, layout: CellLayout, sizeOf?: (index: number) => number) {
    const { sideways, columns, cellWidth, cellHeight, spacingX, spacingY } = layout;
    const { paddingTop, paddingBottom, paddingLeft, paddingRight } = layout;
    const { starts } = this;
    this.layout = layout;
    this.count = count;
    this.lines = Math.ceil(count / columns);
    this.spacing = sideways ? spacingX : spacingY;
    this.padding = sideways ? paddingLeft : paddingTop;
    this.most = 0;
    const size = sideways ? cellWidth : cellHeight;
    starts.length = 0;
    starts.push(this.padding);
    for (let line = 0; line < this.lines; line++) {
      let longest = sizeOf ? 0 : size;
      if (sizeOf) {
        const end = Math.min((line + 1) * columns, count);
        for (let index = line * columns; index < end; index++) longest = Math.max(longest, sizeOf(index));
      }
      starts.push(starts[line] + longest + this.spacing);
    }
    const along = starts[this.lines] - (this.lines ? this.spacing : 0);
    const across = Math.min(count, columns);
    this.width = sideways
      ? along + paddingRight
      : paddingLeft + across * (cellWidth + spacingX) - (across ? spacingX : 0) + paddingRight;
    this.height = sideways
      ? paddingTop + across * (cellHeight + spacingY) - (across ? spacingY : 0) + paddingBottom
      : along + paddingBottom;
  }

  /** Shows what lies between two places. */
  look(from: number, to: number) {
    let first = this.lineAt(from);
    let end = first;
    while (end < this.lines && this.starts[end] < to) end++;
    this.most = Math.max(this.most, end - first);
    end = Math.min(first + this.most, this.lines);
    first = Math.max(end - this.most, 0);
    this.change(first * this.layout.columns, Math.min(end * this.layout.columns, this.count));
  }

  x(index: number) {
    const { sideways, columns, cellWidth, spacingX, paddingLeft } = this.layout;
    if (sideways) return this.starts[Math.floor(index / columns)];
    return paddingLeft + (index % columns) * (cellWidth + spacingX);
  }

  y(index: number) {
    const { sideways, columns, cellHeight, spacingY, paddingTop } = this.layout;
    if (!sideways) return this.starts[Math.floor(index / columns)];
    return paddingTop + (index % columns) * (cellHeight + spacingY);
  }

  /** Where to scroll so that a cell stands at the edge. In a single column half cells count too. */
  placeOf(index: number) {
    const { columns } = this.layout;
    const line = Math.min(Math.max(columns > 1 ? Math.floor(index / columns) : index, 0), this.lines);
    const whole = Math.min(Math.floor(line), Math.max(this.lines - 1, 0));
    const length = this.lines ? this.starts[whole + 1] - this.starts[whole] : 0;
    return this.starts[whole] + (line - whole) * length - this.padding;
  }

  /** The first cell that a place at the edge leaves in sight. */
  cellAt(place: number) {
    return Math.min(this.lineAt(place) * this.layout.columns, Math.max(this.count - 1, 0));
  }

  /** The first line that ends after a place. */
  private lineAt(place: number) {
    let low = 0;
    let high = this.lines;
    while (low < high) {
      const middle = (low + high) >> 1;
      if (this.starts[middle + 1] - this.spacing > place) high = middle;
      else low = middle + 1;
    }
    return low;
  }

  private change(first: number, end: number) {
    const { first: oldFirst, end: oldEnd, events } = this;
    if (first === oldFirst && end === oldEnd) return;
    this.first = first;
    this.end = end;
    for (let index = oldFirst; index < oldEnd; index++) if (index < first || index >= end) events.leave(index);
    for (let index = first; index < end; index++) if (index < oldFirst || index >= oldEnd) events.enter(index);
  }
}
