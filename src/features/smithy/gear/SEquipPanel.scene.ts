import { GridPreset, GridType } from '../../../data/GridPreset';
import { cellLayers } from '../../../gamekit/cells/layers';
import {
  at,
  box,
  button,
  cells,
  costLine,
  grid,
  middle,
  note,
  numberStepper,
  piece,
  progress,
  scene,
  signButton,
  tabRow,
} from '../../../gamekit/kit';

const BENCH = 384;
const THING = GridType.GRID_TYPE1 | GridType.GRID_TYPE8;

export const SEquipPanelScene = scene(
  'smithy/SEquipPanel',
  box(
    { left: 0, right: 0, top: 0, bottom: 0, through: true },
    piece('common/page.png', { left: 0, right: 0, top: 0, bottom: -20, solid: true }),
    tabRow('tabEquit', { x: 50, y: 30, width: 620 }, '武器', '衣服', '鞋子', '饰品'),
    piece('common/inset.png', { left: 40, right: 40, top: 92, bottom: BENCH }),
    cells(
      'list',
      {
        left: 56,
        top: 106,
        width: 610,
        bottom: BENCH + 14,
        cellWidth: 110,
        cellHeight: 110,
        spacingX: 14,
        spacingY: 14,
      },
      ...cellLayers(GridPreset.ITEM2),
    ),
    box(
      { name: 'bench', left: 0, right: 0, bottom: 0, height: BENCH, through: true },
      grid({ name: 'material', type: THING, x: 100, y: 10 }),
      piece('common/arrow_right.png', { x: 334, y: 38 }),
      grid({ name: 'product', type: THING, x: 510, y: 10 }),
      progress({ name: 'barEquipGrid1', x: 90, y: 130, width: 130 }),
      note({ name: 'txtEquipGrid1Cnt', ...at(70, 158, 170, 34), ...middle, fontSize: 22 }),
      numberStepper({ name: 'stepper', x: 126, y: 200 }),
      costLine({ name: 'equipCost', x: 510, y: 134 }),
      signButton('help', { name: 'btnRule', x: 632, y: 288 }),
      button({ name: 'btnAutoHecheng', label: '一键合成', tone: 'gold', x: 110, y: 276, width: 230 }),
      button({ name: 'btnHecheng', label: '合成', x: 380, y: 276, width: 230 }),
    ),
  ),
);
