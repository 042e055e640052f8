/*
 * Runs the automatic buying of GROCERY through twelve hours in which nobody opens the shop, and
 * reads the purchases from its record.
 */
import { expect, test } from 'vitest';
import { HOUR } from '../../src/base/durations';
import { Shop } from '../../src/data/Shop';
import { startServer } from '../../test/server';

test('what was ticked is bought whenever the shop has it, also while nobody looks', () => {
  const { ask, pass } = startServer();
  ask('CG_SHOP_AUTO_LIST_SELECT', '2', Shop.GROCERY);
  ask('CG_SHOP_AUTO_BUY_ACTIVE', 1, Shop.GROCERY);
  const times = () =>
    ask('CG_SHOP_AUTO_LIST_RECORD', Shop.GROCERY).GC_SHOP_AUTO_LIST_RECORD!.records.map(({ record }) =>
      Number(record.split('|')[0]),
    );
  const [first, ...more] = times();
  // Just one purchase is made at first; its time is what the later ones are measured from.
  expect(more).toEqual([]);
  pass(12 * HOUR);
  const later = times();
  expect(later.length).toBeGreaterThan(2);
  // As soon as it was there, not when somebody came.
  expect(later.every((time) => (time - first) % (2 * HOUR) === 0)).toBe(true);
});
