import { answerTo } from '../../../practice/frame/answer';
import { schema } from '../../../src/net/generated/schema';
import { isReceived } from '../../../src/net/receive';
import type { Missing } from '../../missing';
import { listeners } from '../listeners';
import { namesInTakers } from '../messageTakers';
import { isUnheard } from '../unheard';

const messages = (wanted: 'received' | 'sent') =>
  Object.entries(schema).flatMap(([name, { kind }]) => (kind === wanted ? [name] : []));

/** What some of those who should hear a message still miss, though others hear it. */
function owed(name: string, cases: readonly string[][]) {
  const heard = namesInTakers(name).flatMap((names, i) => names.map((one) => ({ one, i })));
  const placeOf = (one: string) => heard.findIndex((other) => other.one === one);
  const missing = [...new Set(cases.flat())].filter((one) => placeOf(one) < 0);
  const late = cases.flatMap((names) =>
    names.flatMap((one, i) => {
      const next = names[i + 1];
      return next && placeOf(next) >= 0 && placeOf(next) < placeOf(one) ? [`${one} before ${next}`] : [];
    }),
  );
  return missing.length || late.length ? [`${name}: ${[...missing, ...late].join(', ')}`] : [];
}

export const missing: Missing = () => ({
  'Server messages that nobody receives': messages('received').filter((name) => !isReceived(name) && !isUnheard(name)),
  'Server messages that some receive and others still have to': [...listeners].flatMap(([name, cases]) =>
    isReceived(name) ? owed(name, cases) : [],
  ),
  'Client messages that the practice server does not answer': messages('sent').filter((name) => !answerTo(name)),
});
