import { GridPreset, GridType } from '../../../data/GridPreset';
import {
  at,
  box,
  button,
  cells,
  emptyState,
  grid,
  image,
  insetDown,
  mark,
  piece,
  rarityFilter,
  scene,
  several,
  smallButton,
} from '../../../gamekit/kit';

const CELL = 110;
const STEP = 128;
const LEFT = 49;
const PENDANT = GridPreset.ITEM2 | GridType.GRID_TYPE9;

const slot = (i: number) => grid({ type: PENDANT, x: LEFT + (i % 5) * STEP, y: 34 + Math.floor(i / 5) * (CELL + 12) });

export const YuPeiMixPanelScene = scene(
  'smithy/peishi/YuPeiMixPanel',
  box(
    { left: 0, right: 0, top: 0, bottom: 0, through: true },
    piece('common/panel_dark.png', { x: 20, y: 10, width: 680, height: 282, alpha: 0.94 }),
    several('slots', 10, slot),
    piece('common/plate.png', { x: 30, y: 304, width: 210, height: 50 }),
    image({ name: 'retireIcon', ...at(42, 306, 44, 44) }),
    mark({ name: 'txtRetire', ...at(94, 304, 140, 48), valign: 'middle', fontSize: 26 }),
    smallButton({ name: 'btnCancle', label: '取消放入', tone: 'blue', x: 528, y: 300, width: 160 }),

    box(
      { left: 0, right: 0, top: 366, bottom: 0, solid: true },
      piece('common/page.png', { left: 0, right: 0, top: 0, bottom: -20 }),
      rarityFilter('btnSubTab', { x: 190, y: 30 }, 6, 5, 4, 3, 2),
      insetDown(34, 98, 34, 116),
      cells(
        'list',
        {
          x: 49,
          top: 110,
          width: 622,
          bottom: 122,
          cellWidth: CELL,
          cellHeight: CELL,
          columns: 5,
          spacingX: 18,
          spacingY: 16,
        },
        grid({ name: 'pendant', type: PENDANT }),
      ),
      emptyState('empty', '没有佩玉', { x: 160, y: 220 }),
      button({ name: 'btnOneKey', label: '快速放入', tone: 'gold', x: 110, bottom: 26, width: 230 }),
      button({ name: 'btnRetire', label: '熔炼', x: 380, bottom: 26, width: 230 }),
    ),
  ),
);
