import { GridPreset, GridType } from '../../../data/GridPreset';
import { cellLayers } from '../../../gamekit/cells/layers';
import {
  allButton,
  at,
  campFilter,
  cells,
  HEAD_ROOM,
  image,
  insetDown,
  MENU_ROOM,
  middle,
  page,
  piece,
  rarityFilter,
  redDot,
  scene,
  smallButton,
  tabRow,
  text,
} from '../../../gamekit/kit';

const TYPE = GridPreset.ITEM2 | GridType.GRID_TYPE5;

const EDGE = 36;
const BANNER = 100;
const TABS = 234;
const LIST = 300;
/** For the way back and the filters. */
const BELOW = 120;
const FILTERS = { x: 202, bottom: 42 };

const place = { left: EDGE + 4, right: EDGE + 4, top: LIST, bottom: BELOW + 4 };
const grid = { paddingLeft: 15, paddingTop: 14, paddingBottom: 14, cellWidth: 110, columns: 5, spacingX: 15 };

export const BagPanelScene = scene(
  'bag/BagPanel',
  page(
    '仓库',
    { top: HEAD_ROOM, bottom: MENU_ROOM },
    smallButton({ name: 'btnTujian', label: '图鉴', tone: 'gold', x: 566, y: 14 }),
    image({ skin: 'bag/ck_bg_banner.jpg', x: EDGE, y: BANNER }),
    piece('common/bubble.png', { x: 176, y: BANNER + 12, width: 400, height: 96 }),
    text({ text: '存货啦!看看有什么新物品......', ...at(196, BANNER + 20, 360, 58), ...middle, fontSize: 24 }),
    tabRow('btnMainType', { x: EDGE + 8, y: TABS, width: 632 }, '装备', '道具', '碎片', '宝物', '兵符'),
    redDot({ name: 'imgRedPoint', x: 402, y: TABS - 8 }),
    insetDown(EDGE, LIST - 4, EDGE, BELOW),
    cells('scroll', { ...place, ...grid, cellHeight: 110, spacingY: 15 }, ...cellLayers(TYPE)),
    cells('spScroll', { ...place, ...grid, cellHeight: 140, spacingY: 18 }, ...cellLayers(TYPE)),
    allButton('btnAll', { x: FILTERS.x - 70, bottom: FILTERS.bottom }),
    rarityFilter('btnSubTab', FILTERS, 6, 5, 4, 3, 2, 1),
    campFilter('suipianSubTab', FILTERS, 1, 2, 3, 4, 5, 6, 7),
    rarityFilter('fuwenSubTab', FILTERS, 6, 5, 4, 3, 2),
  ),
);
