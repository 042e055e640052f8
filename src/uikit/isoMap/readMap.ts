import { AStar } from './AStar';
import { MapDataReader } from './MapDataReader';

/** Something that the map's maker has put on a cell. */
interface MapThing {
  /** Also its picture's number. */
  id: number;
  /** Lies flat on the ground if this is 0. */
  block: number;
  /** Where its picture begins, in the measure of whoever made the map. */
  px: number;
  py: number;
  layer: number;
}

export interface MapCell {
  col: number;
  row: number;
  /** The number of its ground; 0 for none. */
  ground: number;
  thing?: MapThing;
}

export interface MapFile {
  cols: number;
  rows: number;
  grid: AStar;
  /** In the order in which they are drawn. */
  cells: readonly MapCell[];
}

export const mapFile = (id: number) => `res/cave/data/${id}.bin`;
export const mapPicture = (id: number) => `res/cave/img/${id}.png`;
/** The pictures of one map on one sheet. Publishers may do without it. */
export const mapSheet = (id: number) => `res/cave/img/${id}.atlas`;

/** Throws a `RangeError` if the file ends too early. */
export function readMap(bytes: ArrayBuffer | Uint8Array): MapFile {
  const reader = new MapDataReader(bytes);
  const grid = new AStar(reader);
  const { mapCol: cols, mapRow: rows } = grid;
  const things = new Map<number, MapThing>();
  for (let left = reader.readShort(); left > 0; left--) {
    const [id, , , , , px, py, block, layer] = Array.from({ length: 9 }, () => reader.readInt());
    things.set(id, { id, px, py, block, layer });
  }
  const cells: MapCell[] = [];
  for (let col = 0; col < cols; col++) {
    for (let row = 0; row < rows; row++) {
      const ground = reader.readInt();
      const thing = reader.readInt();
      if (thing) reader.readByte();
      cells.push({ col, row, ground, thing: things.get(thing) });
    }
  }
  return { cols, rows, grid, cells };
}
