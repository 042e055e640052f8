import { at, button, costLine, dialog, middle, scene, text } from '../../../gamekit/kit';

export const TecRestTipScene = scene(
  'union/TecRestTip',
  dialog(
    '科技重置',
    580,
    400,
    text({ text: '本次重置消耗：', ...at(90, 86, 220, 40), align: 'right', valign: 'middle', fontSize: 24 }),
    costLine({ name: 'price', x: 320, y: 86 }),
    text({ name: 'txtDesc', ...at(44, 146, 492, 110), ...middle, wrap: true, fontSize: 24, leading: 10 }),
    button({ name: 'btnReset', label: '重置', x: 190, y: 284 }),
  ),
);
