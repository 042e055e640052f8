import { button, dialog, gain, image, inset, scene, text } from '../../../gamekit/kit';
import { offers, WIDTH, warning } from './runeChoices';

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
