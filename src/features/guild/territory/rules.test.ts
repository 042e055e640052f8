import { expect, test } from 'vitest';
import { swapped } from './roads/order';
import { duelsOf, newestFirst } from './situation/fights';
import { Stage, stageOf } from './Territory';

test('the times of an answer tell how far the war is', () => {
  const stages = [
    [3600, 0],
    [0, 12],
    [0, 0],
    [-1, 0],
  ].map(([startTime, matchTime]) => stageOf({ startTime, matchTime }));
  expect(stages).toEqual([Stage.PREPARATION, Stage.MATCHING, Stage.FIGHTING, Stage.OVER]);
});

test('two teams change places, and all others keep theirs', () => {
  expect(swapped([4, 2, 1, 3], 2, 3)).toEqual([4, 3, 1, 2]);
});

type Page = Parameters<typeof duelsOf>[1];
const fought = (index: number) =>
  ({ index, ourTeam: { result: index % 2 }, enemyTeam: { result: 1 - (index % 2) } }) as Page['records'][number];
const last = (ours: number, enemies: number) =>
  ({
    way: 2,
    ourUnion: { teamCnt: [1, ours, 1] },
    enemyUnion: { teamCnt: [1, enemies, 1] },
    duel: { ourMem: { name: 'A' }, enemyMem: { name: 'B' } },
  }) as unknown as Page;

test('each page of fights is turned round, and what is fought now stands above', () => {
  const duels = [
    [4, 5],
    [1, 2, 3],
  ].flatMap((page) => newestFirst(page.map(fought)));
  expect(duels.map(({ index, ours }) => [index, ours.isWon])).toEqual([
    [5, true],
    [4, false],
    [3, true],
    [2, false],
    [1, true],
  ]);
  expect(duelsOf(duels, last(3, 1)).map(({ index }) => index)).toEqual([undefined, 5, 4, 3, 2, 1]);
  expect(duelsOf(duels, last(0, 1))).toBe(duels);
});
