import { at, button, buttonRow, dialog, middle, numberStepperDrag, scene, text, thingCard } from '../../../gamekit/kit';

const WIDTH = 600;

export const StockBuyPanelScene = scene(
  'streetmarket/StockBuyPanel',
  dialog(
    '批量兑入',
    WIDTH,
    520,
    thingCard(36, 70, WIDTH - 72),
    numberStepperDrag({ name: 'stepper', x: 90, y: 222 }),
    text({ name: 'txtSum', ...at(40, 332, WIDTH - 80, 36), ...middle, fontSize: 24 }),
    text({ name: 'txtCap', ...at(40, 370, WIDTH - 80, 32), ...middle, fontSize: 20 }),
    ...buttonRow(414, WIDTH, button({ name: 'btnSure', label: '兑换' })),
  ),
);
