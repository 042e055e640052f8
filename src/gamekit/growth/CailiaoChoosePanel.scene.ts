import { GridType } from '../../data/GridPreset';
import { at, button, cells, dialog, emptyState, inset, note, scene, text } from '../../uikit/kit';
import { cellLayers } from '../cells/layers';

export const CailiaoChoosePanelScene = scene(
  'dianjiangtai/CailiaoChoosePanel',
  dialog(
    '材料选择',
    660,
    880,
    text({ name: 'txtCount', ...at(40, 64, 580, 36), align: 'center', fontSize: 24 }),
    inset(32, 106, 596, 616),
    cells(
      'list',
      {
        ...at(40, 112, 580, 604),
        cellWidth: 110,
        cellHeight: 146,
        columns: 4,
        spacingX: 24,
        spacingY: 16,
        paddingTop: 18,
        paddingBottom: 14,
        paddingLeft: 34,
      },
      ...cellLayers(GridType.GRID_TYPE2 | GridType.GRID_TYPE3),
    ),
    emptyState('empty', '没有合适的武将', { x: 130, y: 330 }),
    note({ text: '100%返还英雄升级,进阶消耗', ...at(40, 728, 580, 30), align: 'center', fontSize: 20 }),
    button({ name: 'btnSure', label: '确认', x: 230, y: 768 }),
  ),
);
