import { GridPreset } from '../../../data/GridPreset';
import {
  at,
  dialog,
  figure,
  image,
  inset,
  largeButton,
  lineGrids,
  mark,
  middle,
  piece,
  rows,
  scene,
  tabRow,
  text,
} from '../../../gamekit/kit';

const WIDTH = 690;
const HEIGHT = 1080;
const TOP = 142;
const VIEW = 340;
const DAYS = TOP + VIEW + 8;

export const SuperFirstChargePanelScene = scene(
  'yuying/supefirstcharge/SuperFirstChargePanel',
  dialog(
    '超级首充',
    WIDTH,
    HEIGHT,
    tabRow('tabs', { x: 40, y: 72, width: WIDTH - 80 }, '首充赠礼', '100元赠礼'),
    image({ name: 'ground', ...at(36, TOP, WIDTH - 72, VIEW) }),
    figure({ name: 'hero', x: 500, y: TOP + VIEW - 16 }),
    image({ name: 'imgName', ...at(400, TOP + VIEW - 76, 240, 63) }),
    piece('common/bubble.png', at(56, TOP + 14, 320, 106)),
    text({ name: 'txtWenzi', ...at(76, TOP + 22, 280, 68), ...middle, wrap: true, fontSize: 22 }),
    mark({
      name: 'txtOffer',
      ...at(40, TOP + 124, 350, 122),
      ...middle,
      wrap: true,
      fontSize: 42,
      color: '#ffe07a',
      stroke: 9,
    }),
    mark({ name: 'txtDesc', ...at(40, TOP + 250, 350, 36), ...middle, fontSize: 24 }),
    mark({ name: 'txtCnt', ...at(40, TOP + 290, 350, 36), ...middle, color: '#9dffc4' }),
    inset(32, DAYS, WIDTH - 64, HEIGHT - DAYS - 152),
    rows(
      'days',
      { x: 40, y: DAYS + 8, width: WIDTH - 80, height: HEIGHT - DAYS - 168, rowHeight: 126 },
      text({ name: 'txtDay', ...at(16, 0, 130, 120), ...middle, fontSize: 28 }),
      lineGrids({ name: 'items', x: 156, y: 16, scale: 0.84, room: 436, type: GridPreset.ITEM1 }),
    ),
    largeButton({ name: 'btnCharge', x: (WIDTH - 300) / 2, y: HEIGHT - 142 }),
  ),
);
