import { button, cells, dialog, image, scene } from '../../../gamekit/kit';

const WIDTH = 400;

export const QuickPathPanelScene = scene(
  'roleInfo/QuickPathPanel',
  dialog(
    '获取途径',
    480,
    640,
    image({ name: 'icon', x: 147, y: 66, width: 186, height: 150 }),
    cells(
      'lisBtns',
      { x: 40, y: 226, width: WIDTH, height: 380, cellWidth: WIDTH, cellHeight: 76, spacingY: 10 },
      button({ name: 'btn', x: 40, width: WIDTH - 80, tone: 'gold' }),
    ),
  ),
);
