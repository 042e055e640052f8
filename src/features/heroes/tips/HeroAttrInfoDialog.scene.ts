import { at, box, dialog, heading, image, mark, middle, note, piece, rows, scene, text } from '../../../gamekit/kit';

const LINE = 52;
const attributes = <const N extends string>(name: N, y: number, height: number) =>
  rows(
    name,
    { x: 44, y, width: 512, height, rowHeight: LINE, spacingY: 6, paddingTop: 6, paddingBottom: 6 },
    image({ name: 'icon', x: 14, y: 8, width: 36, height: 36 }),
    note({ name: 'txtKey', x: 62, width: 240, height: LINE, valign: 'middle', fontSize: 22 }),
    text({ name: 'txtValue', x: 310, width: 180, height: LINE, align: 'right', valign: 'middle', fontSize: 24 }),
  );

export const HeroAttrInfoDialogScene = scene(
  'heroSystem/HeroAttrInfoDialog',
  dialog(
    '武将属性',
    600,
    880,
    box(
      { name: 'boxPower', y: 62, width: 600, height: 46 },
      piece('common/icon_power.png', { name: 'iconPower', y: 1, width: 44, height: 44 }),
      mark({ name: 'txtZdl', height: 46, valign: 'middle', fontSize: 32, color: '#ffe07a' }),
    ),
    piece('common/inset.png', { name: 'groundAttr', x: 36, y: 116, width: 528, height: 434 }),
    attributes('listAttr', 121, 424),
    heading({ name: 'txtWs', label: '无双属性', ...at(60, 560, 480, 40) }),
    piece('common/inset.png', { name: 'imgWs', x: 36, y: 606, width: 528, height: 244 }),
    attributes('list', 611, 234),
    mark({ name: 'txtNone', text: '暂无', ...at(36, 690, 528, 60), ...middle, fontSize: 24 }),
  ),
);
