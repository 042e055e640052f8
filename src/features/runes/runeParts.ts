import type { List } from '../../engine/controls/List';
import type { Props } from '../../engine/scene';
import { cellsOf, image, list, skillGrid, text } from '../../gamekit/kit';

const LINE = 32;
const SKILL = 66;
const MOST = 3;

/** Attributes where there is little room; those that are rare are marked. `showRuneLines` fills them. 96 high. */
export const runeLines = <const N extends string>(name: N, width: number, props: Props<List>, fontSize = 20) =>
  list(
    { ...props, name, width, height: MOST * LINE, ...cellsOf(width, LINE, 1), pullsWhenFits: false },
    text({ name: 'txtKey', height: LINE, valign: 'middle', fontSize }),
    text({ name: 'txtValue', height: LINE, valign: 'middle', fontSize }),
    image({ name: 'imgRare', skin: 'cn/common/image_xiyou.png', y: 5, scale: 0.55 }),
  );

/** Skills with their names beside them, in so many columns. `showRuneSkills` fills them. */
export const runeSkills = <const N extends string>(name: N, width: number, columns: number, props: Props<List>) => {
  const wide = Math.floor(width / columns);
  const lines = Math.ceil(MOST / columns);
  return list(
    { ...props, name, width, height: lines * SKILL, ...cellsOf(wide, SKILL, columns), pullsWhenFits: false },
    skillGrid({ name: 'skill', scale: 0.68 }),
    text({
      name: 'txtName',
      x: 66,
      width: wide - 66,
      height: 60,
      valign: 'middle',
      wrap: true,
      leading: 0,
      fontSize: 18,
    }),
  );
};
