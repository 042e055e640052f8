import { GridPreset, GridType } from '../../../data/GridPreset';
import { button, dialog, grid, numberStepper1, scene } from '../../../gamekit/kit';

export const YuPeiNumSelectScene = scene(
  'smithy/peishi/YuPeiNumSelect',
  dialog(
    '请选择数量',
    560,
    440,
    grid({ name: 'grid', type: GridPreset.ITEM1 | GridType.GRID_TYPE9, x: 225, y: 80 }),
    numberStepper1({ name: 'numberStep1', x: 70, y: 212 }),
    button({ name: 'btnSure', label: '放入', x: 180, y: 324 }),
  ),
);
