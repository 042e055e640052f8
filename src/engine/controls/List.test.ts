/*
 * Drives whole lists on the shared stage, by scrolling, showing items and pressing the stage's
 * pointer, and looks at which rows exist, where they stand and how often they were filled.
 * `listOf` builds a list 200 high with rows of 50, so four rows fill it exactly and a fifth is
 * needed once it stands between two rows. Rows record their text and count their fills, which
 * tells a row that was filled anew from one that was merely kept.
 */
import { afterEach, expect, test } from 'vitest';
import { onError } from '../errors';
import { Node } from '../Node';
import { set } from '../set';
import { stage } from '../stage';
import { List } from './List';

// The stage outlives each test; a list left on it could take the taps meant for the next one.
afterEach(() => stage.removeChildren());

class Row extends Node {
  text = '';
  fills = 0;
}

function listOf(count: number, props: Partial<List<Row>> = {}) {
  const list = new List<Row>();
  const made: Row[] = [];
  list.makeRow = () => {
    const row = set(new Row(), { width: 300, height: 50 });
    made.push(row);
    return row;
  };
  set(list, { width: 300, height: 200, ...props });
  stage.add(list);
  const show = (items: readonly string[]) =>
    list.show(items, (row, item, index) => {
      // The star appears or goes only when the row is filled, so it also shows that selecting
      // fills the old and the new row.
      row.text = `${index === list.selected ? '*' : ''}${item}`;
      row.fills++;
    });
  show(names(count));
  return { list, made, show, texts: () => list.rows.map((row) => row.text) };
}

const names = (count: number, prefix = 'item') => Array.from({ length: count }, (_, i) => prefix + i);
const tap = (x: number, y: number) => {
  stage.pointer.press(x, y);
  stage.pointer.release(x, y);
};

test('a long list builds only the rows in sight and fills them as they come round', () => {
  const { list, made, texts } = listOf(1000);
  for (let y = 0; y < 40_000; y += 30) list.scrollY = y;
  list.scrollY = 40_010;
  // 40010 is 10 pixels into item 800, which begins at 800 * 50 = 40000. The view ends at 40210,
  // within item 804, so five rows are in sight.
  expect(texts()).toEqual(['item800', 'item801', 'item802', 'item803', 'item804']);
  expect(list.rows.map((row) => row.y + list.content.y)).toEqual([-10, 40, 90, 140, 190]);
  expect(made).toHaveLength(5);
  expect(list.firstVisible).toBe(800);
});

test('a list that gets taller or wider fills the rows that come into sight, and only those', () => {
  const { list, show, texts } = listOf(100);
  list.scrollY = 1000;
  show(names(100, 'new'));
  const fills = list.rows.map((row) => row.fills);
  list.height = 300;
  expect(texts()).toEqual(Array.from({ length: 6 }, (_, i) => `new${20 + i}`));
  // Growing fills only cells still marked `isOld`, so the four rows that were there keep their
  // counts.
  expect(list.rows.slice(0, 4).map((row) => row.fills)).toEqual(fills);
  const grid = listOf(9, { columns: 0, width: 300, height: 100 });
  grid.list.width = 900;
  expect(grid.texts()).toEqual(names(6));
});

test('new items keep the place, as far as there are enough', () => {
  const { list, made, show, texts } = listOf(100);
  list.scrollY = 1000;
  show(names(100, 'new'));
  expect([list.scrollY, texts()[0]]).toEqual([1000, 'new20']);
  show(names(2, 'few'));
  expect([list.scrollY, ...texts()]).toEqual([0, 'few0', 'few1']);
  expect(made.filter((row) => row.active)).toHaveLength(2);
  list.clear();
  expect(texts()).toEqual([]);
  show(names(100));
  // Two items are too short to scroll, but the place that was wanted is kept and taken up again
  // once the content is long enough.
  expect(list.scrollY).toBe(1000);
  list.toTop();
  expect(texts()[0]).toBe('item0');
});

test('items that are about something else begin at the top, and no row is filled twice for that', () => {
  const { list, show, texts } = listOf(100);
  const camp = (name: string) => {
    list.about = name;
    show(names(100, name));
    return [list.scrollY, texts()[0]];
  };
  camp('wei');
  list.scrollY = 1000;
  expect(camp('wei')).toEqual([1000, 'wei20']);
  const fills = list.rows.reduce((sum, row) => sum + row.fills, 0);
  expect(camp('shu')).toEqual([0, 'shu0']);
  // The jump to the top happens while the list is `arranging`, when rows that come into sight are
  // placed but not filled. `refresh` then fills each of the four once; filling during the jump as
  // well would give more.
  expect(list.rows.reduce((sum, row) => sum + row.fills, 0) - fills).toBe(4);
});

test('a tap chooses an item and says so, code selects one in silence', () => {
  const { list, texts } = listOf(4);
  const told: number[] = [];
  list.on('choose', told, () => told.push(list.selected));
  tap(10, 70);
  // The second tap finds the item already selected and emits 'again', so `told` gets a single
  // entry.
  tap(10, 70);
  expect(texts()).toEqual(['item0', '*item1', 'item2', 'item3']);
  list.selected = 3;
  list.selected = -1;
  expect(told).toEqual([1]);
  expect(texts()).toEqual(names(4));
});

test('a row whose item goes under the finger is not chosen', () => {
  const { list, show } = listOf(3);
  const chosen: number[] = [];
  // With nothing selected, a wrong choice of the freed row's index -1 would count as the same item
  // and emit 'again', which nobody here listens to. Starting from 0 makes it a 'choose' that the
  // test would notice.
  list.selected = 0;
  list.on('choose', {}, () => chosen.push(list.selected));
  stage.pointer.press(10, 125);
  show(names(2));
  stage.pointer.release(10, 125);
  expect(chosen).toEqual([]);
});

test('whoever taps a row that is filled anew, and pulls it at once, moves the list', () => {
  const { list, show } = listOf(100);
  list.on('choose', list, () => show(names(100, 'new')));
  tap(10, 170);
  stage.tick(100, 0);
  stage.pointer.press(10, 170);
  for (const y of [140, 110, 70]) stage.pointer.move(10, y);
  stage.pointer.release(10, 70);
  // The finger goes 100 pixels up; the test asks for more than half of that and not for an exact
  // place.
  expect(list.scrollY).toBeGreaterThan(50);
});

test('one item can be filled anew', () => {
  const { list } = listOf(10);
  list.refreshItem(1);
  // Item 9 is out of sight and has no cell, so nothing is filled.
  list.refreshItem(9);
  expect(list.rows.map((row) => row.fills)).toEqual([1, 2, 1, 1]);
});

test('a row that was lifted elsewhere stays as it is, can be tapped there, and comes back', () => {
  const { list, texts } = listOf(100);
  const overlay = stage.add(new Node());
  const row = list.rows[1];
  overlay.add(row);
  row.y = 600;
  list.scrollY = 2000;
  // Scrolling away frees only rows whose parent is the list's content, so this one keeps its index
  // 1. That is also why a tap on it still chooses item 1.
  expect(row.text).toBe('item1');
  tap(10, 610);
  expect(list.selected).toBe(1);
  list.scrollY = 0;
  expect(list.rowOf(1)).toBe(row);
  // Item 1 is in sight again and finds its old cell, but `seat` leaves a row alone while it lies
  // under another parent. Only after it is added back does `refresh` place it at 50.
  expect(row.y).toBe(600);
  list.add(row);
  list.refresh();
  expect(row.y).toBe(50);
  expect(texts()).toEqual(['item0', '*item1', 'item2', 'item3']);
});

test('rows wrap where they fit, or go on to the right', () => {
  // (300 + 10) / (90 + 10) gives three columns, and lines are 50 + 5 apart.
  const grid = listOf(7, { columns: 0, cellWidth: 90, spacingX: 10, spacingY: 5 }).list;
  expect(grid.rows.map(({ x, y }) => [x, y])).toEqual([
    [0, 0],
    [100, 0],
    [200, 0],
    [0, 55],
    [100, 55],
    [200, 55],
    [0, 110],
  ]);
  const strip = listOf(50, { direction: 'horizontal', cellWidth: 100 }).list;
  strip.scrollToItem(1.5);
  expect([strip.scrollX, strip.firstVisible, strip.rows.length]).toEqual([150, 1, 4]);
  strip.scrollToItem(99);
  // `placeOf` holds item 99 to the content's end at 5000, and the panel stops one width earlier,
  // at 5000 - 300.
  expect(strip.scrollX).toBe(4700);
});

test('overlapping rows lie in the order of their items, also after scrolling back', () => {
  const { list } = listOf(50, { spacingY: -20 });
  list.scrollY = 700;
  // Going back up reuses rows in another order than they were built in. With a negative gap each
  // row gets its item's index as `zOrder`, which keeps later items on top.
  list.scrollY = 310;
  const shown = list.content.children.filter((row) => row.active);
  expect(shown).toEqual(list.rows);
});

test('a row that cannot be filled leaves the others whole', () => {
  const { list } = listOf(3);
  const errors: unknown[] = [];
  onError((error) => errors.push(error));
  list.show(['a', null, 'c'], (row, item) => {
    row.text = item!.toUpperCase();
  });
  // The null item throws inside `guard`, so the error is reported, the second row keeps its text
  // from the first showing, and the third is still filled.
  expect(list.rows.map((row) => row.text)).toEqual(['A', 'item1', 'C']);
  expect(errors).toHaveLength(1);
});
