import { appendFileSync, existsSync, readFileSync, renameSync, rmSync, writeFileSync } from 'node:fs';

type State = Record<string, unknown>;
/** Players' states by account. A player may be called like something that every object has. */
export type Players = Map<string, State>;

const isState = (value: unknown): value is State =>
  typeof value === 'object' && value !== null && !Array.isArray(value);

function parsed(text: string): unknown {
  try {
    return JSON.parse(text);
  } catch {
    return undefined;
  }
}

function read(file: string): Players {
  if (!existsSync(file)) return new Map();
  const players = parsed(readFileSync(file, 'utf8'));
  if (isState(players) && Object.values(players).every(isState)) return new Map(Object.entries(players)) as Players;
  const aside = `${file}.${Date.now()}.damaged`;
  renameSync(file, aside);
  console.error(`${file} is damaged. It is kept as ${aside}, and all players begin anew.`);
  return new Map();
}

/** Beside the file: a line for each time that a player has changed since it was written, with what is new and what is gone. */
const changesOf = (file: string) => `${file}.changes`;

function readChanges(file: string, players: Players) {
  if (!existsSync(changesOf(file))) return;
  for (const line of readFileSync(changesOf(file), 'utf8').split('\n')) {
    // What was broken off was written again, or its player has lost a second.
    const change = parsed(line);
    if (!Array.isArray(change) || !isState(change[1])) continue;
    const [account, fresh, gone = []] = change;
    const player = { ...players.get(account), ...fresh };
    for (const part of gone) delete player[part];
    players.set(account, player);
  }
}

type Texts = ReadonlyMap<string, string>;
/** The parts of a player's state as they are written. */
const textsOf = (player: State = {}): Texts =>
  new Map(
    Object.entries(player).flatMap(([part, value]) => (value === undefined ? [] : [[part, JSON.stringify(value)]])),
  );

const joined = (parts: Iterable<readonly [string, string]>) =>
  `{${[...parts].map(([part, text]) => `${JSON.stringify(part)}:${text}`).join()}}`;

/** What leads from one to the other; nothing when they are the same. */
function changeLine(account: string, before: Texts, now: Texts) {
  const fresh = [...now].filter(([part, text]) => text !== before.get(part));
  const gone = [...before.keys()].filter((part) => !now.has(part));
  if (!fresh.length && !gone.length) return '';
  // It begins a line: whatever was broken off before stands alone.
  return `\n[${JSON.stringify(account)},${joined(fresh)},${JSON.stringify(gone)}]`;
}

const isRunning = (id: number) => {
  try {
    return process.kill(id, 0);
  } catch (error) {
    return (error as NodeJS.ErrnoException).code === 'EPERM';
  }
};

/** Somebody else has the file. */
export class InUse extends Error {}

/** Two servers would overwrite each other's players. Returns what gives the file back. */
function occupy(file: string) {
  const sign = `${file}.lock`;
  const leave = () => rmSync(sign, { force: true });
  const owner = existsSync(sign) ? Number(readFileSync(sign, 'utf8')) : process.pid;
  if (owner !== process.pid && isRunning(owner)) {
    throw new InUse(
      `${file} is in use: another server keeps its players there (process ${owner}). End that one, or save into another file. If there is none, delete ${sign}.`,
    );
  }
  // Nobody has left this one who could have come back for it.
  leave();
  try {
    writeFileSync(sign, String(process.pid), { flag: 'wx' });
  } catch (error) {
    if ((error as NodeJS.ErrnoException).code === 'EEXIST') return occupy(file);
    // Nothing can be written there, which is said when there is something to write.
  }
  return leave;
}

/** Of changes that are written before the whole file is. */
const MANY = 32e6;

/** The players in a file, and how they get there. What can't be written is said once, and the game goes on. */
export function openPlayers(file?: string) {
  if (!file) return { players: new Map() as Players, write(_: readonly string[]) {}, close() {} };
  const leave = occupy(file);
  const players = read(file);
  readChanges(file, players);
  /** As they stand in the file or beside it. */
  const allTexts = () => new Map([...players].map(([account, player]) => [account, textsOf(player)]));
  let written = allTexts();
  const waiting = new Set<string>();
  let length = 0;
  let isFailing = false;

  function attempt(write: () => void) {
    try {
      write();
      isFailing = false;
    } catch (error) {
      if (!isFailing) console.error(`The players are not saved: ${error}`);
      isFailing = true;
    }
  }

  function writeAll() {
    const now = allTexts();
    const lines = [...now].map(([account, texts]) => `${JSON.stringify(account)}: ${joined(texts)}`);
    writeFileSync(`${file}.part`, `{\n${lines.join(',\n')}\n}\n`, { flush: true });
    renameSync(`${file}.part`, file!);
    rmSync(changesOf(file!), { force: true });
    written = now;
    length = 0;
  }
  if (existsSync(changesOf(file))) attempt(writeAll);

  function writeChanged() {
    const now = [...waiting].map((account) => [account, textsOf(players.get(account))] as const);
    const lines = now.map(([account, texts]) => changeLine(account, written.get(account) ?? new Map(), texts)).join('');
    if (lines) appendFileSync(changesOf(file!), lines);
    for (const [account, texts] of now) written.set(account, texts);
    waiting.clear();
    length += lines.length;
    if (length > MANY) writeAll();
  }

  return {
    players,
    /** Those who may have changed. */
    write(accounts: readonly string[]) {
      for (const account of accounts) waiting.add(account);
      attempt(writeChanged);
    },
    close() {
      attempt(writeAll);
      leave();
    },
  };
}
