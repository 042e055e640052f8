import { expect, test } from 'vitest';
import { int8, list, received, record, type Schema, sent, text } from '../../src/net/wire/schema';
import { faultsOf } from './wireCode';

const GoodInfo = record({ id: int8 });

test.each<[string, Record<string, Schema>, string[]]>([
  ['nothing', { CG_ASK: sent(1, { in_: int8, all: list(int8) }), GC_TELL: received(1866, { new_: text }) }, []],
  ['an id that is taken', { CG_ASK: sent(7), GC_TELL: received(7) }, ['GC_TELL has the id of CG_ASK: 8 is free']],
  ['an id out of range', { CG_ASK: sent(40_000) }, ['CG_ASK: ids go from 1 to 32767']],
  ['a record that nobody describes', { GC_TELL: received(1, { it: list('BadInfo') }) }, ['GC_TELL.it: BadInfo?']],
  ['a record to the server', { CG_ASK: sent(1, { it: 'GoodInfo' }) }, ['CG_ASK.it: records only come from servers']],
  ['a list of texts', { CG_ASK: sent(1, { it: list(text) }) }, ['CG_ASK.it: texts have no lists']],
  ['a word of the language', { CG_ASK: sent(1, { new: int8 }) }, ['CG_ASK.new is no legal name']],
  ['a record without fields', { BadInfo: record({}) }, ['BadInfo has no fields']],
  [
    'records that hold each other',
    { AInfo: record({ b: list('BInfo') }), BInfo: record({ a: 'AInfo' }) },
    ['AInfo > BInfo > AInfo has no end'],
  ],
])('finds %s', (_, schemas, faults) => {
  expect(faultsOf(new Map(Object.entries({ GoodInfo, ...schemas })))).toEqual(faults);
});
