/*
 * Plays whole levels with players of differing skill, then checks single rules on small sieges.
 * These put heroes or unmoving enemies straight into `places` and `foes`, and then call the rules
 * or `step` so many times. The first wave comes only after 600 steps, and the tests that count
 * blows stay within them, so no other enemies disturb the sums.
 */
import { afterEach, beforeEach, describe, expect, test, vi } from 'vitest';
import { dice } from '../../../../../art/svg';
import { clock } from '../../../../engine/clock';
import { careless, idle, type Player, play, sensible } from './defendWell';
import { kinds } from './foes';
import { MOST_LEVEL, TowerDefenceHeroTable } from './heroes';
import { type Level, TowerDefenceLevelTable } from './levels';
import {
  besiege,
  drop,
  heroFrom,
  POOL,
  PRICE,
  placeNear,
  recruit,
  type Siege,
  START,
  SWING,
  step,
  take,
} from './siege';

beforeEach(() => {
  vi.spyOn(clock, 'random').mockImplementation(dice(7));
});
afterEach(() => {
  vi.restoreAllMocks();
});

describe.each(TowerDefenceLevelTable)('level $id', (level) => {
  const winsOf = (player: Player, tries: number, copper = 0) =>
    Array.from({ length: tries }, () => play(level, copper, player)).filter(({ isWon }) => isWon).length;

  test('is held by good places, and not by any', () => {
    expect(winsOf(sensible, 20)).toBeGreaterThanOrEqual(19);
    // Nobody strikes from the pool, so one try is enough, however much copper there is.
    expect(winsOf(idle, 1, 10_000)).toBe(0);
    if (level.id >= 5) expect(winsOf(careless, 18)).toBeLessThanOrEqual(12);
  });
});

const hero = (id: number, curLevel?: number) => heroFrom(TowerDefenceHeroTable[id - 1], curLevel);
const [first] = TowerDefenceLevelTable;
const levelWith = (changes: Partial<Level>): Level => ({ ...first, ...changes });
const idsIn = ({ places }: Siege) => places.map((one) => one && `${one.row.id}/${one.curLevel}`);

describe('recruiting', () => {
  test('brings those whom the odds allow into the pool, and raises whoever is there or on the field', () => {
    // The odds of this level allow only quality 0, which is heroes 1 to 3. Hero 2 brings one level
    // and nine calls add one each, hence 10. The three could bear 15, so 'nobody' can't come up.
    const siege = besiege(first, 9 * PRICE);
    siege.places[POOL + 2] = hero(2);
    const results = Array.from({ length: 9 }, () => recruit(siege));
    expect(new Set(results)).toEqual(new Set(['recruited', 'raised']));
    expect(siege.places.flatMap((one) => one?.row.id ?? []).sort()).toEqual([1, 2, 3]);
    expect(siege.places.reduce((sum, one) => sum + (one?.curLevel ?? 0), 0)).toBe(10);
    expect([siege.copper, recruit(siege)]).toEqual([0, 'tooPoor']);
  });

  test('passes over those who can neither come nor grow, and costs nothing when nobody is left', () => {
    const siege = besiege(levelWith({ probability: [1, 1, 0, 0, 0] }), 1000);
    // The pool is full, so hero 5 can't come although his quality has odds, and only hero 4 can
    // still grow.
    siege.places.splice(
      0,
      POOL,
      hero(1, MOST_LEVEL),
      hero(2, MOST_LEVEL),
      hero(3, MOST_LEVEL),
      hero(4, MOST_LEVEL - 1),
    );
    expect([recruit(siege), recruit(siege)]).toEqual(['raised', 'nobody']);
    expect([siege.copper, idsIn(siege)[3]]).toEqual([1000 - PRICE, `4/${MOST_LEVEL}`]);
  });

  test('is always possible at the beginning', () => {
    expect([0, START, 500].map((copper) => besiege(first, copper).copper)).toEqual([START, START, 500]);
  });
});

describe('a hero who is carried', () => {
  const [from, to] = [POOL, POOL + 1];
  const carry = (siege: Siege, x: number, y: number) => {
    // He must be held first, or `placeNear` would take his own place for occupied. No pool spots
    // are passed, so only the field is searched.
    take(siege, siege.places[from]!);
    drop(siege, placeNear(siege, { x, y }));
    return siege.places.indexOf(siege.places.find((one) => one)!);
  };

  test.each([
    ['comes to the nearest free place', 40, from + 1],
    ['goes back from far away', 2000, from],
  ])('%s', (_, off, expected) => {
    const siege = besiege(first, 0);
    siege.places[from] = hero(1);
    const { x, y } = siege.field.points[to - POOL];
    expect(carry(siege, x + off, y)).toBe(expected);
  });

  test('finds no room where somebody stands', () => {
    const siege = besiege(first, 0);
    siege.places[from] = hero(1);
    siege.places[to] = hero(2);
    const { x, y } = siege.field.points[to - POOL];
    carry(siege, x, y);
    expect(idsIn(siege).slice(from, to + 1)).toEqual(['1/1', '2/1']);
  });
});

/** Somebody who can't be moved, at a place of the map. */
function waiting(siege: Siege, x: number, y: number, hp = 10_000) {
  const spot = { x, y };
  // Two equal spots, since `placeOn` reads a spot and the one after it. The huge length keeps him
  // from ever arriving here.
  const road = { corners: [spot], spots: [spot, spot], length: 1e9 };
  const foe = { kind: 1, road, strength: hp, hp, way: 0, ...spot };
  siege.foes.push(foe);
  return foe;
}

test('a blow strikes all around the feet, once a second, when somebody comes near the chest', () => {
  const siege = besiege(first, 0);
  const { x, y } = siege.field.points[0];
  siege.places[POOL] = hero(1, 2);
  // 195 from the feet but 260 from the chest: he can be struck, yet doesn't set off a blow.
  const far = waiting(siege, x, y + 195);
  for (let i = 0; i < 100; i++) step(siege);
  expect(far.hp).toBe(far.strength);
  // The first is 140 from the chest and sets off the blow; the second is 205 from the feet, just
  // past `REACH`.
  const [near, beyond] = [waiting(siege, x + 140, y - 65), waiting(siege, x + 205, y)];
  // One step begins the blow, and `SWING` more let it land.
  for (let i = 0; i < SWING + 1; i++) step(siege);
  const lost = () => [far, near, beyond].map(({ hp, strength }) => strength - hp);
  expect(lost()).toEqual([70, 70, 0]);
  for (let i = 0; i < 60; i++) step(siege);
  expect(lost()).toEqual([140, 140, 0]);
  take(siege, siege.places[POOL]!);
  for (let i = 0; i < 200; i++) step(siege);
  expect(lost()).toEqual([140, 140, 0]);
});

test('friends fight better while both stand on the field', () => {
  const lostIn = (friend: number) => {
    const siege = besiege(first, 0);
    const { x, y } = siege.field.points[0];
    siege.places[POOL] = hero(8);
    siege.places[friend] = hero(2);
    const foe = waiting(siege, x, y);
    // Alone, a blow begins every 60 steps, and the tenth, at step 600, lands too late. With the
    // friend, 60 / 1.3 makes it every 47 steps: twelve land, each 60 * 1.3 = 78.
    for (let i = 0; i < 60 * 10; i++) step(siege);
    return foe.strength - foe.hp;
  };
  // Nine blows of 60 in ten seconds, or twelve that are stronger.
  expect([lostIn(0), lostIn(POOL + 7)]).toEqual([540, 936]);
});

test('the last enemy may be the fifth in the city: it has fallen', () => {
  const siege = besiege(levelWith({ dogface: [[1, 5]] }), 0);
  // Nobody defends, so the fifth arrival empties both `hp` and the road in one step. `leave` looks
  // at `hp` first, which makes it a defeat.
  while (siege.isWon === undefined) step(siege);
  expect([siege.isWon, siege.hp, siege.foes.length]).toEqual([false, 0, 0]);
  const before = siege.step;
  step(siege);
  expect(siege.step).toBe(before);
});

test('who is beaten pays', () => {
  const siege = besiege(first, 0);
  waiting(siege, 0, 0, 0);
  step(siege);
  expect(siege.copper).toBe(START + kinds[0].pay);
});
