/*
 * Pins the rules of the ladder, its matches, its rewards and the pass with small worked cases. The
 * functions are called directly with plain values, so no panel has to be open and no message has
 * to come in.
 */
import { expect, test } from 'vitest';
import { lookOfLevel } from '../../gamekit/pass/passRules';
import { boutsOf, isChestReady, isProving, scoreBar } from './main/standing';
import { matchResult } from './match/result';
import { inOrder } from './rewards/inOrder';

// With a maxScore of 0 the bar is empty and its text is the bare score. At 130 of 100 the fill
// stops at 1, while the text keeps the real numbers.
test.each([
  ['at the top there is nothing to fill', 340, 0, false, 0, '340'],
  ['half of the way', 50, 100, false, 0.5, '50/100'],
  ['all of it calls for a promotion', 100, 100, true, 1, '100/100'],
  ['and so does more', 130, 100, true, 1, '130/100'],
])('the bar of the ladder: %s', (_, score, maxScore, proves, now, text) => {
  const told = { score, maxScore, cacheScore: 0 };
  expect([isProving(told), scoreBar(told)]).toEqual([proves, { now, before: 0, text }]);
});

// Two results still give three entries; the undefined one has not been fought.
test('each fight for promotion was won, lost, or is still to come', () => {
  expect(boutsOf({ upgradeResults: [1, 0] })).toEqual([true, false, undefined]);
});

// 14,400 seconds are 4 × 3,600, and the bound itself already counts as ready.
test('the chest calls after four hours, if there is anything in it', () => {
  expect([isChestReady(14_399, 9), isChestReady(14_400, 9), isChestReady(14_400, 0)]).toEqual([false, true, false]);
});

// The fields are the outcome, both scores and both changes. A sixth field, as in the second case,
// changes nothing in what is expected.
test.each([
  ['1|340|310|25|-25', true, '积分340（+25）', '积分310（-25）'],
  ['1|300|310|0|0|1', true, '积分300（0）', '积分310（0）'],
  ['0|320|330|-20|20', false, '积分320（-20）', '积分330（+20）'],
  ['', false, '积分0（0）', '积分0（0）'],
])('the result "%s"', (param, isWon, own, other) => {
  expect(matchResult(param)).toEqual({ isWon, own, other });
});

test('rewards that can be taken come first, those that were taken last', () => {
  // The ids run down from 6 to 1. State 1 gives 2 and 4, state 0 gives 1 and 5, state 2 gives 3
  // and 6, each group by rising id.
  const rewards = [2, 0, 1, 2, 1, 0].map((state, i) => ({ id: 6 - i, state }));
  expect(inOrder(rewards).map(({ id }) => id)).toEqual([2, 4, 1, 5, 3, 6]);
});

test.each([
  ['ahead', 0, 'unlock', undefined],
  ['reached', 1, 'claim', 'claim'],
  ['half taken', 2, 'unlock', 'claim'],
  ['taken', 3, undefined, undefined],
])('a level of a pass that is %s: without the pass, and with it', (_, state, without, owned) => {
  const deed = (isBought: boolean) =>
    lookOfLevel({ state, isBought, isReady: state === 1 || (state === 2 && isBought) }).deed;
  expect([deed(false), deed(true)]).toEqual([without, owned]);
});
