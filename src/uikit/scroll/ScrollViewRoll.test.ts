import { beforeEach, expect, test, vi } from 'vitest';
import '../../engine/controls';
import '../scripts';
import { SoundManager } from '../../base/SoundManager';
import { Node } from '../../engine/Node';
import { box, label, layer } from '../../engine/parts';
import { type Held, script, widget } from '../../engine/scene';
import { stage } from '../../engine/stage';
import { resetStores } from '../../engine/store';
import { buildView, defineWidgets } from '../../engine/view';
import { cells } from '../kit/lines';
import type { RapidItem } from './RapidItem';

beforeEach(resetStores);

/** Shows its item by itself. */
class Badge extends Node {
  shown = '';
  onShow(item: unknown) {
    this.shown = String(item);
  }
  onHide() {
    this.shown = '';
  }
}
defineWidgets({ 'test/Badge': Badge });

const parts = [
  cells(
    'names',
    { width: 300, height: 200, cellWidth: 300, cellHeight: 50 },
    box({ name: 'ground', width: 300, height: 50 }),
    layer({ name: 'texts' }, label({ name: 'txtName', width: 100, height: 30 })),
    layer(
      { name: 'marks', level: 2 },
      widget<Badge>('test/Badge')({ name: 'badge' }, script<RapidItem>('utils/rapidScroll/RapidItem')()),
    ),
  ),
];

function openList() {
  const view = stage.add(new Node()) as Node & Held<typeof parts>;
  buildView(parts, view);
  return view.names;
}
const names = (count: number) => Array.from({ length: count }, (_, i) => `item${i}`);

test('rows are filled by the panel, by themselves, or by both, and give up what belongs to an item', () => {
  const list = openList();
  const left: string[] = [];
  list.onHide = (row) => left.push(row.txtName.text);
  list.show(names(100), (row, name) => {
    row.txtName.text = name;
  });
  const [first] = list.rows;
  expect([first.txtName.text, first.badge.shown]).toEqual(['item0', 'item0']);
  list.scrollY = 60;
  expect(left).toEqual(['item0']);
  list.show(names(2));
  expect(list.rows.map((row) => row.badge.shown)).toEqual(['item0', 'item1']);
  list.clear();
  expect(first.badge.shown).toBe('');
});

test('other items keep the place unless they are shown from an end, and one item can be shown anew', () => {
  const list = openList();
  const items = names(20).map((name) => ({ name }));
  const show = (from?: 'top' | 'bottom') =>
    list.show(
      items,
      (row, { name }) => {
        row.txtName.text = name;
      },
      from,
    );
  show('bottom');
  expect(list.rows.at(-1)?.txtName.text).toBe('item19');
  show();
  expect(list.scrollY).toBe(800);
  items[18].name = 'other';
  list.updateItemData(items[18]);
  list.updateItemData({ name: 'item19' });
  expect(list.getItemByData(items[18])?.txtName.text).toBe('other');
  expect(list.getItemByData(items[0])).toBeUndefined();
  show('top');
  expect(list.scrollY).toBe(0);
});

test('parts on a layer are drawn with their like, and go with a row that is lifted', () => {
  const list = openList();
  list.show(names(4));
  const [row, other] = list.rows;
  const layerOf = (node: Node) => node.view.parentRenderLayer;
  expect(layerOf(row.texts)).toBe(layerOf(other.texts));
  const order = [list.content.view, layerOf(row.texts)!, layerOf(row.marks)!].map((view) =>
    list.view.getChildIndex(view),
  );
  expect(order).toEqual(order.toSorted((a, b) => a - b));
  const overlay = stage.add(new Node());
  overlay.add(row);
  expect(layerOf(row.texts)).toBeNull();
  list.add(row);
  expect(layerOf(row.texts)).toBe(layerOf(other.texts));
});

test('rows can be heard under the finger and when they are flung, and not when code scrolls', () => {
  const heard = vi.spyOn(SoundManager, 'playUISound');
  const list = openList();
  list.show(names(100));
  list.scrollY = 500;
  expect(heard).not.toHaveBeenCalled();
  stage.pointer.press(50, 180);
  stage.pointer.move(50, 160);
  stage.pointer.move(50, 100);
  expect(heard).toHaveBeenCalledExactlyOnceWith(expect.stringMatching(/^slide[123]$/));
  const frame = () => stage.tick(20, 0);
  for (let y = 100; y > 20; y -= 20) {
    frame();
    stage.pointer.move(50, y);
  }
  stage.pointer.release(50, 20);
  heard.mockClear();
  const from = list.scrollY;
  for (let i = 0; i < 25; i++) frame();
  expect(list.scrollY - from).toBeGreaterThan(200);
  expect(heard.mock.calls.length).toBeGreaterThanOrEqual(3);
  expect(heard.mock.calls.length).toBeLessThanOrEqual(5);
});
