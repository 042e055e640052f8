import { beforeEach, expect, test } from 'vitest';
import { connect, playerOf, serve, start, turn } from '.';
import { seedOf } from './random';
import { after, connection } from './server';
import { state } from './state';
import { resetSwitches, switches, switchesIn, withSwitches } from './switches';

const hut = switches('hut', {
  open: { about: 'The hut is open', value: true },
  guests: { about: 'How many sit in it', value: 3 },
  tea: { about: 'What they drink', value: 'green', choices: ['green', 'black'] },
});
const page = (url: string, body = '') => serve({ url, body, host: 'here:1' });

const later: { ms: number; run(): void }[] = [];
const failures: unknown[] = [];
const saved = new Map<string, Record<string, unknown>>();
const begin = () =>
  start({
    address: 'ws://here/',
    saved,
    now: () => 0,
    after: (ms, run) => later.push({ ms, run }),
    failed: (error) => failures.push(error),
  });
beforeEach(() => {
  resetSwitches();
  begin();
});

test.each([
  ['hut.open', 'false', true, { open: false }],
  ['hut.open', 'no', false, { open: true }],
  ['hut.guests', '12', true, { guests: 12 }],
  ['hut.guests', 'many', false, { guests: 3 }],
  ['hut.tea', 'black', true, { tea: 'black' }],
  ['hut.tea', 'blue', false, { tea: 'green' }],
  ['hut.gone', '1', false, {}],
])('setting %s to %s', (name, text, isDone, result) => {
  expect(turn(name, text)).toBe(isDone);
  expect(hut).toMatchObject(result);
});

test('switches are set on their page', async () => {
  expect(await page('/practice', 'name=hut.tea&value=black')).toMatchObject({ status: 200 });
  expect(await page('/practice', 'name=hut.tea&value=<b>')).toMatchObject({ status: 400 });
  expect(hut.tea).toBe('black');
  connection.refuse = '"><script>';
  expect((await page('/practice'))?.text).not.toContain('"><script>');
});

test('a switch in the address counts for the one who has come by it, also later, and for nobody else', () => {
  const seen: number[] = [];
  const look = () => after(1, () => seen.push(hut.guests));
  withSwitches(switchesIn(new URLSearchParams('hut.guests=7&hut.tea=blue&lang=en')), () => {
    look();
    expect(hut).toMatchObject({ guests: 7, tea: 'green' });
  });
  look();
  hut.guests = 5;
  for (const { run } of later.splice(0)) run();
  expect(seen).toEqual([7, 5]);
});

test('what a family keeps of a player outlives the server, and chance repeats itself', () => {
  const purse = state('purse', () => ({ coins: 5 }));
  purse(playerOf('me')).coins--;
  const first = playerOf('me').random();
  begin();
  expect(purse(playerOf('me')).coins).toBe(4);
  Object.assign(playerOf('me').saved, { seed: seedOf('me') });
  expect(playerOf('me').random()).toBe(first);
  expect(playerOf('you').random()).not.toBe(first);
});

test('what was kept before a field was added gets that field, and nobody is like an object', () => {
  saved.set('me', { barn: { rice: 2 }, sty: 'pigs' });
  begin();
  const barn = state('barn', () => ({ rice: 5, hay: 1 }));
  expect(barn(playerOf('me'))).toEqual({ rice: 2, hay: 1 });
  barn(playerOf('me')).hay--;
  expect(barn(playerOf('me'))).toEqual({ rice: 2, hay: 0 });
  expect(state('sty', () => ({ pigs: 3 }))(playerOf('me'))).toEqual({ pigs: 3 });
  for (const account of ['__proto__', 'constructor']) barn(playerOf(account)).rice = 0;
  expect(barn(playerOf('you')).rice).toBe(5);
});

test('a damaged message is reported, and the line stays open', () => {
  const sent: unknown[] = [];
  const client = connect({ send: (message) => sent.push(message), close: () => sent.push('closed') });
  client.receive(new Uint8Array([0, 0, 0x7f, 0xff]));
  client.receive(new Uint8Array([0, 9, 0, 57, 0, 200]));
  expect(failures).toHaveLength(2);
  expect(sent).toEqual([]);
});
