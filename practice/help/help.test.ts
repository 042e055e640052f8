import { expect, test } from 'vitest';
import { Help } from '../../src/data/Help';
import { startServer } from '../../test/server';

/** Asked of the event itself. */
const elsewhere: readonly number[] = [Help.DRAGON_TREASURE_CHANCES];

test('every page that explains itself has words of its own', () => {
  const { ask } = startServer();
  const titleOf = (id: number) => ask('CG_HELP_MISC_QUERY', id).GC_HELP_MISC_QUERY!.title;
  const general = titleOf(-1);
  const silent = Object.entries(Help).filter(([, id]) => !elsewhere.includes(id) && titleOf(id) === general);
  expect(silent).toEqual([]);
});
