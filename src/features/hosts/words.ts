import { judge, type Verdict, type WordCheck } from '../../boot/platform/wordChecks';
import { fieldsOf } from './answers';
import { type Answer, sdk, type Told } from './sdk';

type Question = [text: string, scene: string | number];
/** What a check is told. */
export const written = {
  text: (...[text]: Question) => text,
  scene: (...[, scene]: Question) => scene,
};

/** A check by a program in the page: a publisher's, or the page's own. */
export function wordCheck(
  [path, ...told]: readonly [path: string, ...told: Told<Question>[]],
  read: (answer: Answer, text: string) => Verdict,
): WordCheck {
  const ask = sdk(path, ...told);
  return (text, done, scene) =>
    judge(
      ask(text, scene).then((answer) => (answer ? read(fieldsOf(answer), text) : undefined)),
      done,
    );
}
