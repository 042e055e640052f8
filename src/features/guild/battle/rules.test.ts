import { expect, test } from 'vitest';
import type { UnionWarMemberInfo } from '../../../net/records';
import { choose, exchange, leaveOut, type Selection, selectionOf, turnFlag, written } from './council/selection';
import { outcomeOf } from './final/bracket';

const members = Array.from({ length: 17 }, (_, i) => ({ roleBase: { uuid: `m${i}` } }) as UnionWarMemberInfo);
/** Six fight; the third and the first are hidden, told in whatever order. */
const six = selectionOf(members, 6, [
  { uuid: 'm2', hide: 1 },
  { uuid: 'm5', hide: 0 },
  { uuid: 'm0', hide: 1 },
]);

test('each team keeps its own flag, wherever it goes', () => {
  expect(written(six)).toEqual(['m0|m1|m2|m3|m4|m5', [1, 0, 1, 0, 0, 0]]);
  expect(written(exchange(six, members[2], members[4]))).toEqual(['m0|m1|m4|m3|m2|m5', [1, 0, 0, 0, 1, 0]]);
  const back = choose(leaveOut(six, members[0]), members[0])!;
  expect(written(back)).toEqual(['m1|m2|m3|m4|m5|m0', [0, 1, 0, 0, 0, 0]]);
});

test('three can hide, and fifteen can fight', () => {
  const three = turnFlag(six, members[1])!;
  expect(turnFlag(three, members[3])).toBeUndefined();
  expect(written(turnFlag(three, members[1])!)[1]).toEqual([1, 0, 1, 0, 0, 0]);
  const full = members.slice(6, 15).reduce((selection: Selection, one) => choose(selection, one)!, six);
  expect(full.fighting.length).toBe(15);
  expect(choose(full, members[15])).toBeUndefined();
});

test('whoever has won stands first, and before the end nobody has', () => {
  const side = (name: string, result: number, bannerID = 1) => ({ name, result, bannerID, srvName: '' });
  const told = (ours: number, enemies: number, flag = 1) => {
    const match = { ourUnion: side('A', ours), enemyUnion: side('B', enemies, flag), vestId: '' };
    const { winner, entrants } = outcomeOf(match as Parameters<typeof outcomeOf>[0]);
    return [winner?.name, ...entrants.map((one) => one?.name)];
  };
  expect(told(1, 0)).toEqual(['A', 'A', 'B']);
  expect(told(0, 1)).toEqual(['B', 'B', 'A']);
  expect(told(0, 0)).toEqual([undefined, 'A', 'B']);
  expect(told(1, 0, 0)).toEqual(['A', 'A', undefined]);
});
