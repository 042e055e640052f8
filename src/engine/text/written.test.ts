import { expect, test } from 'vitest';
import { nameIn } from './written';

test.each([
  ['\u3164Tom\u115f\uffa0 \u2800', 'Tom'],
  ['T\ufe0fo\u034fm\u180b\u{e0041}\u{e01ef}', 'Tom'],
  ['T\u200do\u200cm\u200d', 'Tom'],
  ['关\u200d羽\u00ad', '关羽'],
  ['❤\ufe0f Tom Lee', '❤ Tom Lee'],
  // Both of these look different without.
  ['می\u200cخواهم', 'می\u200cخواهم'],
  ['क्\u200dष', 'क्\u200dष'],
  // After this letter nothing is joined anyway.
  ['دا\u200cر', 'دار'],
])('%j names somebody %j', (text, name) => {
  expect(nameIn(text)).toBe(name);
});
