import { GridPreset } from '../../../data/GridPreset';
import { at, button, grid, middle, piece, scene, story, text, tip } from '../../../gamekit/kit';

export const DilaoTipPanelScene = scene(
  'copy/dilao/DilaoTipPanel',
  tip(
    500,
    350,
    grid({ name: 'grid', x: 40, y: 40, type: GridPreset.ITEM2 }),
    text({ name: 'txtName', ...at(170, 46, 290, 44), valign: 'middle', fontSize: 28 }),
    text({ name: 'txtCount', ...at(170, 98, 290, 36), valign: 'middle' }),
    piece('common/divider.png', { x: 50, y: 160, width: 400 }),
    story({ name: 'txtDesc', ...at(42, 190, 416, 70) }),
    button({ name: 'btnUse', label: '使用', tone: 'jade', x: 150, y: 254 }),
    text({ name: 'txtNone', text: '已经用完', ...at(42, 270, 416, 40), ...middle }),
  ),
);
