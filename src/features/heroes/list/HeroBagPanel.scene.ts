import { CAMPS } from '../../../data/camps';
import { GridPreset, GridType } from '../../../data/GridPreset';
import { cellLayers } from '../../../gamekit/cells/layers';
import {
  allButton,
  at,
  campFilter,
  cells,
  emptyState,
  grid,
  group,
  HEAD_ROOM,
  image,
  insetDown,
  MENU_ROOM,
  mark,
  middle,
  page,
  piece,
  press,
  scene,
  several,
  smallButton,
  tabRow,
} from '../../../gamekit/kit';
import { BOOK_ROW } from './bookRows';

const EDGE = 36;
const BANNER = 100;
const TABS = 236;
const LIST = 302;
const BELOW = 120;
const FILTERS = { x: 202, bottom: 42 };
const BOOK_HEADS = GridType.GRID_TYPE2 | GridType.GRID_TYPE3 | GridType.GRID_TYPE9;

const place = { left: EDGE + 4, right: EDGE + 4, top: LIST, bottom: BELOW + 4 };
const head = (i: number) => grid({ type: BOOK_HEADS, x: 14 + i * 124, y: 16 });

export const HeroBagPanelScene = scene(
  'heroSystem/HeroBagPanel',
  page(
    '武将',
    { top: HEAD_ROOM, bottom: MENU_ROOM },
    image({ skin: 'heroSystem/bg_drill.jpg', x: EDGE, y: BANNER }),
    group(
      'boxCap',
      { x: EDGE + 16, y: BANNER + 52, width: 200, height: 60 },
      press(),
      piece('common/money.png', { y: 9, width: 186, height: 42 }),
      piece('common/icon_hero.png', { x: 4, y: 6, width: 46, height: 46 }),
      mark({ name: 'txtCnt', x: 50, y: 8, width: 92, height: 42, ...middle, fontSize: 24 }),
      piece('common/btn_plus.png', { name: 'imgPlus', x: 142, y: 6, width: 48, height: 48 }),
    ),
    smallButton({ name: 'btnRecommend', label: '阵容推荐', tone: 'gold', ...at(528, BANNER + 54, 140, 60) }),
    smallButton({ name: 'btnGetAll', label: '一键领取', tone: 'red', ...at(528, BANNER + 54, 140, 60) }),
    tabRow('tabs', { x: EDGE + 8, y: TABS, width: 632 }, '武将', '图鉴'),
    insetDown(EDGE, LIST - 4, EDGE, BELOW),
    cells(
      'box',
      {
        ...place,
        paddingLeft: 15,
        paddingTop: 16,
        paddingBottom: 14,
        cellWidth: 110,
        cellHeight: 146,
        columns: 5,
        spacingX: 15,
        spacingY: 14,
      },
      ...cellLayers(GridPreset.HERO2),
    ),
    // A grade, or five of its heroes.
    cells(
      'book',
      { ...place, cellWidth: 640, cellHeight: BOOK_ROW, columns: 1, paddingBottom: 14 },
      image({ name: 'imgGrade', x: 280, y: 14, width: 80, height: 44 }),
      piece('common/heading.png', { name: 'ornament', x: 80, y: 16, width: 480, height: 40 }),
      several('heroes', 5, head),
    ),
    emptyState('empty', '这里还没有武将', { x: 160, top: 560 }),
    allButton('btnAll', { x: FILTERS.x - 70, bottom: FILTERS.bottom }),
    campFilter('camps', FILTERS, ...CAMPS),
  ),
);
