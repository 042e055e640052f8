/*
 * Pins down the rules of the estate: which closed plot opens next, how large a plot's frame is,
 * which picture a body uses and how an attribute reads. The cases call the rules directly, without
 * a panel or a server.
 */
import { expect, test } from 'vitest';
import { set } from '../../engine/set';
import { FiefPlaceInfo } from '../../net/records';
import { attributeText } from './estate/attributes';
import { buildImgMap, frameOf } from './estate/buildings';
import { nextUnlock } from './estate/nextUnlock';
import { Building } from './kinds';

test('of the plots that are still closed, the one that wants the lowest level opens next', () => {
  const plots = (...levels: number[]) => levels.map((needLv, i) => set(new FiefPlaceInfo(), { needLv, index: i + 1 }));
  const next = (level: number, halls: number[], fields: number[]) => {
    const lists = [plots(...halls), plots(...fields)];
    const found = nextUnlock(level, ...lists);
    return found && [lists.findIndex((list) => list.includes(found)), found.index];
  };
  // At level 3 the plots that want 2 and 1 are open. The lowest level left is 4, at the third
  // hall.
  expect(next(3, [2, 6, 4], [1, 5, 9])).toEqual([0, 3]);
  // The first of equals, and halls before fields.
  expect(next(1, [8, 4, 4], [4, 2])).toEqual([1, 2]);
  // At level 2 the field that wants 2 is open already. Three plots want 4, and the second hall is
  // the first of them.
  expect(next(2, [8, 4, 4], [4, 2])).toEqual([0, 2]);
  // A plot that wants exactly the player's level counts as open, and one that wants 10,000 is not
  // announced at all.
  expect(next(9, [2, 9], [1, 10_000])).toBeUndefined();
});

test.each([
  ['without a building', 0, { x: 0, y: 0, width: 80, height: 150 }],
  ['under the office', 1103, { x: -119.5, y: -219, width: 277, height: 408 }],
  ['under a workshop', 2201, { x: -23.5, y: -27.5, width: 119, height: 181 }],
  ['under the post station', 6302, { x: -42.5, y: -92.5, width: 157, height: 257 }],
])('a plot %s is as large as what can be seen there, with room for what it has yielded', (_, body, frame) => {
  expect(frameOf(body)).toEqual(frame);
});

test('bodies share the picture of their first grade, and others have none', () => {
  // 9303 goes back to 9301, but 9304 and 9300 give 0, so replacing the last digit is not enough.
  expect([1101, 1102, 9303, 9304, 9300, 5201, 0].map(buildImgMap)).toEqual([1101, 1101, 9301, 0, 0, 0, 0]);
});

// Percentages come in hundredths: 1250 reads 12.5%, and 1234 keeps one decimal, 12.3%. An hour
// reads 60m, not 1h, and an unknown kind gives an empty text.
test.each([
  [Building.GARDEN_CITY, '', 1250, 0, '1250'],
  [Building.GARDEN_GOLD_TREE, '产出速度', 240_000, 0, '24万/天'],
  [Building.GARDEN_GLOW_VINE, '库存上限', 900, 0, '900'],
  [Building.GARDEN_ZHUFU_CRYSTAL, '', 1200, 0, '+12%'],
  [Building.GARDEN_SWORD_TAI, '', 1250, 0, '+12.5%'],
  [Building.GARDEN_XUN_YING, '', 1234, 0, '+12.3%'],
  [Building.GARDEN_FLG_TAN, '', 300, 0, '+3'],
  [Building.GARDEN_VIOLET_WELL, '', 12, 0, '12'],
  [Building.GARDEN_VIOLET_WELL, '', 0, 86_400, '+1/1d'],
  [Building.GARDEN_VIOLET_WELL, '', 0, 3600, '+1/60m'],
  [Building.GARDEN_VIOLET_WELL, '', 0, 59, '+1/59s'],
  [77, '', 5, 0, ''],
])('of a building of kind %i, %s %i (%i s) reads %s', (kind, name, num, time, text) => {
  expect(attributeText(kind, { name, num, time })).toBe(text);
});
