import { CAMPS } from '../../../data/camps';
import { GridType } from '../../../data/GridPreset';
import { cellLayers } from '../../../gamekit/cells/layers';
import {
  allButton,
  at,
  button,
  buttonRow,
  campFilter,
  cells,
  dialog,
  inset,
  layer,
  middle,
  note,
  ribbon,
  scene,
} from '../../../gamekit/kit';

const WIDTH = 660;
const { GRID_TYPE2, GRID_TYPE3, GRID_TYPE8 } = GridType;

export const LimitHeroSelectPanelScene = scene(
  'limitHero/LimitHeroSelectPanel',
  dialog(
    '心仪武将',
    WIDTH,
    920,
    note({ text: '从列表中选择心仪的武将（长按可查看武将详情）', ...at(40, 58, WIDTH - 80, 30), ...middle }),
    allButton('btnAll', { x: 50, y: 96 }),
    campFilter('camps', { x: 120, y: 96 }, ...CAMPS),
    inset(36, 168, WIDTH - 72, 620),
    cells(
      'list',
      {
        ...at(40, 172, WIDTH - 80, 612),
        ...{ cellWidth: 110, cellHeight: 146, columns: 4, spacingX: 30, spacingY: 14 },
        ...{ paddingLeft: 26, paddingTop: 18, paddingBottom: 14 },
      },
      ...cellLayers(GRID_TYPE2 | GRID_TYPE3 | GRID_TYPE8),
      layer({ level: 5 }, ribbon({ name: 'fresh', label: '新', x: 56, y: -8, width: 64, height: 32, labelSize: 18 })),
    ),
    ...buttonRow(
      804,
      WIDTH,
      button({ name: 'btnCancel', label: '取消', tone: 'blue' }),
      button({ name: 'btnSure', label: '确认' }),
    ),
  ),
);
