/*
 * Checks the rules of the river with no page and no server: where a ship lies on its lane, how
 * ShipData takes in lists, new ships, salvage and arrivals, and which deed a log line offers.
 * Messages are handed straight to ShipData's handlers.
 */
import { beforeEach, expect, test } from 'vitest';
import { clock } from '../../engine/clock';
import { set } from '../../engine/set';
import { resetStores } from '../../engine/store';
import { CaoyunLogInfo, CaoyunShipInfo } from '../../net/records';
import { deedOf } from './raids/logLine';
import { putOnLane, shareSailed } from './river/lanes';
import { ShipData, ShipStatus } from './ShipData';

const ship = (id: number, more: Partial<CaoyunShipInfo> = {}) =>
  set(new CaoyunShipInfo(), { id, sailTime: 900, status: ShipStatus.SAILS, ...more });
const list = (river: number, isFirst: number, ...ships: CaoyunShipInfo[]) =>
  ShipData.GC_CAOYUN_LIST({ river, isFirst, ships });
const idsOn = (river: number) => ShipData.on(river).map(({ id }) => id);

beforeEach(resetStores);

// The time left is in seconds, and the present moment is 5000. In the first row 900 of 3600 are
// left, so 0.75 of the run is done: 0.75 * 270 = 202.5 and 0.75 * -380 = -285.
test.each([
  ['a quarter of the way to go', 4, 3600, 900, { x: 210 + 202.5, y: 700 - 285 }],
  ['more time left than the whole way takes', 1, 60, 300, { x: 20, y: 630 }],
  ['its time over', 15, 3600, -40, { x: 1180, y: 670 }],
  ['an unknown lane', 16, 3600, 3600, { x: 20, y: 630 }],
  ['no way to sail', 1, 0, 0, { x: 290, y: 250 }],
])('a ship with %s', (_, lane, sailTime, left, place) => {
  const spot = { x: 0, y: 0 };
  putOnLane(spot, lane, shareSailed(5000 + left * 1000, sailTime, 5000));
  expect(spot).toEqual(place);
});

test('a river comes in parts, and a ship that comes twice is one ship', () => {
  list(1, 1, ship(1), ship(2));
  list(1, 0, ship(3), ship(2, { status: ShipStatus.SUNK }));
  list(2, 0);
  expect([idsOn(1), ShipData.data.has(2), ShipData.hasWrecks]).toEqual([[3, 2, 1], true, true]);
  ShipData.GC_CAOYUN_ADD_SHIP({ river: 2, ship: ship(7), leftCnt: 1 });
  ShipData.GC_CAOYUN_ADD_SHIP({ river: 2, ship: ship(7), leftCnt: 1 });
  expect(idsOn(2)).toEqual([7]);
  // Id 99 belongs to no ship here and must change nothing.
  ShipData.GC_CAOYUN_DALAO({ shipIds: [1, 7, 99] });
  expect([...ShipData.on(1), ...ShipData.on(2)].map(({ status }) => status)).toEqual([1, 2, 3, 3]);
  // A first part for river 1 clears river 2 as well, whose ship 7 is gone afterwards.
  list(1, 1, ship(4));
  expect([idsOn(1), idsOn(2)]).toEqual([[4], []]);
});

test('ships arrive by the clock, however long nobody has looked', () => {
  list(1, 1, ship(1, { sailTime: 10 }), ship(2, { sailTime: 7200 }));
  const { now } = clock;
  expect(ShipData.arrive()).toBe(false);
  // An hour on: more than the 10 seconds of ship 1, less than the 7200 of ship 2.
  clock.now = now + 3_600_000;
  expect([ShipData.arrive(), idsOn(1)]).toEqual([true, [2]]);
  clock.now = now;
});

test.each([
  [4, '', '再次拦截', '31'],
  [5, 'crowd3', '点击复仇', 'crowd3|2'],
  [5, '', undefined, undefined],
  [3, 'crowd3', undefined, undefined],
])('of a line of kind %i about "%s" comes %s', (logType, uuid, label, target) => {
  const deed = deedOf(set(new CaoyunLogInfo(), { logType, uuid, id: 31, quality: 2 }));
  expect([deed?.label, deed?.target]).toEqual([label, target]);
});
