import { beforeAll, beforeEach, expect, test } from 'vitest';
import { step } from '../../test/time';
import { Global } from '../base/Global';
import { Node } from '../engine/Node';
import { pageSource } from '../engine/page/source';
import { set } from '../engine/set';
import { setSource } from '../engine/source';
import { stage } from '../engine/stage';
import { resetStores } from '../engine/store';
import { RichText } from '../engine/text/RichText';
import { defineWidgets } from '../engine/view';
import { ItemInfo } from '../net/generated/records';
import { Toast } from './Toast';

beforeAll(() => setSource({ ...pageSource, sizeOf: () => ({ width: 100, height: 40 }) }));
beforeEach(() => {
  resetStores();
  stage.add(Global.broadcastLayer).removeChildren();
});

const lines = () => Global.broadcastLayer.children;
const textOf = (line: Node) => line.findOf(RichText)!.text;

test('lines rise above each other, the oldest highest, and leave each in its time', async () => {
  Toast.show('一', '', 2000);
  Toast.showItem(['二', '三']);
  await step(300);
  expect(lines().map((line) => Global.SIGHT_HEIGHT / 2 - line.y)).toEqual([150, 100, 50]);
  await step(1100);
  expect(lines().map(textOf)).toEqual(['一']);
  await step(1500);
  expect(lines()).toEqual([]);
});

test('whoever taps again and again reads the same line once, for longer', async () => {
  for (let i = 0; i < 4; i++) {
    Toast.show('请点击手指引导位置');
    await step(400);
  }
  expect(lines().map(textOf)).toEqual(['请点击手指引导位置']);
  expect(lines()[0].alpha).toBe(1);
  Toast.showItem(['二', '二']);
  await step(300);
  expect(lines().map((line) => Global.SIGHT_HEIGHT / 2 - line.y)).toEqual([150, 100, 50]);
  await step(1500);
  expect(lines()).toEqual([]);
});

test('a long line gets as much room as it needs, and pushes the others up', async () => {
  Toast.showItem(['一', '背包已满，请先整理背包。'.repeat(6), '三']);
  await step(300);
  const [first, long, last] = lines();
  expect(long.findOf(RichText)!.textHeight).toBeLessThan(long.height);
  expect(long.y).toBeGreaterThan(first.y + first.height);
  expect(last.y).toBeGreaterThan(long.y + long.height);
});

test('the line of an item has its cell, and its name as it was typed unless there is another text', async () => {
  class Cell extends Node {
    item?: ItemInfo;
    count = -1;
    setItemData(item: ItemInfo) {
      this.item = item;
      this.count = item.cnt;
    }
    setCount(count: number) {
      this.count = count;
    }
  }
  defineWidgets({ 'module/grid/Grid': Cell });
  const item = set(new ItemInfo(), { name: '<b>刀', rare: 4, cnt: 3 });
  Toast.show(item);
  Toast.show(item, '获得');
  const [named, other] = lines();
  expect(textOf(named)).toMatch(/#ca82fc.*&#60;b&#62;刀.*X3$/);
  expect(textOf(other)).toBe('获得');
  expect(named.findOf(Cell)).toMatchObject({ item, count: 0, visible: true });
  // Its next text has no item.
  await step(2000);
  Toast.show('一');
  expect(lines()[0].findOf(Cell)!.visible).toBe(false);
});
