import { GridPreset } from '../../../data/GridPreset';
import { cellLayers } from '../../../gamekit/cells/layers';
import {
  at,
  button,
  cells,
  cellsOf,
  dialog,
  emptyState,
  group,
  inset,
  rarityFilter,
  scene,
  text,
} from '../../../gamekit/kit';

const CELL = 110;

/** Chooses one rune or several. */
export const FuwenSelectPanelScene = scene(
  'smithy/FuwenSelectPanel',
  dialog(
    '兵符选择',
    640,
    880,
    rarityFilter('btnSubTab', { x: 150, y: 62 }, 6, 5, 4, 3, 2),
    inset(32, 134, 576, 616),
    cells(
      'list',
      {
        ...at(44, 142, 552, 600),
        ...cellsOf(CELL, CELL, 4),
        spacingX: 20,
        spacingY: 16,
        paddingLeft: 26,
        paddingTop: 12,
      },
      ...cellLayers(GridPreset.ITEM2),
    ),
    emptyState('empty', '没有可以选择的兵符', { x: 120, y: 340 }),
    group(
      'boxCnt',
      { x: 40, y: 772, width: 250, height: 50, through: true },
      text({ text: '已选择：', width: 120, height: 50, align: 'right', valign: 'middle' }),
      text({ name: 'txtCnt', x: 124, width: 80, height: 50, valign: 'middle', fontSize: 28 }),
    ),
    button({ name: 'btnConfirm', label: '确定', x: 320, y: 764, width: 220 }),
  ),
);
