import { GridPreset } from '../../../data/GridPreset';
import { at, button, dialog, grid, growth, heading, inset, note, rays, scene, story, text } from '../../../gamekit/kit';

export const PetSoulPanelScene = scene(
  'pet/PetSoulPanel',
  dialog(
    '仙晶',
    600,
    700,
    rays(340, { name: 'rays', x: 300, y: 176 }),
    grid({ name: 'crystal', type: GridPreset.ITEM1, x: 230, y: 106, scale: 1.27 }),
    story({ name: 'txtPathHead', ...at(40, 262, 520, 34), align: 'center', fontSize: 24 }),
    heading({ label: '当前属性', x: 60, y: 306 }),
    inset(50, 354, 500, 156),
    growth('attrs', 460, { x: 76, y: 366 }),
    note({
      name: 'txtCountHead',
      text: '当前已使用：',
      ...at(90, 520, 210, 40),
      align: 'right',
      valign: 'middle',
      fontSize: 22,
    }),
    text({ name: 'txtCount', ...at(312, 520, 200, 40), valign: 'middle', fontSize: 24 }),
    button({ name: 'btnUse', label: '使用', x: 200, y: 576 }),
  ),
);
