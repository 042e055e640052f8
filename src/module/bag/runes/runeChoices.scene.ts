import { image, button as plainButton } from '../../../engine/parts';
import { type Part, scene } from '../../../engine/scene';
import { button, press, tabRow } from '../../../uikit/kit/buttons';
import { gain, inkSoft, lack } from '../../../uikit/kit/colours';
import { dialog, inset } from '../../../uikit/kit/frames';
import { cells } from '../../../uikit/kit/lines';
import { story, text } from '../../../uikit/kit/texts';
import { skillGrid } from '../../grid/parts';

const WIDTH = 600;
const ROW = 520;

/** Offers below each other, of which one can be marked by a touch anywhere on it. */
const offers = <const C extends Part[]>(y: number, height: number, cellHeight: number, ...row: C) =>
  cells(
    'list',
    { x: 40, y, width: ROW, height, cellWidth: ROW, cellHeight, spacingY: 8, paddingTop: 8, paddingBottom: 8 },
    plainButton(
      {
        ...{ name: 'rbtnSel', width: ROW, height: cellHeight, slice: '24,24,24,24' },
        ...{ skin: 'common/row.png', skinOn: 'common/row_on.png' },
      },
      press(),
    ),
    ...row,
  );

const warning = (content: string, y: number) =>
  text({ text: content, x: 40, y, width: ROW, height: 30, align: 'center', fontSize: 20, color: lack });

export const FuwenAttrSelectScene = scene(
  'bag/FuwenAttrSelect',
  dialog(
    '选择基础属性',
    WIDTH,
    716,
    inset(32, 64, 536, 496),
    offers(
      68,
      488,
      72,
      image({ name: 'attrIcon', x: 18, y: 14, width: 44, height: 44 }),
      text({ name: 'txtKey', x: 76, width: 250, height: 72, valign: 'middle', fontSize: 24 }),
      text({ name: 'txtVal', x: 336, width: 160, height: 72, align: 'right', valign: 'middle', color: gain }),
    ),
    warning('确定之后无法更换,请慎重选择！', 574),
    button({ name: 'btnSure', label: '确定', x: 200, y: 614 }),
  ),
);

export const FuwenSkillSelectScene = scene(
  'bag/FuwenSkillSelect',
  dialog(
    '兵符',
    WIDTH,
    840,
    tabRow('tab', { x: 40, y: 66, width: ROW }, '低级', '中级', '高级'),
    inset(32, 124, 536, 536),
    offers(
      128,
      528,
      112,
      skillGrid({ name: 'skillGrid', x: 14, y: 12, deaf: true }),
      text({ name: 'txtAttr', x: 118, y: 12, width: 380, height: 34, valign: 'middle', fontSize: 24 }),
      story({ name: 'txtDesc', x: 118, y: 48, width: 380, height: 54, fontSize: 18, overflow: 'shrink', leading: 2 }),
    ),
    text({
      text: '长按查看详情',
      x: 40,
      y: 670,
      width: ROW,
      height: 26,
      align: 'center',
      fontSize: 18,
      color: inkSoft,
    }),
    warning('确定之后无法更换,请谨慎选择！', 700),
    button({ name: 'btnSure', label: '确定', x: 200, y: 738 }),
  ),
);
