import type { MapDataReader } from './MapDataReader';
import { PathNode } from './PathNode';

const WALKABLE = 1;
const dx = [-1, 0, 1, 0];
const dy = [0, -1, 0, 1];
const straightCost = 1;

/** A way over the map: the columns and rows of its cells by turns, without the one where it begins. */
export type Route = readonly number[];

const distance = (a: PathNode, b: PathNode) => (Math.abs(a.col - b.col) + Math.abs(a.row - b.row)) * straightCost;

/** Where one can walk on a map, and the ways there. Each map has one of its own. */
export class AStar {
  readonly mapCol: number;
  readonly mapRow: number;
  /** By column, then by row. */
  readonly dataVector: readonly (readonly PathNode[])[];
  private OPEN: PathNode[] = [];
  private CLOSED: PathNode[] = [];
  /** Those in either list. */
  private readonly reached = new Set<PathNode>();

  /** From the beginning of a map file. The reader goes on behind what it has taken. */
  constructor(reader: MapDataReader) {
    reader.recvBufOffset = 0;
    this.mapCol = reader.readShort();
    this.mapRow = reader.readShort();
    this.dataVector = Array.from({ length: this.mapCol }, (_, col) =>
      Array.from({ length: this.mapRow }, (_, row) => {
        const node = new PathNode(col, row);
        node.isGround = node.walkable = reader.readShort() === WALKABLE;
        return node;
      }),
    );
  }

  isBlock(col: number, row: number) {
    return !this.nodeAt(col, row)?.walkable;
  }

  setBlock(col: number, row: number, isBlocked: boolean) {
    const node = this.nodeAt(col, row);
    if (node) node.walkable = !isBlocked;
  }

  /** Nothing stands there any more: the cell is what the map says. */
  freeBlock(col: number, row: number) {
    const node = this.nodeAt(col, row);
    if (node) node.walkable = node.isGround;
  }

  /**
   * The way to a cell, or beside it if nobody can stand there. Empty for whoever can't get nearer; nothing where no way leads
   * close to it.
   */
  find(startCol: number, startRow: number, endCol: number, endRow: number): Route | undefined {
    const start = this.nodeAt(startCol, startRow);
    const end = this.nodeAt(endCol, endRow);
    if (!start || !end) return undefined;
    if (this.search(start, end)) return routeTo(end, start);
    const near = this.getNearNode(start, end);
    if (Math.abs(near.col - end.col) >= 2 || Math.abs(near.row - end.row) >= 2) return undefined;
    this.search(start, near);
    return routeTo(near, start);
  }

  private nodeAt(col: number, row: number): PathNode | undefined {
    return this.dataVector[col]?.[row];
  }

  /** False when everything that can be reached was looked at in vain. */
  private search(start: PathNode, end: PathNode): boolean {
    this.OPEN = [];
    this.CLOSED = [];
    this.reached.clear();
    start.g = 0;
    start.h = start.f = distance(start, end);
    start.parent = null;
    let current: PathNode | undefined = start;
    while (current && current !== end) {
      this.lookAround(current, end);
      // The start is not in the lists until it was looked at: a way back to it is found, and never shorter.
      this.CLOSED.push(current);
      this.reached.add(current);
      this.sortOpen();
      current = this.OPEN.shift();
    }
    return current === end;
  }

  private lookAround(current: PathNode, end: PathNode) {
    for (let i = 0; i < dx.length; i++) {
      const node = this.nodeAt(current.col + dx[i], current.row + dy[i]);
      if (!node?.walkable) continue;
      const g = current.g + straightCost * node.costMultiplier;
      const h = distance(node, end);
      const isKnown = this.reached.has(node);
      if (isKnown && node.f <= g + h) continue;
      node.g = g;
      node.h = h;
      node.f = g + h;
      node.parent = current;
      if (isKnown) continue;
      this.OPEN.push(node);
      this.reached.add(node);
    }
  }

  /**
   * Everything that is greater changes places with each smaller one behind it. Where equal ones come to lie decides on the
   * shape of the ways, so no other order will do. What is sorted already need only be compared with the rest.
   */
  private sortOpen() {
    const { OPEN } = this;
    let sorted = 1;
    while (sorted < OPEN.length && OPEN[sorted - 1].f <= OPEN[sorted].f) sorted++;
    for (let i = 0; i < OPEN.length; i++) {
      for (let j = Math.max(i + 1, sorted); j < OPEN.length; j++) {
        if (OPEN[i].f <= OPEN[j].f) continue;
        const greater = OPEN[i];
        OPEN[i] = OPEN[j];
        OPEN[j] = greater;
      }
    }
  }

  /** Of all that can be reached the nearest to the end, and of those the nearest to the start. */
  private getNearNode(start: PathNode, end: PathNode): PathNode {
    const least = Math.min(...this.CLOSED.map(({ h }) => h));
    const nearest = this.CLOSED.filter((node) => distance(node, end) === least);
    return nearest.reduce((best, node) => (distance(node, start) < distance(best, start) ? node : best));
  }
}

function routeTo(end: PathNode, start: PathNode): Route {
  const cells: number[] = [];
  for (let node: PathNode | null = end; node && node !== start; node = node.parent) cells.unshift(node.col, node.row);
  return cells;
}
