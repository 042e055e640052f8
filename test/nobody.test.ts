// Lists in messages may be empty, and those within them. `VIEWS=all npm test -- nobody` tries it on everything that can be seen.
import { beforeAll, expect, test } from 'vitest';
import { playerOf } from '../practice/frame';
import { type Reply, type ReplyName, writeReply } from '../practice/frame/wire';
import { onError } from '../src/engine/errors';
import { startGame } from './game';
import { readReply } from './messages';
import { step } from './time';
import { lookAt, shotViews, type View } from './views';

const usual = [
  'teamArena',
  'fogFaceOff',
  'friendBossRanking',
  'rankingTeams',
  'tacticsUp',
  'talentUp',
  'runeWorn',
  'smithy',
];
/** They end what is looked at. */
const endings = /DISCONNECT|LOGIN|COMBAT_BEGIN|COMBAT_FRAME/;

let views: readonly View[];
beforeAll(async () => {
  const all = await shotViews(() => {});
  views = process.env.VIEWS === 'all' ? all : all.filter(({ name }) => usual.includes(name));
});

/** `depth` 0 empties all lists, 1 those in their records. */
function emptied(value: unknown, depth: number): unknown {
  if (Array.isArray(value)) return depth ? value.map((one) => emptied(one, depth - 1)) : [];
  if (!(value instanceof Object)) return value;
  return Object.fromEntries(Object.entries(value).map(([name, one]) => [name, emptied(one, depth)]));
}

/** Shows something, and says what the server has told for it. */
async function messagesOf(view: View) {
  const line = playerOf('test').line!;
  const { send } = line;
  const told = new Map<ReplyName, object>();
  line.send = (message) => {
    const [name, fields] = readReply(message);
    if (!endings.test(name)) told.set(name, fields);
    send.call(line, message);
  };
  await lookAt(view);
  line.send = send;
  return told;
}

test('what is open stays whole when the server tells of nobody any more', { timeout: 3_000_000 }, async () => {
  const failed = new Set<string>();
  for (const view of views) {
    await startGame();
    onError(() => {});
    // Some want a game in which more has happened.
    const told = await messagesOf(view).catch(() => []);
    for (const [name, fields] of told) {
      onError((error) => failed.add(`${view.name}, ${name}: ${(error as Error).stack}`));
      for (const depth of [1, 0]) {
        playerOf('test').line!.send(writeReply(name, emptied(fields, depth) as Reply<typeof name>));
        await step(50);
      }
    }
  }
  expect([...failed]).toEqual([]);
});
