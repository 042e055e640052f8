import { MINUTE } from '../../src/base/durations';
import { answerTo } from './answer';
import { type Line, Player } from './Player';
import { state } from './state';
import { keepingSwitches, type OwnSwitches, switches, withSwitches } from './switches';
import { type Request, readRequest } from './wire';

export interface Options {
  /** Where clients connect: "ws://127.0.0.1:8192/". */
  address: string;
  /** Players' states by account: plain data, changed in place. */
  saved: Map<string, Record<string, unknown>>;
  /** Wall clock, in milliseconds. */
  now(): number;
  after(ms: number, run: () => void): void;
  /** Hears every request before it is answered. */
  heard?(request: Request): void;
  failed(error: unknown): void;
}

let options: Options;
const players = new Map<string, Player>();

/** Begins anew, with nobody there. */
export function start(given: Options) {
  for (const player of playersHere()) player.hangUp();
  players.clear();
  options = given;
}

export const now = () => options.now();
/** The moment in whole seconds, as messages tell it. */
export const seconds = () => Math.floor(now() / 1000);
export const address = () => options.address;
/** What goes wrong then is reported, and the server goes on. */
export const after = (ms: number, run: () => void) =>
  options.after(
    ms,
    keepingSwitches(() => {
      try {
        run();
      } catch (error) {
        options.failed(error);
      }
    }),
  );

export function playerOf(account: string): Player {
  let player = players.get(account);
  if (!player) {
    const saved = options.saved.get(account) ?? {};
    options.saved.set(account, saved);
    player = new Player(account, saved, post);
    players.set(account, player);
  }
  return player;
}

/** Somebody who has come to this server, be he here or not. */
export const knownPlayer = (account: string) =>
  'role' in (options.saved.get(account) ?? {}) ? playerOf(account) : undefined;
/** Keeps what belongs to several players. Nobody is called like that. */
export const common = () => playerOf('\0');
export const everyPlayer = () => [...options.saved.keys()].flatMap((account) => knownPlayer(account) ?? []);

const seen = state('seen', () => ({ at: seconds() }));
/** When somebody was here last: while he only looks on, within some minutes. */
export const lastSeen = (player: Player) => seen(player).at;
/** Seconds since then; 0 while he is here. */
export const awayFor = (player: Player) => (player.line ? 0 : Math.max(1, seconds() - lastSeen(player)));

/** The accounts of all who may have changed since this was asked last. */
export function changedPlayers() {
  const changed = [...players.values()].filter(({ isTouched }) => isTouched);
  for (const player of changed) player.isTouched = false;
  return changed.map(({ account }) => account);
}

/** Those who are connected. */
export const playersHere = () => [...players.values()].filter((player) => player.line);

/** What can go wrong on the way. */
export const connection = switches('connection', {
  late: { about: 'Every answer comes so many milliseconds late', value: 0 },
  silent: { about: 'Nothing is answered at all', value: false },
  dead: { about: 'Nothing arrives any more, here or there, and nobody says so', value: false },
  refuse: { about: 'Every request of a player but the login is refused with this text', value: '' },
  cut: {
    about: 'Cuts the connection of everybody',
    run() {
      for (const player of playersHere()) player.hangUp();
    },
  },
});

const post = ({ line, switches }: Player, message: Uint8Array<ArrayBuffer>) =>
  withSwitches(switches, () => {
    if (connection.dead) return;
    if (connection.late) options.after(connection.late, () => line?.send(message));
    else line?.send(message);
  });

const stirring: ((player: Player) => void)[] = [];
/** Runs when something may have changed for a player: he has asked for it, or its time has come. */
export const whenStirred = (run: (player: Player) => void) => {
  stirring.push(run);
};
export const stir = (player: Player) => {
  seen(player).at = seconds();
  for (const run of stirring) run(player);
};

/** What clients say by themselves is no request: there is nothing to refuse. */
const reports = ['CG_HEART_BEAT', 'CG_GUIDE_STEP_FINISH', 'CG_CLIENT_ERROR'];

const LOOKS_ON = 5 * MINUTE;

/** Tells a client that its account has logged in elsewhere: it does not come back by itself. */
const ELSEWHERE = 4;

/** A client has connected, by an address that may hold switches. Who it is follows from its first message. */
export function connect(line: Line, own?: OwnSwitches) {
  let player: Player | undefined;
  const enter = (account: string, way: 'line' | 'middle') => {
    player = playerOf(account);
    if (way === 'line' && player.line !== line) {
      player.send.GC_DISCONNECT({ code: ELSEWHERE });
      player.hangUp();
    }
    player[way] = line;
    player.switches = own;
  };
  function hear(request: Request) {
    const [name, ...fields] = request;
    options.heard?.(request);
    if (connection.silent || connection.dead) return;
    if (name === 'CG_ASK_LOGIN') enter(request[1], 'line');
    else if (name === 'CG_MIDDLE_LOGIN') enter(request[1], 'middle');
    else if (player && connection.refuse && !reports.includes(name)) {
      player.refuse(connection.refuse);
      return;
    }
    if (!player) return;
    answerTo(name)?.(player, ...(fields as never[]));
    if (!reports.includes(name)) stir(player);
    else if (lastSeen(player) < seconds() - LOOKS_ON) seen(player).at = seconds();
  }
  return {
    receive(message: Uint8Array) {
      try {
        const request = readRequest(message);
        withSwitches(own, () => hear(request));
      } catch (error) {
        options.failed(error);
      }
    },
    closed() {
      if (player?.line === line) player.line = undefined;
      if (player?.middle === line) player.middle = undefined;
    },
  };
}
