import { beforeEach, expect, test } from 'vitest';
import { resetStores } from '../engine/store';
import { Question } from './Question';
import { unlockAll } from './waiting';

const sent: string[] = [];
let question: Question<string>;

beforeEach(() => {
  resetStores();
  sent.length = 0;
  question = new Question((hero: string) => sent.push(hero) > 0);
});

test('answers that name nothing belong to the last question, and one is asked at a time', () => {
  for (const hero of ['guan', 'zhang', 'liu']) question.ask(hero);
  expect(sent).toEqual(['guan']);
  // The player has gone on to Liu.
  expect([question.answered(), question.answered()]).toEqual([undefined, 'liu']);
  expect(sent).toEqual(['guan', 'liu']);
  // The server tells by itself what has changed.
  expect(question.answered()).toBe('liu');
});

test('a refusal makes room for the next question', () => {
  question.ask('guan');
  question.ask('zhang');
  unlockAll();
  expect([sent, question.answered()]).toEqual([['guan', 'zhang'], 'zhang']);
});

test('what comes after a question was given up belongs to nobody', () => {
  question.ask('guan');
  expect(question.answered()).toBe('guan');
  question.ask('zhang');
  unlockAll();
  expect(question.answered()).toBeUndefined();
});
