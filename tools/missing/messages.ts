import { answerTo } from '../../practice/frame/answer';
import { schema } from '../../src/net/generated/schema';
import { isReceived } from '../../src/net/receive';
import type { Missing } from '../missing';
import { isUnheard } from '../unheard';

const messages = (wanted: 'received' | 'sent') =>
  Object.entries(schema).flatMap(([name, { kind }]) => (kind === wanted ? [name] : []));

export const missing: Missing = () => ({
  'Server messages that nobody receives': messages('received').filter((name) => !isReceived(name) && !isUnheard(name)),
  'Client messages that the practice server does not answer': messages('sent').filter((name) => !answerTo(name)),
});
