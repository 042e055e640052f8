import { spawnSync } from 'node:child_process';
import { mkdirSync, mkdtempSync, readdirSync, readFileSync, rmSync, writeFileSync } from 'node:fs';
import { createServer, get, type Server } from 'node:http';
import type { AddressInfo } from 'node:net';
import { tmpdir } from 'node:os';
import { join } from 'node:path';
import { afterAll, afterEach, beforeAll, beforeEach, expect, test, vi } from 'vitest';
import { WebSocket } from 'ws';
import { openPlayers } from './players';
import { openServer } from './server';
import { openSockets } from './sockets';

const said: string[] = [];
const heard: Buffer[] = [];
let http: Server;
const sockets = openSockets(async () => ({
  switchesIn: () => new Map(),
  connect: () => ({ receive: (message) => heard.push(message as Buffer), closed() {} }),
}));
beforeAll(async () => {
  http = createServer().on('upgrade', sockets.upgrade);
  await new Promise<void>((resolve) => http.listen(0, '127.0.0.1', resolve));
});
afterAll(() => {
  sockets.close();
  http.close();
});
beforeEach(() => {
  said.length = heard.length = 0;
  vi.spyOn(console, 'error').mockImplementation((text) => said.push(String(text)));
});
afterEach(() => vi.restoreAllMocks());

/** How it ends for a client that comes from there and does that. */
async function visit(origin: string | undefined, run: (client: WebSocket) => void, host = 'localhost:8192') {
  const address = `ws://127.0.0.1:${(http.address() as AddressInfo).port}/`;
  const client = new WebSocket(address, { origin, headers: { host } });
  return new Promise<string>((resolve) => {
    client.on('open', () => run(client));
    client.on('close', (code) => resolve(`closed ${code}`));
    client.on('error', (error) => resolve(error.message));
  });
}
const OWN = 'http://localhost:5173';
const say = (client: WebSocket) => client.send('hello', () => setTimeout(() => client.close(1000), 20));
const rawFrame =
  (...bytes: number[]) =>
  (client: WebSocket) =>
    (client as unknown as { _socket: { write(bytes: Buffer): void } })._socket.write(Buffer.from(bytes));

test.each<[string, string | undefined, (client: WebSocket) => void, string]>([
  ['a page of this machine', OWN, say, 'closed 1000'],
  ['a program', undefined, say, 'closed 1000'],
  ['a page from elsewhere', 'https://evil.example', say, 'Unexpected server response: 403'],
  ['a name that leads here', 'http://localhost.evil.example:8192', say, 'Unexpected server response: 403'],
  ['a frame without sense', OWN, rawFrame(0xff, 0xff, 0xff, 0xff), 'closed 1002'],
  ['a huge frame', OWN, (client) => client.send(new Uint8Array(1e6)), 'closed 1009'],
])('%s', async (_, origin, run, end) => {
  expect(await visit(origin, run)).toBe(end);
  expect(heard.map(String)).toEqual(end === 'closed 1000' ? ['hello'] : []);
  // Whatever it was, the next one is served.
  expect(await visit(OWN, say)).toBe('closed 1000');
});

test('no page reaches this machine by a name of its own', async () => {
  const evil = 'evil.example:8192';
  expect(await visit(undefined, say, evil)).toContain('403');
  const { host, close } = await openServer({ port: 0, built: [] });
  const statusFor = (name: string) =>
    new Promise((resolve) =>
      get(`http://${host}/version.json`, { headers: { host: name } }, (reply) => resolve(reply.resume().statusCode)),
    );
  expect([await statusFor(evil), await statusFor(host)]).toEqual([403, 200]);
  await close();
});

const folder = mkdtempSync(join(tmpdir(), 'players-'));
const file = join(folder, 'players.json');
beforeEach(() => {
  rmSync(folder, { recursive: true, force: true });
  mkdirSync(folder);
});
afterAll(() => rmSync(folder, { recursive: true, force: true }));

/** What the next server finds there. */
function kept() {
  const { players, close } = openPlayers(file);
  close();
  return Object.fromEntries(players);
}

test.each([
  ['no file yet', undefined, []],
  ['a good one', '{"me": {"role": {"lv": 3}}, "__proto__": {"role": {}}}', ['me', '__proto__']],
  ['an empty one', '', []],
  ['half of one', '{"me": {"role"', []],
  ['something else', '["me"]', []],
  ['players that are none', '{"me": 3}', []],
])('players come from %s', (_, text, accounts) => {
  if (text !== undefined) writeFileSync(file, text);
  const { players, close } = openPlayers(file);
  expect([...players.keys()]).toEqual(accounts);
  players.set('you', { role: { lv: 1 } });
  close();
  expect(Object.keys(kept())).toEqual([...accounts, 'you']);
  // What could not be read is kept, and spoken of.
  const aside = readdirSync(folder).filter((name) => name.endsWith('.damaged'));
  const isDamaged = text !== undefined && !accounts.length;
  expect(aside.map((name) => readFileSync(join(folder, name), 'utf8'))).toEqual(isDamaged ? [text] : []);
  expect(said).toHaveLength(Number(isDamaged));
});

test('a server that ends without a word loses nobody, also when its last words are broken off', () => {
  const { players, write } = openPlayers(file);
  const play = (account: string, lv: number) => {
    players.set(account, { lv, seed: 7, ...(lv === 1 && { guide: {} }) });
    write([account]);
  };
  for (const lv of [1, 2]) for (const account of ['me', 'you']) play(account, lv);
  play('me', 3);
  const [changes] = readdirSync(folder).filter((name) => name.endsWith('.changes'));
  const text = readFileSync(join(folder, changes), 'utf8');
  writeFileSync(join(folder, changes), text.slice(0, -3));
  expect(text.match(/seed/g)).toHaveLength(2);
  expect(kept()).toEqual({ me: { lv: 2, seed: 7 }, you: { lv: 2, seed: 7 } });
  expect(readdirSync(folder)).toEqual(['players.json']);
});

test('players who can not be saved play on, and are told of once', () => {
  const { players, write, close } = openPlayers(file);
  players.set('me', { lv: 2 });
  rmSync(folder, { recursive: true });
  write(['me']);
  write([]);
  expect(said).toEqual([expect.stringContaining('not saved')]);
  mkdirSync(folder);
  // He has left meanwhile.
  write([]);
  expect(readdirSync(folder)).toHaveLength(1);
  close();
  expect(kept()).toEqual({ me: { lv: 2 } });
});

test('two servers never keep their players in the same file at once', () => {
  const lock = `${file}.lock`;
  writeFileSync(lock, String(process.ppid));
  expect(() => openPlayers(file)).toThrow('in use');
  // One that was killed does not stand in the way.
  const { pid } = spawnSync(process.execPath, ['--version']);
  writeFileSync(lock, String(pid));
  const { close } = openPlayers(file);
  expect(readFileSync(lock, 'utf8')).toBe(String(process.pid));
  close();
  expect(readdirSync(folder)).toEqual(['players.json']);
});
