import { Lang } from '../../base/Lang';
import { BR } from '../../uikit/markup';

/** Help that lists what an item can hold comes from the item, not from the number of the text. */
export const isAboutContents = (helpId: number) => (helpId >= 142 && helpId <= 144) || (helpId >= 149 && helpId <= 181);

/** The number under which every list of contents is answered. */
const CONTENTS = 150;

export const isAnswerTo = (asked: number, answered: number) => answered === (isAboutContents(asked) ? CONTENTS : asked);

/** Contents come as "name;count;percentage|...|" and become a numbered list. Any other text stays as it is. */
export function helpText(content: string): string {
  const lines = content.split('|');
  if (lines.length === 1) return content;
  return lines
    .slice(0, -1)
    .map((line, i) => Lang.getLangArg('{1}、{2}x{3}概率---{4}%', [i + 1, ...line.split(';')]) + BR)
    .join('');
}
