/*
 * Fills the storage, opens the progress and compares what each field then holds as text.
 */
import { expect, test } from 'vitest';
import { storage } from '../../../../engine/storage';
import { openProgress } from './progress';

const fields = ['VERSION', 'CurLevelVal', 'MoneyVal', 'Guide_1', 'Guide_2'];

// 21 is one past the last level, so it falls back to 1, while the sound hint beside it is kept.
test.each([
  ['a first visit', {}, ['1', '1', '0', '0', '0']],
  ['a later one', { VERSION: '1', CurLevelVal: '7', MoneyVal: '31', Guide_1: '1' }, ['1', '7', '31', '1', '0']],
  ['what another version has left', { VERSION: '2', CurLevelVal: '7', MoneyVal: '31' }, ['1', '1', '0', '0', '0']],
  ['what is damaged', { VERSION: '1', CurLevelVal: '21', MoneyVal: 'x', Guide_1: '1' }, ['1', '1', '0', '1', '0']],
])('%s', (_, found: Record<string, string>, expected) => {
  // What a case doesn't name is removed, or the case before would leak in.
  for (const field of fields) {
    if (field in found) storage.set(`Grid____${field}`, found[field]);
    else storage.remove(`Grid____${field}`);
  }
  openProgress();
  expect(fields.map((field) => storage.get(`Grid____${field}`))).toEqual(expected);
});
