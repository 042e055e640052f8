/*
 * Lays out the dialog for choosing materials: a sideways row of cells, a slider for the count, the
 * total and two buttons. The panel reaches the parts by the names given here.
 */
import { GridType } from '../../../data/GridPreset';
import { cellLayers } from '../../../gamekit/cells/layers';
import {
  at,
  button,
  cells,
  dialog,
  emptyState,
  inset,
  middle,
  note,
  numberStepperDrag,
  scene,
  text,
} from '../../../gamekit/kit';

/**
 * `txtNote` and `numStep` lie in the same strip below the cells. That works because the panel
 * shows the note only while no material is current, and the slider only while one is.
 */
export const PetCailiaoChooseScene = scene(
  'pet/PetCailiaoChoose',
  dialog(
    '材料选择',
    640,
    620,
    inset(36, 70, 568, 216),
    cells(
      'heroPanel',
      {
        direction: 'horizontal',
        ...at(48, 78, 544, 200),
        cellWidth: 130,
        cellHeight: 180,
        spacingX: 14,
        paddingTop: 10,
        paddingLeft: 20,
      },
      ...cellLayers(GridType.GRID_TYPE2 | GridType.GRID_TYPE3),
    ),
    emptyState('empty', '没有可以吞噬的材料', { x: 120, y: 96 }),
    note({ name: 'txtNote', text: '请选择想被吞噬的神仙', ...at(60, 330, 520, 50), ...middle, fontSize: 22 }),
    numberStepperDrag({ name: 'numStep', x: 56, y: 300 }),
    text({ name: 'txtSelectCnt', ...at(60, 424, 520, 44), ...middle, fontSize: 25 }),
    button({ name: 'btnBack', label: '返回', tone: 'blue', x: 90, y: 494 }),
    button({ name: 'btnSure', label: '确定', x: 350, y: 494 }),
  ),
);
