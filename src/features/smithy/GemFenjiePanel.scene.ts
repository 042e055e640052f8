import { at, button, dialog, middle, numberStepperDrag, scene, text } from '../../gamekit/kit';
import { returned } from './returned';

export const GemFenjiePanelScene = scene(
  'smithy/GemFenjiePanel',
  dialog(
    '宝石分解',
    640,
    580,
    ...returned(66, 1),
    text({ name: 'txtDesc', ...at(50, 268, 540, 66), ...middle, wrap: true }),
    numberStepperDrag({ name: 'numdrag', x: 110, y: 340 }),
    button({ name: 'btnReset', label: '分解', x: 220, y: 462 }),
  ),
);
