import { button, dialog, gold, image, inset, numberStepper, scene, text, thingCard } from '../../../gamekit/kit';

export const BagSalePanelScene = scene(
  'bag/BagSalePanel',
  dialog(
    '出售',
    600,
    480,
    thingCard(36, 64, 528),
    numberStepper({ name: 'stepper', x: 63, y: 222 }),
    inset(120, 300, 360, 56),
    text({ text: '出售价格：', x: 136, y: 300, width: 130, height: 56, valign: 'middle' }),
    image({ name: 'imgCost', x: 272, y: 306, width: 44, height: 44 }),
    text({ name: 'txtPrice', x: 324, y: 300, width: 140, height: 56, valign: 'middle', fontSize: 26, color: gold }),
    button({ name: 'btnSale', label: '出售', tone: 'gold', x: 200, y: 376 }),
  ),
);
