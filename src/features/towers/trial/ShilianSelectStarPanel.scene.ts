import { button, cells, dialog, emptyState, inset, scene, tabRow } from '../../../gamekit/kit';

const WIDTH = 560;
const CELL = { cellWidth: 230, cellHeight: 84 };

export const ShilianSelectStarPanelScene = scene(
  'shilian/ShilianSelectStarPanel',
  dialog(
    '筛选星级',
    WIDTH,
    760,
    tabRow('tabs', { x: 44, y: 72, width: WIDTH - 88 }, '一星塔层', '二星塔层'),
    inset(36, 140, WIDTH - 72, 574),
    emptyState('empty', '没有这样的塔层', { centerX: 0, y: 320 }),
    cells(
      'list',
      { x: 44, y: 150, width: WIDTH - 88, height: 554, ...CELL, columns: 2, spacingX: 8, paddingLeft: 2 },
      button({ name: 'btnFloor', tone: 'blue', x: 10, y: 4, width: 210 }),
    ),
  ),
);
