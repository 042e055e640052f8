import { GridPreset, GridType } from '../../data/GridPreset';
import { cellLayers } from '../../gamekit/cells/layers';
import { at, box, button, cells, emptyState, grid, insetDown, middle, scene, several, text } from '../../gamekit/kit';

const STEP = { x: 118, y: 112 };
const SIZE = 0.92;
/** The strip with those who leave, and the buttons below it. */
const BELOW = 342;

const leaving = (i: number) =>
  grid({
    type: GridPreset.HERO2,
    scale: SIZE,
    x: 73 + (i % 5) * STEP.x,
    y: 10 + Math.floor(i / 5) * STEP.y,
  });

export const DianJiangTaiRetirePanelScene = scene(
  'dianjiangtai/DianJiangTaiRetirePanel',
  box(
    { left: 0, right: 0, top: 0, bottom: 0, through: true },
    text({ name: 'txtCount', ...at(60, 16, 600, 38), ...middle, fontSize: 24 }),
    insetDown(28, 58, 28, BELOW),
    cells(
      'list',
      {
        left: 30,
        right: 30,
        top: 62,
        bottom: BELOW + 4,
        cellWidth: 110,
        cellHeight: 110,
        columns: 5,
        spacingX: 17,
        spacingY: 16,
        paddingLeft: 21,
        paddingTop: 14,
        paddingBottom: 14,
      },
      ...cellLayers(GridType.GRID_TYPE2 | GridType.GRID_TYPE3 | GridType.GRID_TYPE9),
    ),
    emptyState('empty', '没有合适的武将', { x: 160, y: 200 }),
    box(
      { name: 'boxLeaving', width: 720, height: 2 * STEP.y, bottom: 106, through: true },
      several('leaving', 10, leaving),
    ),
    button({ name: 'btnAuto', label: '一键选择', tone: 'gold', x: 180, bottom: 18 }),
    button({ name: 'btnClear', label: '一键取消', tone: 'blue', x: 180, bottom: 18 }),
    button({ name: 'btnRetire', label: '遣散', x: 420, bottom: 18, width: 240 }),
  ),
);
