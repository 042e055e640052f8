import { expect, test } from 'vitest';
import { set } from '../../engine/set';
import { PetInfo } from '../../net/records';
import { NOTHING, roomFor, withCount, written } from './devouring/mealChoice';
import { Growth, PetTab, partsOf } from './petTabs';
import { fightersFirst, firstChosen, sorted } from './roster';
import { starStep } from './showStars';
import { totalsOf } from './totals';

const { INFO, LVUP, STAR, TUNSHI } = PetTab;
const around = ['btnAll', 'btnRule'];
const rising = { level: { costs: [1, 2] }, stars: { state: Growth.RISES } };
const grown = { level: { costs: [] }, stars: { state: Growth.LAST } };

test.each<[string, PetTab, boolean, Parameters<typeof partsOf>[2], string[]]>([
  ['who is awake', INFO, true, {}, ['attr', 'btnSoul', ...around]],
  ['who sleeps', INFO, false, {}, ['btnActive', 'btnSoul', 'petNoActive', ...around]],
  ['a level that is not told yet', LVUP, true, { stars: rising.stars }, ['lv', ...around]],
  ['the next level', LVUP, true, rising, ['lv', 'upLv', ...around]],
  ['the last level', LVUP, true, grown, ['boxLvMax', 'lv', ...around]],
  ['no level for who sleeps', LVUP, false, rising, ['boxNoActive', 'petNoActive', ...around]],
  ['stars that are not told yet', STAR, true, { level: rising.level }, ['passives', 'star']],
  ['the next star', STAR, true, rising, ['passives', 'star', 'starAttr', 'upStar']],
  ['the last star', STAR, true, grown, ['boxStarMax', 'passives', 'star', 'starAttr']],
  ['no stars for who sleeps', STAR, false, grown, ['boxNoActive', 'passives', 'petNoActive']],
  ['a meal that is not told yet', TUNSHI, true, rising, around],
  ['a meal', TUNSHI, true, { meal: { canSwallow: 1 } }, ['boxTunshi', ...around]],
])('the page shows %s', (_, tab, isAwake, told, parts) => {
  expect([...partsOf(tab, isAwake, told)].sort()).toEqual(parts.sort());
});

test('those who are awake come first, and who fights before them', () => {
  const pets = [
    [4, 0],
    [5, 1],
    [1, 1],
    [2, 0],
  ].map(([petID, status]) => set(new PetInfo(), { petID, status, order: petID }));
  const ids = (list: readonly PetInfo[]) => list.map(({ petID }) => petID);
  expect(ids(sorted(pets))).toEqual([1, 5, 2, 4]);
  expect(firstChosen(sorted(pets))?.petID).toBe(5);
  expect(firstChosen(sorted(pets).slice(2))?.petID).toBe(2);
  expect(ids(fightersFirst(sorted(pets), 5))).toEqual([5, 1, 2, 4]);
});

test('a meal is as large as it must be, and told from the lowest id on', () => {
  const two = withCount(NOTHING, 90, 2);
  expect(roomFor(NOTHING, 90, 2, 3)).toBe(2);
  expect(roomFor(two, 9, 5, 3)).toBe(1);
  expect(roomFor(two, 90, 5, 3)).toBe(3);
  expect(written(withCount(two, 9, 1))).toEqual({ ids: '9|90', counts: '1|2' });
  expect(written(NOTHING)).toEqual({ ids: '', counts: '' });
});

test.each([
  [0, '1 of 0', '1 of '],
  [5, '5 of ', '6 of 2'],
  [8, '8 of 2', '9 of 2'],
  [9, '9 of 2', '10'],
  [10, '10', '11'],
  [12, '12', '13'],
])('after %i stars comes the next one, each in the stars of its own count', (star, ...rows) => {
  const read = starStep(star).map(
    ({ count, skin }) => count + (skin ? skin.replace(/^.*xingxing(\d?).png$/, ' of $1') : ''),
  );
  expect(read).toEqual(rows);
});

test('what all beasts give together is read in one order, and nothing of it is left from before', () => {
  const texts = (attrs: Parameters<typeof totalsOf>[0]) => totalsOf(attrs).map(({ value }) => value);
  const nothing = ['0', '0', '0', '0', '0.0%', '0.0%', '0.0%', '0.0%'];
  expect(texts([])).toEqual(nothing);
  expect(texts([{ key: 201, value: 1234 }])).toEqual(nothing.with(4, '12.3%'));
  expect(texts([{ key: 604, value: 1234 }])).toEqual([...nothing, '12.34%']);
});
