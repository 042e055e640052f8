import { beforeEach, describe, expect, test, vi } from 'vitest';
import { mapBytes } from '../../../art/isoMap/file';
import { Plan } from '../../../art/isoMap/plan';
import { memorySource } from '../../../test/source';
import { step } from '../../../test/time';
import { Global } from '../../base/Global';
import { onError } from '../../engine/errors';
import type { Point } from '../../engine/Place';
import { set } from '../../engine/set';
import { setSource } from '../../engine/source';
import { stage } from '../../engine/stage';
import { resetStores } from '../../engine/store';
import { AStar } from './AStar';
import { IsoObject } from './IsoObject';
import { IsoTileMap } from './IsoTileMap';
import { isoCenter, pointToGrid } from './isoTile';
import { MapDataReader } from './MapDataReader';
import { readMap } from './readMap';

/** A map without pictures. Its last cell may have a thing, which stands 10 pixels to the right and 20 above the cell's middle. */
function fileOf(text: string, thing = 0) {
  const plan = new Plan(text);
  const cells = plan.cells().map((_, i, all) => ({ ground: 1, thing: i === all.length - 1 ? thing : 0 }));
  return mapBytes(plan, thing ? [{ id: thing, x: 10, y: -20 }] : [], cells);
}
const square = (size: number) => Array(size).fill('.'.repeat(size)).join('\n');
const gridOf = (text: string) => new AStar(new MapDataReader(fileOf(text)));

describe('a map file', () => {
  test('has a byte more for each cell on which something stands', () => {
    const { cols, rows, grid, cells } = readMap(fileOf('..~\n.~.', 7));
    expect([cols, rows, grid.isBlock(2, 0), grid.isBlock(1, 0), grid.isBlock(0, 2)]).toEqual([3, 2, true, false, true]);
    expect(cells.map(({ thing }) => thing?.id)).toEqual([undefined, undefined, undefined, undefined, undefined, 7]);
  });

  test('that is cut off is no map', () => {
    expect(() => readMap(fileOf(square(3), 7).slice(0, -1))).toThrow(RangeError);
  });

  test('may hold texts', () => {
    const reader = new MapDataReader(Uint8Array.of(0, 6, 0xe4, 0xb8, 0xad, 0x41, 0xc3, 0xa9, 9));
    expect([reader.readString(), reader.readByte()]).toEqual(['中Aé', 9]);
  });
});

describe('ways', () => {
  test.each([
    [
      [0, 0, 3, 2],
      [1, 0, 2, 0, 3, 0, 3, 1, 3, 2],
    ],
    [
      [0, 0, 2, 2],
      [1, 0, 2, 0, 2, 1, 2, 2],
    ],
    [
      [5, 5, 2, 3],
      [4, 5, 3, 5, 2, 5, 2, 4, 2, 3],
    ],
    [[4, 4, 4, 4], []],
    [[0, 0, 10, 0], undefined],
  ] as const)('over open land: %j', ([col, row, toCol, toRow], way) => {
    expect(gridOf(square(10)).find(col, row, toCol, toRow)).toEqual(way);
  });

  test('end beside a place where nobody can stand, unless it is too far away', () => {
    const grid = gridOf(square(10));
    grid.setBlock(6, 5, true);
    expect(grid.find(5, 5, 6, 5)).toEqual([]);
    grid.freeBlock(6, 5);
    grid.setBlock(7, 5, true);
    expect(grid.find(5, 5, 7, 5)).toEqual([6, 5]);
    for (let row = 0; row < 10; row++) grid.setBlock(2, row, true);
    expect(grid.find(0, 0, 5, 0)).toBeUndefined();
  });
});

/** Whoever touched whom, in order. */
const touched: string[] = [];
class TestMap extends IsoTileMap {
  protected override readonly rules = { pace: 500, touchesAslant: false, shrinksTo: 0.9, tellsNearest: false };
  protected override touchObj(target: IsoObject, by: IsoObject) {
    touched.push(`${by.id}>${target.id}`);
  }
  put(id: number, col: number, row: number, how: Partial<IsoObject> = {}) {
    const one = set(new IsoObject(this), { id, ...how } as object);
    one.setGrid(col, row);
    if (id) this.addObj(one);
    else this.lead(one);
    return one;
  }
}

describe('on a map', () => {
  let map: TestMap;
  const failed = vi.fn();
  let number = 0;
  const load = (text: string) => {
    const bytes = new Uint8Array(fileOf(text)).buffer;
    const isMap = (url: string) => url.endsWith('.bin');
    setSource({ ...memorySource, bytes: async (url) => (isMap(url) ? bytes : memorySource.bytes(url)) });
    map.load(++number, { done() {}, failed });
    return step(50);
  };
  const tap = async (col: number, row: number) => {
    const { x, y } = map.centerOf(col, row);
    const { sightX, sightY } = map.camera;
    stage.pointer.press(x - sightX, y - sightY);
    stage.pointer.release(x - sightX, y - sightY);
    await step(0);
  };
  const placeOf = ({ col, row }: IsoObject) => [col, row];

  beforeEach(async () => {
    resetStores();
    touched.length = 0;
    Global.SIGHT_HEIGHT = 1280;
    map = stage.add(new TestMap());
    await load(square(30));
  });

  test('a tap leads the hero to a cell, and steps take the same time on slow phones', async () => {
    const hero = map.put(0, 14, 14);
    expect(pointToGrid(...(Object.values(isoCenter(9, 0, 10)) as [number, number]), 10)).toEqual({ col: 9, row: 0 });
    await tap(17, 14);
    // 70 pixels at a speed of 200, three times.
    await step(340);
    expect(placeOf(hero)).toEqual([15, 14]);
    stage.tick(200, 0);
    expect([placeOf(hero), hero.isWalking]).toEqual([[17, 14], false]);
  });

  test('the hero stops on what lies in wait, and others walk over it', async () => {
    map.put(0, 14, 14);
    map.put(5, 16, 14, { isTrigger: true });
    const guard = map.put(6, 15, 17);
    guard.route = [16, 17, 16, 16, 16, 15, 16, 14, 16, 13];
    await step(2000);
    expect([placeOf(guard), touched]).toEqual([[16, 13], []]);
    await tap(18, 14);
    await step(2000);
    expect([placeOf(map.hero!), touched]).toEqual([[16, 14], ['0>5']]);
  });

  test('whoever stands in the way is touched from beside, and leaves his cell as it was', async () => {
    const hero = map.put(0, 14, 14);
    map.put(7, 17, 14, { isBlocking: true });
    await tap(17, 14);
    await step(1000);
    expect([placeOf(hero), touched]).toEqual([[16, 14], ['0>7']]);
    // He stands there already.
    await tap(17, 14);
    expect(touched).toEqual(['0>7', '0>7']);
    map.put(8, 17, 14, { isBlocking: true });
    map.delObj(7);
    expect(map.grid.isBlock(17, 14)).toBe(true);
    map.delObj(8);
    expect(map.grid.isBlock(17, 14)).toBe(false);
  });

  test('a finger that moves more than 10 pixels moves the map instead', async () => {
    const hero = map.put(0, 14, 14);
    const { sightX } = map.camera;
    const drag = (far: number) => {
      stage.pointer.press(400, 600);
      stage.pointer.move(400 + far, 600);
      stage.pointer.release(400 + far, 600);
    };
    drag(11);
    expect([map.camera.sightX, hero.isWalking]).toEqual([sightX - 11, false]);
    drag(10);
    expect([map.camera.sightX, hero.isWalking]).toEqual([sightX - 11, true]);
  });

  test('whoever stands further down is drawn above others, also while he walks', async () => {
    const [first, second] = [map.put(1, 14, 14), map.put(2, 14, 15)];
    first.route = [15, 14, 15, 15, 15, 16];
    const isAbove = () => first.index > second.index;
    await step(0);
    expect(isAbove()).toBe(false);
    await step(1000);
    expect(isAbove()).toBe(true);
  });

  test('the view ends with the map, also on another one and on another screen', async () => {
    const { camera } = map;
    const look = ({ x, y }: Point) => {
      camera.watch({ x, y });
      return [camera.sightX, camera.sightY];
    };
    expect(look({ x: 0, y: 9999 })).toEqual([0, 30 * 63 - 1280]);
    Global.SIGHT_HEIGHT = 1500;
    camera.resize();
    expect(camera.sightY).toBe(30 * 63 - 1500);
    await load(square(4));
    // Narrower than the view.
    expect(look({ x: 0, y: 9999 })).toEqual([8 * 63 - 640, 4 * 63 - 1500]);
  });

  test('a broken file leaves an empty map, and of two loads the last one counts', async () => {
    const errors: unknown[] = [];
    onError((error) => errors.push(error));
    const cut = async (url: string) => (url.endsWith('.bin') ? new ArrayBuffer(3) : memorySource.bytes(url));
    setSource({ ...memorySource, bytes: cut });
    const done = vi.fn();
    map.load(++number, { done, failed });
    map.load(++number, { done, failed });
    await step(50);
    expect([done.mock.calls.length, failed.mock.calls.length, map.isBuilt, errors.length]).toEqual([0, 1, false, 1]);
  });
});
