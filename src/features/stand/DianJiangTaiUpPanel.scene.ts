import { CAMPS } from '../../data/camps';
import { GridType } from '../../data/GridPreset';
import {
  box,
  button,
  campFilter,
  cells,
  emptyState,
  grid,
  inset,
  materialSlot,
  redDot,
  scene,
  several,
} from '../../gamekit/kit';

export const DianJiangTaiUpPanelScene = scene(
  'dianjiangtai/DianJiangTaiUpPanel',
  box(
    { left: 0, right: 0, top: 0, bottom: 0, through: true },
    campFilter('camps', { x: 155, y: 14 }, ...CAMPS.slice(0, 6)),
    inset(28, 84, 664, 150),
    cells(
      'list',
      {
        x: 32,
        y: 88,
        width: 656,
        height: 142,
        direction: 'horizontal',
        cellWidth: 110,
        cellHeight: 142,
        spacingX: 18,
        paddingLeft: 14,
        paddingRight: 14,
      },
      grid({ name: 'cell', y: 6, type: GridType.GRID_TYPE2 | GridType.GRID_TYPE3 }),
    ),
    emptyState('empty', '这里还没有武将', { x: 160, y: 84 }),
    box(
      { name: 'boxNeeds', width: 720, height: 150, y: 246, through: true },
      // The first one remains.
      several('slots', 3, (i, name) => materialSlot(name, i ? { y: 4 } : { scale: 1.06 })),
    ),
    button({ name: 'btnOneKey', label: '一键5星', tone: 'gold', x: 180, y: 406 }),
    redDot({ name: 'dotOneKey', x: 362, y: 400 }),
    button({ name: 'btnUp', label: '晋升', tone: 'jade', x: 420, y: 406, width: 240 }),
  ),
);
