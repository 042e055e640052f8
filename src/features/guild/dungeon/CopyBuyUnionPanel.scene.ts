import { at, button, costLine, dialog, middle, numberStepper, scene, text } from '../../../gamekit/kit';

export const CopyBuyUnionPanelScene = scene(
  'union/CopyBuyUnionPanel',
  dialog(
    '兑换购买',
    600,
    420,
    text({ name: 'txtLeft', ...at(27, 78, 546, 44), ...middle, fontSize: 24 }),
    numberStepper({ name: 'stepper', x: 63, y: 140 }),
    costLine({ name: 'price', x: 240, y: 226, showsHeld: true }),
    button({ name: 'btnBuy', label: '购买', tone: 'gold', x: 200, y: 302 }),
  ),
);
