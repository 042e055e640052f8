import { box } from '../../engine/parts';
import { several } from '../../engine/scene';
import { checkBox } from './buttons';
import { at } from './sizes';
import { text } from './texts';

const ROW = 72;

/** Answers of which one can be chosen, below each other: `choices('answers', 4, { x: 56, y: 300, width: 528 })`, and a `Choice`. */
export const choices = <const N extends string>(
  name: N,
  count: number,
  { x, y, width }: { x: number; y: number; width: number },
) =>
  several(name, count, (i) =>
    box(
      { ...at(x, y + i * (ROW + 8), width, ROW), solid: true },
      checkBox({ name: 'tick', x: 10, y: 12, through: true }),
      text({ name: 'label', ...at(74, 0, width - 82, ROW), valign: 'middle', fontSize: 23, wrap: true }),
    ),
  );
