import {
  at,
  box,
  button,
  clockLine,
  group,
  image,
  mark,
  middle,
  note,
  piece,
  plainButton,
  press,
  progress,
  rect,
  scene,
  scrollPanel,
  several,
  signButton,
  smallButton,
  storyTitle,
  tabLook,
  tabs,
  text,
} from '../../../gamekit/kit';
import { countries } from './countries';
import { CHART, heightOf } from './trading';

const TAB = { width: 206, height: 80 };
const TABS = 170;
const BOARD = TABS + TAB.height - 6;
const TABLE = BOARD + 346;
const ROW = 74;
const BELOW = TABLE + 34 + 3 * ROW;

/** Its name, and below it what one costs now. */
const country = <const N extends string, const T extends string>(name: N, now: T, i: number) =>
  plainButton(
    { ...tabLook, ...TAB, name, x: i * 214, label: countries[i].name, labelY: -12 },
    press({ sound: 'page' }),
    note({ name: now, ...at(8, 46, TAB.width - 16, 26), ...middle }),
  );

/** How the price has come to where it was, and what it was then. */
const step = () =>
  box(
    {},
    rect({ name: 'line', height: 7, radius: 3, anchorY: 0.5, fill: '#e9b949' }),
    group(
      'point',
      {},
      rect({ x: -10, y: -10, width: 20, height: 20, radius: 10, fill: '#fff6dc' }),
      rect({ x: -6, y: -6, width: 12, height: 12, radius: 6, fill: '#c8402f' }),
      mark({ name: 'price', ...at(-60, -42, 120, 30), ...middle, fontSize: 20 }),
    ),
  );

/** What the height of a line means. */
const scale = [0, 10_000, 20_000, 30_000, 40_000, 50_000].flatMap((price) => [
  rect({ x: CHART.left, y: heightOf(price), width: 516, height: 2, fill: '#33ffe9b0' }),
  note({
    text: String(price),
    ...at(560, heightOf(price) - 13, 66, 26),
    align: 'right',
    valign: 'middle',
    color: '#c9a080',
  }),
]);

const COLUMNS = { txtBuy: 200, txtNow: 326, txtUp: 442, txtHave: 560 };
const head = (label: string, x: number) => note({ text: label, ...at(30 + x, TABLE, 110, 30), ...middle });
const cell = <const N extends keyof typeof COLUMNS>(name: N) =>
  text({ name, ...at(COLUMNS[name], 0, 110, ROW - 8), ...middle, fontSize: 24 });

const holding = (i: number) =>
  box(
    at(30, TABLE + 32 + i * ROW, 660, ROW - 8),
    piece('common/row.png', { width: 660, height: ROW - 8 }),
    image({ name: 'voucher', skin: `equipment/${countries[i].voucher}.png`, ...at(14, 8, 50, 50) }),
    text({ text: countries[i].name, ...at(74, 0, 124, ROW - 8), valign: 'middle' }),
    cell('txtBuy'),
    cell('txtNow'),
    cell('txtUp'),
    cell('txtHave'),
  );

export const StockPanelScene = scene(
  'streetmarket/StockPanel',
  image({ skin: 'streetmarket/bank.jpg', width: 720, height: 300 }),
  piece('common/page.png', { left: 0, right: 0, top: BOARD - 30, bottom: 0 }),
  storyTitle({ text: '卧龙钱庄', ...at(160, 12, 400, 60), ...middle, fontSize: 44 }),
  signButton('help', { name: 'btnHelp', x: 644, y: 12 }),
  rect({ ...at(140, 78, 440, 44), radius: 22, fill: '#aa2a1712' }),
  scrollPanel(
    { ...at(150, 78, 420, 44), direction: 'horizontal', through: true },
    mark({ name: 'txtMsg', height: 42, valign: 'middle', fontSize: 20, color: '#ffe07a' }),
  ),
  mark({ name: 'txtOpenTime', text: '每天9点开始，24点关市', ...at(140, 126, 440, 34), ...middle, fontSize: 20 }),
  tabs(
    { name: 'btnTab', x: 43, y: TABS, width: 636, height: TAB.height },
    country('item0', 'now0', 0),
    country('item1', 'now1', 1),
    country('item2', 'now2', 2),
  ),
  box(
    at(30, BOARD, 660, 336),
    piece('common/panel_dark.png', { width: 660, height: 336 }),
    ...scale,
    several('steps', 5, step),
  ),
  head('兑入均价', COLUMNS.txtBuy),
  head('现价', COLUMNS.txtNow),
  head('涨幅', COLUMNS.txtUp),
  head('持有', COLUMNS.txtHave),
  several('stocks', 3, holding),
  clockLine({ name: 'txtTime', ...at(44, BELOW + 6, 300, 36) }),
  text({ name: 'txtStore', ...at(44, BELOW + 44, 150, 36), valign: 'middle' }),
  progress({ name: 'store', tone: 'gold', ...at(196, BELOW + 50, 150, 24) }),
  smallButton({ name: 'btnCard', label: '激活至尊卡', tone: 'gold', x: 500, y: BELOW + 16, width: 186 }),
  note({ name: 'txtCard', text: '激活至尊卡提升30仓储上限', ...at(356, BELOW + 12, 140, 66), ...middle, wrap: true }),
  button({ name: 'btnSale', label: '兑出', tone: 'gold', x: 130, bottom: 36 }),
  button({ name: 'btnBuy', label: '兑入', x: 390, bottom: 36 }),
  text({ name: 'txtClosed', text: '当前时间未开市', ...at(160, 0, 400, 60), bottom: 40, ...middle, fontSize: 28 }),
);
