import { at, button, cells, cellsOf, dialog, grid, insetDown, middle, scene, text } from '../../gamekit/kit';

export const RetireRewardPanelScene = scene(
  'dianjiangtai/RetireRewardPanel',
  dialog(
    '遣散返还',
    640,
    760,
    text({ name: 'txtLeaving', ...at(40, 62, 560, 32), ...middle, fontSize: 22 }),
    cells(
      'leaving',
      { x: 36, y: 100, width: 568, height: 122, direction: 'horizontal', cellWidth: 99, cellHeight: 110, spacingX: 12 },
      grid({ name: 'grid', scale: 0.9 }),
    ),
    text({ name: 'txtNote', text: '武将培养材料100%返还', ...at(40, 224, 560, 36), ...middle, fontSize: 24 }),
    insetDown(36, 268, 36, 128),
    cells(
      'items',
      { x: 36, width: 568, top: 282, bottom: 120, ...cellsOf(110, 110, 4), spacingX: 30, spacingY: 25 },
      grid({ name: 'grid' }),
    ),
    button({ name: 'btnCancel', label: '取消', tone: 'blue', x: 110, bottom: 36 }),
    button({ name: 'btnSure', label: '确认', x: 330, bottom: 36 }),
  ),
);
