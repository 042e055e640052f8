/*
 * Checks the arithmetic of `CellWindow` without any display. `windowOf` arranges a window whose
 * events keep a set of visible indexes, and the tests compare that set, the range and the places
 * with fixed numbers. A window must be arranged before it is looked through, for `look` reads the
 * line starts that `arrange` computes.
 */
import { expect, test } from 'vitest';
import { type CellLayout, CellWindow, columnsIn } from './CellWindow';

const plain: CellLayout = {
  sideways: false,
  columns: 1,
  cellWidth: 100,
  cellHeight: 50,
  spacingX: 0,
  spacingY: 0,
  paddingTop: 0,
  paddingBottom: 0,
  paddingLeft: 0,
  paddingRight: 0,
};

function windowOf(count: number, layout: Partial<CellLayout>, sizeOf?: (index: number) => number) {
  const shown = new Set<number>();
  const window = new CellWindow({ enter: (i) => shown.add(i), leave: (i) => shown.delete(i) });
  window.arrange(count, { ...plain, ...layout }, sizeOf);
  return { window, shown };
}

test.each([
  // what, cells, layout, [from, to], [first, end), whole size
  ['a column', 100, {}, [0, 200], [0, 4], [100, 5000]],
  ['half cells count', 100, {}, [75, 275], [1, 6], [100, 5000]],
  ['gaps and paddings', 10, { spacingY: 10, paddingTop: 20, paddingBottom: 5 }, [65, 130], [0, 2], [100, 615]],
  ['a gap shows nothing', 10, { spacingY: 10 }, [50, 60], [1, 1], [100, 590]],
  ['overlapping cells', 10, { spacingY: -30 }, [20, 60], [0, 3], [100, 230]],
  ['full lines', 10, { columns: 3, spacingX: 5 }, [60, 140], [3, 9], [310, 200]],
  ['a last line that is not full', 10, { columns: 3 }, [150, 200], [9, 10], [300, 200]],
  ['sideways', 10, { sideways: true, columns: 2 }, [150, 350], [2, 8], [500, 100]],
  ['pulled beyond the top', 10, {}, [-120, 80], [0, 2], [100, 500]],
  ['pulled beyond the end', 10, {}, [480, 680], [9, 10], [100, 500]],
  ['nothing', 0, { paddingTop: 7 }, [0, 200], [0, 0], [0, 7]],
])('the window of %s', (_, count, layout, [from, to], [first, end], size) => {
  const { window, shown } = windowOf(count, layout);
  window.look(from, to);
  expect([window.first, window.end]).toEqual([first, end]);
  expect([...shown]).toEqual(Array.from({ length: end - first }, (_, i) => first + i));
  expect([window.width, window.height]).toEqual(size);
});

test('scrolling changes the cells at the edges only and keeps their number', () => {
  const { window, shown } = windowOf(100, {});
  window.look(25, 225);
  // Steps of 35 are shorter than a cell of 50, so at most one cell comes in at a time. A view from
  // 200 to 400 touches four cells only, yet the window keeps the five it once needed.
  for (let from = 25; from < 4800; from += 35) {
    const before = new Set(shown);
    window.look(from, from + 200);
    expect(shown.size).toBe(5);
    expect([...shown].filter((index) => !before.has(index)).length).toBeLessThan(2);
    for (let index = Math.ceil(from / 50); index * 50 < from + 200; index++) expect(shown).toContain(index);
  }
});

test('cells with heights of their own', () => {
  const heights = [10, 200, 30, 40, 500];
  const { window, shown } = windowOf(5, { spacingY: 5 }, (index) => heights[index]);
  window.look(220, 290);
  expect([...shown]).toEqual([2, 3]);
  expect(heights.map((_, index) => window.y(index))).toEqual([0, 15, 220, 255, 300]);
  // The line starts run up to 805; the gap after the last cell is taken off.
  expect(window.height).toBe(800);
  expect(window.cellAt(100)).toBe(1);
});

// Lines are 60 apart and the top padding is subtracted, so item 1.5 stands at 60 + 30 = 90. Item
// 99 is held to the end of the tenth line, 600.
test.each([
  [3, 1, 180],
  [1.5, 1, 90],
  [-2, 1, 0],
  [99, 1, 600],
  [5, 3, 60],
])('item %f in %i columns stands at the edge at %i', (index, columns, place) => {
  expect(windowOf(10, { columns, spacingY: 10, paddingTop: 20 }).window.placeOf(index)).toBe(place);
});

// Three cells need 3 * 100 + 2 * 10 = 320, so a room of 319 takes two. One that is too small for a
// single cell still gets one.
test.each([
  [330, 100, 10, 3],
  [319, 100, 10, 2],
  [50, 100, 10, 1],
])('a room of %i takes cells of %i with gaps of %i: %i', (room, cell, spacing, fit) => {
  expect(columnsIn(room, cell, spacing)).toBe(fit);
});
