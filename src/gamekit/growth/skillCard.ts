import type { Node } from '../../engine/Node';
import { group, type Part, type Props } from '../../engine/scene';
import { piece } from '../../uikit/kit/frames';
import { story, text } from '../../uikit/kit/texts';
import { skillGrid } from '../cells/parts';

const HEIGHT = 124;
const TEXT_X = 118;

/**
 * A skill with its name and all that it does: `skillCard('now', { x: 40, y: 90, width: 560 })`. `showSkillCard` fills it.
 * `room` at the right is for `more`.
 */
export const skillCard = <const N extends string, const C extends Part[]>(
  name: N,
  { width, height = HEIGHT, room = 0, ...props }: Props<Node> & { width: number; room?: number },
  ...more: C
) => {
  const lines = { x: TEXT_X, width: width - TEXT_X - 18 - room };
  return group(
    name,
    { ...props, width, height },
    piece('common/row.png', { width, height }),
    skillGrid({ name: 'skill', x: 16, y: (height - 88) / 2 }),
    text({ name: 'txtName', y: 10, height: 34, valign: 'middle', fontSize: 24, ...lines }),
    story({ name: 'txtDesc', y: 46, height: height - 58, overflow: 'shrink', fontSize: 20, leading: 2, ...lines }),
    ...more,
  );
};
