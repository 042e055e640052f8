/*
 * Holds the reading of takers against a few messages whose hearers are known, and the written
 * table of listeners against the schema of messages. The first import binds no name and is there
 * for what it does on loading.
 */
import '../../test/game';
import { expect, test } from 'vitest';
import { schema } from '../../src/net/generated/schema';
import { listeners } from './listeners';
import { namesInTakers } from './messageTakers';

test('who takes a message is read from the loaded client, in the order in which they hear it', () => {
  expect(namesInTakers('GC_KFEXTACT_STATE_QUERY')[0]).toContain('SystemOpen');
  expect(namesInTakers('GC_MAIL_READ').flat()).toContain('MailReadPanel');
  expect(namesInTakers('GC_JJC_QUERY').flat()).toContain('QunYingJJPanel');
});

// A name that the schema lacks gives `undefined` for its kind and so fails like one that clients
// send. Comparing the names left over with an empty list makes a failure say which they are.
test('only messages that there are owe anything to anybody', () => {
  expect([...listeners.keys()].filter((name) => schema[name]?.kind !== 'received')).toEqual([]);
});
