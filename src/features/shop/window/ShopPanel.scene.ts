import { at, box, checkBox, piece, scene, shopFront, smallButton, text } from '../../../gamekit/kit';

export const ShopPanelScene = scene(
  'shop/ShopPanel',
  ...shopFront(
    box(
      { name: 'boxAuto', left: 30, right: 30, bottom: 24, height: 76 },
      piece('common/row.png', { left: 0, right: 0, height: 76 }),
      checkBox({ name: 'btnActive', x: 22, y: 14 }),
      text({ text: '自动购买', ...at(82, 14, 300, 48), valign: 'middle', fontSize: 24 }),
      smallButton({ name: 'btnZidong', label: '自动购买列表', tone: 'blue', x: 430, y: 8, width: 210 }),
    ),
  ),
);
