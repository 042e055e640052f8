/*
 * Checks the rules of the relic that need no game running: how cells are merged, what is asked on
 * leaving, which heroes suit a statue, how a request is read and how life is shown. Each test
 * calls plain functions with small made-up records and compares the results.
 */
import { expect, test } from 'vitest';
import { RelicCell } from '../../../data/RelicCell';
import { set, UnionRelicInfo } from '../../../uikit/panel';
import { leavingQuestions, mergeCells } from './floor/cells';
import { heroesFor, heroesToLend } from './help/conditions';
import { wantedIn } from './help/wantedHero';
import { lifeOf, lifeText } from './statues/life';

const { DARK, BARE, HEALING, CHEST, MONSTER } = RelicCell;
const cell = (id: number, status: number) => set(new UnionRelicInfo(), { id, status });

// A cell with id n lands at index n - 1 of ten places. Id 3 goes to index 2 and id 1 to index 0,
// while ids 11 and 0 have no place and are dropped. Merging a single cell afterwards changes its
// own place and leaves index 0 as it was.
test('cells go to their places, and a new floor keeps none of the old one', () => {
  const floor = mergeCells([], [cell(3, DARK), cell(1, BARE), cell(11, CHEST), cell(0, CHEST)]);
  expect(floor.map((one) => one?.status)).toEqual([BARE, undefined, DARK, ...Array(7).fill(undefined)]);
  expect(mergeCells(floor, [cell(3, CHEST)])[2]?.status).toBe(CHEST);
  expect(mergeCells(floor, [cell(3, CHEST)])[0]?.status).toBe(BARE);
});

test.each([
  [[HEALING, DARK], '道具'],
  [[CHEST], '道具'],
  [[DARK, MONSTER], '未探索'],
  [[MONSTER, BARE], undefined],
])('who leaves %j behind is asked once, about the greater loss', (states, word) => {
  // The leading undefined stands for a place without a cell, which the questions have to bear.
  const questions = leavingQuestions([undefined, ...states.map((status) => ({ status }))]);
  expect(questions).toHaveLength(word ? 1 : 0);
  if (word) expect(questions[0]).toContain(word);
});

const hero = (fatherID: number, camp: number, job: number, star: number) => ({ fatherID, camp, job, star });
/**
 * The expected numbers below are indexes into this bag. The second hero differs from the first in
 * stars alone, so it shows where four stars are too few.
 */
const bag = [hero(1, 1, 1, 5), hero(1, 1, 1, 4), hero(2, 2, 1, 6), hero(3, 2, 3, 5)];
const wants = { type: 1, father: 0, camp: 0, star: 5, oldStar: 5 };

// The stars are a minimum for a camp or a job: camp 2 with five stars takes index 2, which has
// six, and index 3. A camp or job of 0 means any, and then nobody is shown from the own heroes,
// though whoever has the stars can be lent.
test.each([
  ['that hero', { father: 1 }, [0], [0]],
  ['no certain hero', {}, [], []],
  ['a camp', { type: 2, camp: 2 }, [2, 3], [2, 3]],
  ['any camp', { type: 2 }, [], [0, 2, 3]],
  ['a job', { type: 3, camp: 1 }, [0, 2], [0, 2]],
  ['any job, of six stars', { type: 3, star: 6, oldStar: 6 }, [], [2]],
])('a statue that wants %s: who can be shown, and who can be lent', (_, more, own, lent) => {
  const condition = { ...wants, ...more };
  // `indexOf` compares by identity, so both functions must return the heroes of the bag
  // themselves; a copy would come out as -1.
  expect(heroesFor(bag, condition).map((one) => bag.indexOf(one))).toEqual(own);
  expect(heroesToLend(bag, condition).map((one) => bag.indexOf(one))).toEqual(lent);
});

// The texts range from empty and broken JSON to valid JSON of the wrong shape. All of them must
// give zeros and not throw.
test.each(['', 'null', '[1', '"x"', '{"id":{},"star":"many"}'])('a request that says %j is about nobody', (text) => {
  expect(wantedIn(text)).toMatchObject({ id: 0, icon: 0, star: 0, index: 0 });
});

// Life is summed over all before dividing: 50 of 200 gives 25%. One of 300 is a third of a percent
// and is rounded up to 1%, and an empty list gives 0% because the divisor is at least 1.
test('whoever still stands has one percent at least', () => {
  expect(
    lifeText(
      lifeOf([
        { hp: 50, hpMax: 100 },
        { hp: 0, hpMax: 100 },
      ]),
    ),
  ).toBe('25%');
  expect(lifeText(lifeOf([{ hp: 1, hpMax: 300 }]))).toBe('1%');
  expect(lifeText(lifeOf([]))).toBe('0%');
});
