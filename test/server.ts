// The practice server without a client in front of it: what it answers is there as records, at once.

import { beginBattle } from '../practice/fight/kinds';
import { type Options, start } from '../practice/frame';
import { answerTo } from '../practice/frame/answer';
import { greetings, inCity } from '../practice/frame/greet';
import { playerOf, stir } from '../practice/frame/server';
import { resetSwitches } from '../practice/frame/switches';
import type { ReplyName } from '../practice/frame/wire';
import { role } from '../practice/role';
import { newcomers } from '../practice/role/newcomers';
import type { ReceivedFields } from '../src/net/generated/received';
import type { Senders } from '../src/net/generated/senders';
import { readReply } from './messages';

/** Ten in the morning of a Wednesday, wherever that is. */
const MORNING = new Date(2024, 4, 15, 10).getTime();

/** The last message of each kind, by its name. */
export type Heard = Partial<ReceivedFields>;

/**
 * Everything begins anew, and somebody who has played for long has just come into the city:
 *
 *     const server = startServer();
 *     expect(server.ask('CG_JJC_QUERY').GC_JJC_QUERY).toMatchObject({ rank: 0 });
 */
export function startServer({ isNewcomer = false, saved = new Map() as Options['saved'], begins = MORNING } = {}) {
  let now = begins;
  let later: { at: number; run(): void }[] = [];
  const told: (readonly [ReplyName, object])[] = [];
  /** Of the last answer. */
  let from = 0;
  start({
    address: 'ws://here/',
    saved,
    now: () => now,
    after: (ms, run) => later.push({ at: now + ms, run }),
    failed(error) {
      throw error;
    },
  });
  resetSwitches();
  newcomers.rich = !isNewcomer;
  const player = playerOf('me');
  player.line = {
    send(message) {
      told.push(readReply(message));
    },
    close() {},
  };
  for (const tell of [...greetings, ...inCity]) tell(player);

  /** What the player hears while something happens. */
  function hear(happens: () => void): Heard {
    from = told.length;
    happens();
    stir(player);
    return Object.fromEntries(told.slice(from));
  }
  return {
    player,
    hear,
    /** Everything that was told since the player came. */
    told,
    /** All messages of a kind that have come with the last answer: long lists come piece by piece. */
    all: <K extends ReplyName>(kind: K) =>
      told.slice(from).flatMap(([name, fields]) => (name === kind ? [fields as ReceivedFields[K]] : [])),
    ask: <K extends keyof Senders>(name: K, ...fields: Parameters<Senders[K]>) =>
      hear(() => answerTo(name)!(player, ...(fields as never[]))),
    /** Fights, and sees the result at once. */
    fight: (type: number, target = '') => hear(() => beginBattle(player, type, target, true)),
    /** Time passes at one stroke, and whatever is due happens then. */
    pass: (seconds: number) =>
      hear(() => {
        now += 1000 * seconds;
        const due = later.filter(({ at }) => at <= now);
        later = later.filter(({ at }) => at > now);
        for (const { run } of due) run();
      }),
  };
}
export type Server = ReturnType<typeof startServer>;

/** The same with a second player on the server, and what he hears. */
export function startTwo() {
  const server = startServer();
  const friend = playerOf('you');
  Object.assign(role(friend), { name: '阿斗' });
  const heard: (readonly [name: string, fields: object])[] = [];
  friend.line = { send: (message) => heard.push(readReply(message)), close() {} };
  return {
    ...server,
    friend,
    heard: <K extends ReplyName>(name: K) =>
      heard.flatMap(([one, fields]) => (one === name ? [fields as ReceivedFields[K]] : [])),
    friendAsks<K extends keyof Senders>(name: K, ...fields: Parameters<Senders[K]>): Heard {
      const from = heard.length;
      answerTo(name)!(friend, ...(fields as never[]));
      return Object.fromEntries(heard.slice(from));
    },
  };
}
