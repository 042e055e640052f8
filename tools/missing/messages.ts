/*
 * Compares the message schema with the code that takes or answers messages, and lists what is left
 * over on both sides. For messages that are taken already, `owed` checks the names that
 * `listeners` asks for against those that the takers mention, in their order.
 */
import { answerTo } from '../../practice/frame/answer';
import { schema } from '../../src/net/generated/schema';
import { listeners } from '../listeners';
import { messageTakers, type Taker } from '../messageTakers';
import type { Missing } from '../missing';
import { isUnheard } from '../unheard';

const messages = (wanted: 'received' | 'sent') =>
  Object.entries(schema).flatMap(([name, { kind }]) => (kind === wanted ? [name] : []));

/** What some of those who should hear a message still miss, though others hear it. */
function owed(name: string, cases: readonly string[][], takers: readonly Taker[]) {
  const heard = takers.flatMap(({ names }, i) => names.map((one) => ({ one, i })));
  // The first mention counts, and -1 means that nobody mentions it.
  const placeOf = (one: string) => heard.findIndex((other) => other.one === one);
  const missing = [...new Set(cases.flat())].filter((one) => placeOf(one) < 0);
  const late = cases.flatMap((names) =>
    names.flatMap((one, i) => {
      // Only neighbours are compared. For the case A, B and takers that name B and then A, B is at
      // 0 and A at 1, which gives "A before B". If A is missing, its -1 is never the greater one,
      // so it is reported as missing alone.
      const next = names[i + 1];
      return next && placeOf(next) >= 0 && placeOf(next) < placeOf(one) ? [`${one} before ${next}`] : [];
    }),
  );
  return missing.length || late.length ? [`${name}: ${[...missing, ...late].join(', ')}`] : [];
}

export const missing: Missing = () => {
  const takers = messageTakers();
  return {
    'Server messages that nobody receives': messages('received').filter(
      (name) => !takers.has(name) && !isUnheard(name),
    ),
    'Server messages that some receive and others still have to': [...listeners].flatMap(([name, cases]) =>
      takers.has(name) ? owed(name, cases, takers.get(name)!) : [],
    ),
    'Client messages that the practice server does not answer': messages('sent').filter((name) => !answerTo(name)),
  };
};
