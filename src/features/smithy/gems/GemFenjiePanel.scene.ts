import { button, dialog, middle, numberStepperDrag, scene, text } from '../../../gamekit/kit';
import { returned } from '../returned';

export const GemFenjiePanelScene = scene(
  'smithy/GemFenjiePanel',
  dialog(
    '宝石分解',
    640,
    580,
    ...returned(306),
    text({ name: 'txtDesc', x: 50, bottom: 238, width: 540, height: 60, ...middle, wrap: true }),
    numberStepperDrag({ name: 'numdrag', x: 110, bottom: 134 }),
    button({ name: 'btnReset', label: '分解', x: 220, bottom: 36 }),
  ),
);
