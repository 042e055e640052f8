/*
 * Checks the two answers an entry can give: before `fill` either false with a toast or the result
 * of its fallback, afterwards what the feature returns. The entries stand outside the tests and
 * start empty, so the first test has to look at the closed state before it fills them.
 */
import { expect, test, vi } from 'vitest';
import { resetStores } from '../engine/store';
import { entries, entry, NOT_OPEN_YET } from './entry';
import { Toast } from './Toast';

const writeMail = entry<[to: string]>();
const drawMore = entries<'shop' | 'pool', [times: number], boolean>();
const level = entry((place: number) => place);
const heldOf = entries((type: number, more: number) => type + more);

test('a way is closed until its feature is there, and what it knows has an answer before', () => {
  const toast = vi.spyOn(Toast, 'show').mockImplementation(() => {});
  const mails: string[] = [];
  const drawn: number[] = [];
  expect([writeMail('关羽'), drawMore('pool', 1), level(3), heldOf(7, 1)]).toEqual([false, false, 3, 8]);
  expect(toast.mock.calls).toEqual([[NOT_OPEN_YET], [NOT_OPEN_YET]]);

  writeMail.fill((to) => mails.push(to));
  // Ten draws are refused: `10 < 10` is false, so nothing is pushed and the caller hears false.
  // `mails.push` returns 1, and whatever is not exactly false counts as true.
  drawMore.fill({ pool: (times) => times < 10 && !!drawn.push(times) });
  level.fill(() => 60);
  heldOf.fill({ 7: () => 0 });
  expect([drawMore.has('pool'), drawMore.has('shop')]).toEqual([true, false]);
  expect([writeMail('关羽'), drawMore('pool', 1), drawMore('pool', 10)]).toEqual([true, true, false]);
  expect(drawMore('shop', 1)).toBe(false);
  expect([level(3), heldOf(7, 1), heldOf(8, 1)]).toEqual([60, 0, 9]);
  expect([mails, drawn, toast.mock.calls.length]).toEqual([['关羽'], [1], 3]);

  // @ts-expect-error It needs to know to whom.
  writeMail();
  // @ts-expect-error Nobody draws there.
  drawMore('arena', 1);
});

test('two features can not fill the same, but a test takes its place until the next reset', () => {
  const openRankings = entry(() => 'none');
  openRankings.fill(() => 'rankings');
  expect(() => openRankings.fill(() => 'others')).toThrow('Two features');
  resetStores();
  openRankings.fill(() => 'test');
  expect(openRankings()).toBe('test');
  resetStores();
  expect(openRankings()).toBe('rankings');
});
