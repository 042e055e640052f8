import { expect, test } from 'vitest';
import { set } from '../../../engine/set';
import { YunyingIconInfo } from '../../../net/records';
import { type ActivityIcon, isAllowed, listed, reddened, updated } from './activityList';

const info = (id: number, panelID: number, more: Partial<YunyingIconInfo> = {}) =>
  set(new YunyingIconInfo(), { id, panelID, pos: 1, ...more });
const ids = (icons: readonly ActivityIcon[]) => icons.map(({ id }) => id);

test('the list has one icon for each panel, the first that was named, in the order of the server', () => {
  const infos = [info(1, 107, { sortID: 1 }), info(2, 107, { sortID: 9 }), info(3, 43, { sortID: 5 })];
  expect(ids(listed([...infos, info(4, 50, { pos: 3 }), info(5, 45, { pos: 0 })], []))).toEqual([3, 1, 5]);
  expect(ids(listed(infos, listed([info(7, 43)], [])))).toEqual([1]);
});

test('an event with a special offer brings that along, with its dot', () => {
  const icons = listed([info(1, 3760, { icon: 103_063, red: 1, sortID: 2 })], []);
  expect(icons.map(({ id, panelID, red, end }) => [id, panelID, red, end])).toEqual([
    [999, 511, 1, 0],
    [1, 3760, 1, 0],
  ]);
});

test('an update changes an icon, or adds one whatever its panel is, but never hides one', () => {
  const icons = listed([info(1, 107, { sortID: 5 })], []);
  expect(updated(icons, info(1, 107, { name: '新', pos: 3 }))).toBe(icons);
  expect(updated(icons, info(1, 108, { name: '新' }))).toMatchObject([{ id: 1, panelID: 108, name: '新' }]);
  const both = updated(icons, info(2, 107, { sortID: 9 }));
  expect(ids(both)).toEqual([2, 1]);
  expect(reddened(both, 107, 1).map(({ red }) => red)).toEqual([1, 0]);
});

test('events whose place the channel has closed are left out', () => {
  const closed = [4000, 6010];
  const allowed = [1001, 1011, 1012, 5].map((id) => isAllowed(info(id, 1), (panel) => closed.includes(panel)));
  expect(allowed).toEqual([false, false, true, true]);
});
