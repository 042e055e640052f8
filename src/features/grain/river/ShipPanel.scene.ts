/*
 * Lays out the river page: a valley that scrolls lies beneath, and title, tabs, counts, two
 * columns of ways out and the foot bar stay fixed over it. Children are painted in the order they
 * are written, so ships sail over the running water and under the figures of the banks. The panel
 * reaches the parts by the names given here.
 */
import {
  at,
  box,
  button,
  entryButton,
  figure,
  footBar,
  freesPicture,
  image,
  largeButton,
  mark,
  middle,
  piece,
  redDot,
  scene,
  scrollPanel,
  several,
  signButton,
  storyTitle,
  tabStrip,
  titleBar,
} from '../../../gamekit/kit';
import { LANES, VALLEY } from './lanes';

/**
 * Tabs, counts and both columns are placed down from it: 84 + 10 = 94, 84 + 78 = 162 and 84 + 134
 * = 218.
 */
const HEAD = 84;
/**
 * The foot bar alone takes this height. The buttons on it keep their own distance from the bottom
 * and have to be moved by hand if it changes.
 */
const FOOT = 124;
/** Between two ways from the river to somewhere else. */
const STEP = 104;

export const ShipPanelScene = scene(
  'ship/ShipPanel',
  box(
    { left: 0, right: 0, top: 0, bottom: 0, solid: true },
    scrollPanel(
      { name: 'river', left: 0, right: 0, top: 0, bottom: 0, elastic: 0 },
      box(
        { name: 'valley', ...VALLEY, through: true },
        image({ skin: 'ship/river.jpg', ...VALLEY }, freesPicture()),
        box({ name: 'spWater1', ghost: true }),
        figure({ type: 1, body: 'grain/current', action: 'animation', ghost: true }),
        box({ name: 'boxShip', ...LANES, through: true }),
        figure({ type: 1, body: 'grain/banks', action: 'animation', ghost: true }),
      ),
    ),
    titleBar(HEAD),
    storyTitle({ text: '漕运争锋', ...at(160, 10, 400, 60), ...middle, fontSize: 38 }),
    signButton('help', { name: 'btnHelp', x: 640, y: 8 }),
    tabStrip('list', { x: 20, y: HEAD + 10, width: 680, cellWidth: 222, cellHeight: 62 }),
    piece('common/plate.png', at(20, HEAD + 78, 680, 40)),
    several('counts', 3, (i) => mark({ ...at(28 + i * 224, HEAD + 78, 216, 40), ...middle, fontSize: 20 })),
    box(
      { x: 14, y: HEAD + 134, width: 84, height: 3 * STEP, through: true },
      entryButton('btnLog', 'video', '录像', { y: 0 }),
      entryButton('btnOne', 'treasure', '一键打捞', { y: STEP }),
      entryButton('btnZhan', 'shield', '防守阵容', { y: 2 * STEP }),
    ),
    box(
      { x: 622, y: HEAD + 134, width: 84, height: 4 * STEP, through: true },
      entryButton('btnAltar', 'torch', '祭祀', { y: 0 }),
      entryButton('btnRank', 'rank', '排行', { y: STEP }),
      entryButton('btnTeQuan', 'vip', '漕运特权', { y: 2 * STEP }),
      entryButton('btnShop', 'shop', '兑换商店', { y: 3 * STEP }),
    ),
    footBar(FOOT),
    signButton('back', { name: 'btnClose', x: 24, bottom: 24 }),
    button({ name: 'btnStop', label: '拦截', tone: 'gold', x: 160, bottom: 24 }),
    largeButton({ name: 'btnTransport', label: '押运', x: 392, bottom: 12 }),
    redDot({ name: 'redTransport', x: 662, bottom: 82 }),
  ),
);
