import { at, button, dialog, image, inset, middle, numberStepper, scene, story, text } from '../../../gamekit/kit';

export const CopyBuyPanelScene = scene(
  'copy/daily/CopyBuyPanel',
  dialog(
    '兑换购买',
    580,
    440,
    story({ name: 'txtLeft', ...at(40, 78, 500, 40), align: 'center', fontSize: 24 }),
    numberStepper({ name: 'stepper', x: 53, y: 132 }),
    inset(110, 214, 360, 62),
    image({ skin: 'equipment/102.png', ...at(130, 222, 46, 46) }),
    text({ name: 'txtPrice', ...at(180, 214, 280, 62), ...middle, fontSize: 26 }),
    button({ name: 'btnBuy', label: '购买', tone: 'gold', x: 190, y: 304 }),
  ),
);
