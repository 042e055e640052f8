import type { CheckedText } from '../../../boot/platform/hooks';
import { sayUnchecked, type WordCheck } from '../../../boot/platform/wordChecks';
import { after } from '../../../engine/timers';
import { fieldsOf, say } from '../answers';
import { type Answer, sdk, type Told } from './sdk';

/** What may be posted, or why nothing may. Anything else is no answer. */
type Verdict = CheckedText | string | undefined;

const PATIENCE = 10_000;

type Question = [text: string, scene: string | number];
/** What a check is told. */
export const written = {
  text: (...[text]: Question) => text,
  scene: (...[, scene]: Question) => scene,
};

/** A check by a publisher's program. What it does not answer in time is not posted, and the player reads that. */
export function wordCheck(
  [path, ...told]: readonly [path: string, ...told: Told<Question>[]],
  read: (answer: Answer, text: string) => Verdict,
): WordCheck {
  const ask = sdk(path, ...told);
  return async (text, done, scene) => {
    const late = new Promise<undefined>((resolve) => after({}, 'late', PATIENCE, () => resolve(undefined)));
    const answer = await Promise.race([ask(text, scene), late]);
    const verdict = answer ? read(fieldsOf(answer), text) : undefined;
    if (!verdict) sayUnchecked();
    else if (typeof verdict === 'string') say(verdict);
    else done(verdict);
  };
}
