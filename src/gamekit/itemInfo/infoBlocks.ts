import { box, image, list } from '../../engine/parts';
import { group, type Part, several } from '../../engine/scene';
import { button } from '../../uikit/kit/buttons';
import { gain, rarityInk } from '../../uikit/kit/colours';
import { piece } from '../../uikit/kit/frames';
import { cells } from '../../uikit/kit/lines';
import { story, text } from '../../uikit/kit/texts';
import { skillGrid } from '../cells/parts';
import { HEAD, LINE, SKILL, WIDTH } from './itemInfoSizes';

export const X = 36;
export const INNER = WIDTH - 2 * X;

/** A part of a dialog under a heading of its own. Those that can be seen stand below each other. */
export const block = <const N extends string, const C extends Part[]>(name: N, title: string, ...content: C) =>
  group(
    name,
    { x: X, width: INNER },
    piece('common/inset.png', { width: INNER, top: HEAD - 4, bottom: 0 }),
    piece('common/heading.png', { name: 'ornament', centerX: 0 }),
    text({ name: 'title', text: title, centerX: 0, width: 260, height: 40, align: 'center', valign: 'middle' }),
    ...content,
  );

/** Attributes with what they are worth, in columns of these widths. `more` lies over each line. */
const attributeLines = <const C extends Part[]>(keyWidth: number, valueWidth: number, ...more: C) =>
  list(
    {
      name: 'lines',
      x: 16,
      y: HEAD + 5,
      width: INNER - 32,
      cellWidth: INNER - 32,
      cellHeight: LINE,
      pullsWhenFits: false,
    },
    image({ name: 'icon', y: 4, width: 36, height: 36 }),
    text({ name: 'txtKey', x: 46, width: keyWidth, height: LINE, valign: 'middle' }),
    text({ name: 'txtValue', x: 56 + keyWidth, width: valueWidth, height: LINE, valign: 'middle' }),
    ...more,
  );

const extra = { name: 'txtExtra', x: 322, width: 174, height: LINE, valign: 'middle', color: gain } as const;

/** What an item does for its hero: `showLines` fills it, or hides it. */
export const attributeBlock = <const N extends string>(name: N, title: string) =>
  block(name, title, attributeLines(170, 90, text(extra)));

/** What there is to read about an item: `showDescription`. */
export const descriptionBlock = <const N extends string>(name: N) =>
  block(name, '道具说明', story({ name: 'txtDaojuDesc', x: 24, y: HEAD + 6, width: INNER - 48, valign: 'middle' }));

/** Skills with their names and what they do. `more` lies over each row. */
export const skillRows = <const C extends Part[]>(...more: C) =>
  cells(
    'skills',
    { x: 16, y: HEAD + 6, width: INNER - 32, cellWidth: INNER - 32, cellHeight: SKILL, pullsWhenFits: false },
    skillGrid({ name: 'skill' }),
    text({ name: 'txtName', x: 104, y: 2, width: 390, height: 32, valign: 'middle' }),
    story({ name: 'txtDesc', x: 104, y: 34, width: 390, height: 54, fontSize: 18, overflow: 'shrink', leading: 2 }),
    ...more,
  );

/** The colour of a rune skill's name on paper, by its grade. */
export const skillInk = (grade: number) => rarityInk[[1, 2, 4, 5, 6][grade]] ?? rarityInk[0];

/** What a rune brings: `showRune` fills it. */
export const runeBlocks = () =>
  [
    block(
      'attributes',
      '兵符属性',
      attributeLines(210, 110, image({ name: 'imgRare', skin: 'cn/common/image_xiyou.png', x: 390, y: 4 })),
    ),
    block('abilities', '兵符技能', skillRows()),
  ] as const;

/** What can be done with the item, at most three things: `showDeeds` fills it. */
export const deeds = () =>
  box(
    { name: 'deeds', height: 76 },
    several('buttons', 3, () => button({ width: 162 })),
  );
