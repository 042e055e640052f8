import { expect, test } from 'vitest';
import { RoleData } from '../../../data/RoleData';
import { set } from '../../../engine/set';
import type { EventTab } from '../../../gamekit/events/EventGroups';
import { effectOf, nameOf, pictureOf, tabToShow } from './groups';

const tab = (group: number, panelID: number, more: Partial<EventTab> = {}) =>
  ({ group, panelID, id: panelID, icon: 7, name: '特惠', effect: 9, ...more }) as EventTab;
const tabs = [406, 407, 418].map((page) => tab(300, page));

test.each<[what: string, group: number, page: number, lastEvent: number, shown: number]>([
  ['the page that is asked for', 300, 418, 406, 2],
  ['the event that was shown last', 300, 0, 406, 0],
  ['where the group begins', 300, 0, 0, 1],
  ['its first page', 301, 999, 0, 0],
])('a group shows %s', (_, group, page, lastEvent, shown) => {
  expect(tabToShow(tabs, group, page, lastEvent)).toBe(shown);
});

test('tabs look as their group wants', () => {
  const look = (one: EventTab) => [pictureOf(one), effectOf(one, true), effectOf(one, false)];
  expect(look(tab(110, 120))).toEqual(['absActivity/7.png', 10504, 0]);
  expect(look(tab(107, 120))).toEqual(['yunying/sub/120.png', 0, 0]);
  expect(look(tab(43, 5001))).toEqual(['yunying/sub/7.png', 9, 9]);
  set(RoleData, { showPriceType: 1 });
  expect([3764, 3765].map((page) => nameOf(tab(3760, page)))).toEqual(['特惠礼包', '特惠']);
});
