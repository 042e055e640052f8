/*
 * Checks the rules of the lair without any panel: who sits where in each zone, what a seat has
 * gathered, and how the log reads. Messages are fed straight into DragonLairData, and the helpers
 * are then asked what they make of them. Since that data is shared, the tests that use it reset
 * the stores first.
 */
import { expect, test } from 'vitest';
import { resetStores } from '../../engine/store';
import { type DragonLairCityInfo, DragonLairLogInfo, type DragonLairSeatInfo } from '../../net/records';
import { citiesIn, guildSeatsIn, hasMatesIn, isDigging, zones } from './cities';
import { DragonLairData } from './DragonLairData';
import { logText } from './log/logText';
import { gathered, showable } from './output';

const city = (id: number, type: number): DragonLairCityInfo => ({
  id,
  type,
  maxCnt: 9,
  x: 0,
  y: 0,
  name: `city ${id}`,
});
const seat = (subID: number, uuid: string, unionUuid = ''): DragonLairSeatInfo => ({ subID, uuid, unionUuid });
/**
 * The player is 'me' in the guild 'ours', which the expectations below rely on.
 */
const told = (...cities: DragonLairCityInfo[]) =>
  DragonLairData.GC_LONGXUE_ONCE({
    unused: 0,
    cities,
    links: [],
    uuid: 'me',
    unionUuid: 'ours',
    unused2: '',
    bannerId: 2,
    head: 1,
    maxRewardTime: 7200,
  });

test('what one message does not repeat stays, and a change makes the zones that it names', () => {
  resetStores();
  told(city(2, 5), city(1, 4));
  told(city(3, 1));
  DragonLairData.GC_LONGXUE_CITY_LIST({ zone: 1, cities: [{ id: 1, uuidList: [seat(4, 'me', 'ours')] }] });
  // Zone 2 gets one mate and one empty seat. zoneCnt 3 brings zone 3 into being, though nothing is
  // told of its seats.
  DragonLairData.GC_LONGXUE_CITY_CHANGE({
    zoneCnt: 3,
    zone: 2,
    city: { id: 1, uuidList: [seat(1, 'other', 'ours'), seat(2, '', '')] },
  });
  expect(zones()).toEqual([1, 2, 3]);
  // The palace is in the first zone alone.
  expect([1, 2].map((zone) => citiesIn(zone).map(({ id }) => id))).toEqual([
    [1, 2, 3],
    [1, 3],
  ]);
  // The player's own seat counts for the guild in zone 1; the empty seat in zone 2 does not.
  expect([1, 2, 3].map(guildSeatsIn)).toEqual([1, 1, 0]);
  // The player himself is no company.
  expect([hasMatesIn(1, 1), hasMatesIn(2, 1)]).toEqual([false, true]);
  expect(DragonLairData.getLongXueCityUuidList(3, 1)).toBeUndefined();

  // In a vein only those dig who have a seat, in a town everybody.
  const stands = [1, 2, 3].map((cityId) => {
    DragonLairData.cityId = cityId;
    return isDigging();
  });
  expect(stands).toEqual([true, false, true]);
});

// Of a cap of 7200, exactly half is ready, and exactly all of it is full and no longer ready.
test.each([
  [3599, { seconds: 3599, isFull: false, isReady: false }],
  [3600, { seconds: 3600, isFull: false, isReady: true }],
  [7199, { seconds: 7199, isFull: false, isReady: true }],
  [7200, { seconds: 7200, isFull: true, isReady: false }],
  [9000, { seconds: 7200, isFull: true, isReady: false }],
])('what has been dug in %i seconds', (seconds, shown) => {
  // Told 10.4 seconds ago: (seconds - 10) * 1000 + 10400 is 400 ms too much, which rounding down
  // removes.
  expect(showable(gathered(seconds - 10, 5000, 15_400), 7200)).toEqual(shown);
});

test('the log shows names as they were written, and nothing for what it does not know', () => {
  resetStores();
  told(city(1, 2), city(3, 1));
  // Takes away the log's own spans; the name's bracket must survive as &#60;.
  const line = (logType: number) =>
    logText({ ...new DragonLairLogInfo(), logType, svrName: 'S2', name: '<b>Tom', id: 1, newId: 3 }).replace(
      /<\/?span[^>]*>/g,
      '',
    );
  expect([1, 5, 7, 9].map(line)).toEqual([
    '[S2]&#60;b&#62;Tom攻击你的[city 1]成功，退至city 3',
    '我占领[city 1]，开始挖掘',
    '我对[S2]&#60;b&#62;Tom进行复仇，复仇失败',
    '',
  ]);
});
