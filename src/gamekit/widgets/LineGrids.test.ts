/*
 * Checks how a row places and scales itself, how it gives its cells back when it leaves the stage,
 * and how settings reach the cells. Settings come before `setDatas`, since only filling applies
 * them. The tests share one stage and one pool of parts, so a row may be built from parts that
 * another gave back.
 */
import { beforeEach, expect, test, vi } from 'vitest';
import { textsIn } from '../../../test/screen';
import { memorySource } from '../../../test/source';
import '../../engine/controls';
import { GridPreset, GridType } from '../../data/GridPreset';
import { Node } from '../../engine/Node';
import { set } from '../../engine/set';
import { setSource } from '../../engine/source';
import { stage } from '../../engine/stage';
import { resetStores } from '../../engine/store';
import { HeroBriefInfo, ItemInfo } from '../../net/records';
import { LineGrids } from './LineGrids';

beforeEach(() => {
  stage.removeChildren();
  resetStores();
  setSource(memorySource);
});

const items = (count: number) =>
  Array.from({ length: count }, (_, i) => set(new ItemInfo(), { id: i, icon: 5, cnt: 10 + i }));
const hero = (isget: number) => set(new HeroBriefInfo(), { id: 8, icon: 8, isget, name: 'Zhao Yun', cnt: 4 });

test('a row stands where it is told to, whatever is in it', () => {
  const row = stage.add(new LineGrids());
  row.setCenterX(291);
  // A cell adds five children to the row, so every fifth one starts a cell.
  const places = () => [row.x, row.width, row.children.filter((_, i) => i % 5 === 0).map(({ x }) => x)];
  row.setDatas(items(3));
  expect(places()).toEqual([108, 366, [0, 128, 256]]);
  row.setSpaceX(-8);
  row.scale = 0.5;
  row.setDatas(items(2));
  expect(places()).toEqual([291 - 230 / 4, 230, [0, 120]]);
  // What holds it has an end.
  const long = set(new Node(), { width: 582, height: 100 });
  stage.add(long).add(row);
  row.setDatas(items(14));
  // Thirteen steps of 120 and a last cell of 110 make 1670, or 835 at half size. The parent leaves
  // 2 * (291 - 20) = 542, so the row shrinks to that and starts at 291 - 271 = 20.
  expect([row.x, Math.round(row.width * row.scaleX)]).toEqual([20, 542]);
  row.setDatas(items(2));
  // Two cells fit again, so the scale from before the shrinking returns, not 1.
  expect(row.scaleX).toBe(0.5);
  row.setDatas([]);
  expect(places()).toEqual([291, 0, []]);
  expect(row.getItemListByIndex(0)).toEqual([]);
});

test('a row that leaves the stage gives its cells to others', () => {
  const row = stage.add(new LineGrids());
  row.setDatas(items(3));
  const used = new Set(row.children);
  row.remove();
  expect(row.children).toEqual([]);
  const other = stage.add(new LineGrids());
  other.setDatas(items(2));
  expect(other.children.every((part) => used.has(part))).toBe(true);
  stage.add(row);
  row.setDatas(items(1));
  expect(textsIn(row)).toEqual(['10']);
});

test('cells tell their place, and what is special about their things', () => {
  const row = stage.add(new LineGrids());
  const tapped = vi.fn();
  row.setGridType(GridPreset.HERO2 | GridType.GRID_TYPE7);
  row.setGridClick(tapped);
  row.setSingleGray(true);
  row.setBottomName(true);
  row.setBottomText(false);
  row.setLRIcons([{ itemID: 1 }], true);
  row.setDatas([hero(1), hero(0), ...items(2)]);
  const cells = [0, 1, 2, 3].map((i) => row.getItemListByIndex(i));
  expect(cells.map(([frame]) => frame?.getGray())).toEqual([false, true, false, false]);
  // Names go below heroes only; the item with id 1 gets the corner word for a good buy.
  expect(cells.map((parts) => parts.flatMap(textsIn))).toEqual([['Zhao Yun'], ['Zhao Yun'], ['10'], ['11', '超值']]);
  stage.pointer.press(300, 50);
  stage.pointer.release(300, 50);
  // Cells stand 128 apart, so 300 falls into the third, from 256 to 366.
  expect(tapped.mock.calls).toEqual([[2]]);
});
