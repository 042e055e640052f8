import { GridPreset } from '../../../data/GridPreset';
import {
  at,
  box,
  button,
  cells,
  dialog,
  gold,
  grid,
  heading,
  heroStand,
  inset,
  lineGrids,
  middle,
  piece,
  press,
  redDot,
  scene,
  tabRow,
  text,
} from '../../../gamekit/kit';
import { FORWARD, ground } from './looks';

const WIDTH = 690;
const CARD = { width: 130, height: 166 };
/** Below the hero: the days, what the chosen one brings, and the button that takes it. */
const DAYS = 536;
const BRINGS = DAYS + CARD.height + FORWARD + 18;
const HEIGHT = BRINGS + 286;

/** Seven days in a row, with somebody who presents what they bring. */
const days = (place: string, top: number) =>
  box(
    { width: WIDTH, height: HEIGHT, through: true },
    heroStand({ name: 'stand', ground: place, ...at(36, top, WIDTH - 72, DAYS - 8 - top), headroom: 24 }),
    cells(
      'days',
      {
        ...at(36, DAYS, WIDTH - 72, CARD.height + FORWARD + 6),
        direction: 'horizontal',
        cellWidth: CARD.width,
        cellHeight: CARD.height + FORWARD,
        spacingX: 8,
        paddingLeft: 4,
        paddingRight: 4,
      },
      box(
        { name: 'card', ...CARD },
        press({ sound: 'page' }),
        piece('common/row.png', { name: 'ground', ...CARD }),
        text({ name: 'txtDay', ...at(8, 6, CARD.width - 16, 32), ...middle, fontSize: 22 }),
        grid({ name: 'cell', x: 17, y: 38, scale: 0.87, through: true }),
        text({ name: 'txtCaption', ...at(6, 132, CARD.width - 12, 28), ...middle, fontSize: 18 }),
        redDot({ name: 'dot', x: CARD.width - 30, y: 0 }),
      ),
    ),
    inset(36, BRINGS, WIDTH - 72, 174),
    heading({ name: 'txtBrings', x: 105, y: BRINGS + 8 }),
    lineGrids({ name: 'rewards', y: BRINGS + 54, type: GridPreset.ITEM1 }),
    text({ name: 'txtVip', ...at(40, BRINGS + 194, 186, 60), ...middle, color: gold }),
    button({ name: 'btnGet', label: '领取', x: 235, y: BRINGS + 186, width: 220 }),
    button({ name: 'btnBuy', tone: 'gold', x: 235, y: BRINGS + 186, width: 220 }),
  );

const tabs = (...labels: string[]) => tabRow('tabs', { x: 36, y: 66, width: WIDTH - 72 }, ...labels);

export const SevenPresentPanelScene = scene(
  'sevenpresent/SevenPresentPanel',
  dialog('七日登录', WIDTH, HEIGHT, days(ground('h_frame_bg_qrdl'), 52)),
);
export const SevenPresent2PanelScene = scene(
  'sevenpresent/SevenPresent2Panel',
  dialog('七日神将', WIDTH, HEIGHT, days(ground('wsjl_frame_bg'), 134), tabs('低阶神将', '高阶神将')),
);
export const MergePresentPanelScene = scene(
  'sevenpresent/MergePresentPanel',
  dialog('合服豪礼', WIDTH, HEIGHT, days(ground('h_frame_bg_xslb'), 134), tabs('登录有礼', '每日特惠')),
);
