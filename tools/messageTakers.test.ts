import { expect, test } from 'vitest';
import { schema } from '../src/net/generated/schema';
import { listeners } from './listeners';
import { messageTakers } from './messageTakers';

test('who takes a message is read from the code, in the order in which they hear it', () => {
  const takers = messageTakers();
  const namesOf = (message: string) => takers.get(message)?.map(({ names }) => names);
  expect(namesOf('GC_KFEXTACT_STATE_QUERY')?.[0]).toContain('SystemOpen');
  // A method that is handed over, and an object of the file that is handed over whole.
  expect(namesOf('GC_HELP_MISC_QUERY')?.flat()).toContain('CommonHelpPanel');
  expect(namesOf('GC_MIDDLE_LOGOUT')?.flat()).toContain('Msg');
});

test('only messages that there are owe anything to anybody', () => {
  expect([...listeners.keys()].filter((name) => schema[name]?.kind !== 'received')).toEqual([]);
});
