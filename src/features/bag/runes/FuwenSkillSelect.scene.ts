import { at, button, dialog, inkSoft, inset, scene, skillGrid, story, tabRow, text } from '../../../gamekit/kit';
import { offers, ROW, WIDTH, warning } from './runeChoices';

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
      skillGrid({ name: 'skillGrid', x: 14, y: 12, ghost: true }),
      text({ name: 'txtAttr', x: 118, y: 12, width: 380, height: 34, valign: 'middle', fontSize: 24 }),
      story({ name: 'txtDesc', x: 118, y: 48, width: 380, height: 54, fontSize: 18, overflow: 'shrink', leading: 2 }),
    ),
    text({ text: '长按查看详情', ...at(40, 670, ROW, 26), align: 'center', fontSize: 18, color: inkSoft }),
    warning('确定之后无法更换,请谨慎选择！', 700),
    button({ name: 'btnSure', label: '确定', x: 200, y: 738 }),
  ),
);
