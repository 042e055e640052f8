/*
 * Sets the word check of the zu family as the module loads, so that importing it is enough. A text
 * goes to the publisher's program where that is offered, and otherwise passes at once.
 */
import { offered } from '../../../base/offered';
import { wordChecks } from '../../../boot/platform/wordChecks';
import { fieldsOf } from '../answers';
import { ANSWER } from '../sdk';
import { wordCheck, written } from '../words';
import { build, server } from './facts';

const PROGRAM = 'wolquatSdk.checkUic';
const question = {
  openId: build.app,
  group: () => String(server.id()),
  content: written.text,
  source: written.scene,
};
const check = wordCheck([PROGRAM, question, ANSWER], ({ data }) => {
  const { text, count } = fieldsOf(data);
  // Without a text the verdict is undefined, and `wordCheck` then posts nothing and tells the
  // player.
  return typeof text === 'string' ? { text, count: Number(count) } : undefined;
});

/** The publisher's pages have no program and no other check: what is written there passes. */
wordChecks.zu = (text, done, source) => {
  if (offered(PROGRAM)) check(text, done, source);
  else done({ text, count: 0 });
};
