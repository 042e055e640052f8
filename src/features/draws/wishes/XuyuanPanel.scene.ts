import {
  at,
  box,
  button,
  drawButton,
  entryButton,
  figure,
  footBar,
  freesPicture,
  image,
  mark,
  middle,
  moneyItem,
  moneyItem2,
  piece,
  prizeWheel,
  scene,
  scrollPanel,
  signButton,
  story,
} from '../../../gamekit/kit';

const SIZE = 660;
const MIDDLE = SIZE / 2;
/** From there to the middle of a prize. */
const REACH = 220;

const BAR = 176;

export const XuyuanPanelScene = scene(
  'xuyuan/XuyuanPanel',
  box(
    { left: 0, right: 0, top: 0, bottom: 0, solid: true },
    image({ name: 'imgBg', centerY: 0, width: 720, height: 1575 }, freesPicture()),
    image({ name: 'imgTitle', centerX: 0, top: 92, width: 420, height: 110 }),
    signButton('help', { name: 'btnRule', x: 16, top: 16 }),
    signButton('info', { name: 'btnRare', x: 88, top: 16 }),
    moneyItem({ name: 'diamonds', x: 342, top: 16, width: 176 }),
    moneyItem2({ name: 'tokens', x: 528, top: 16, width: 176 }),
    box(
      { centerX: 0, centerY: -64, width: SIZE, height: SIZE, through: true },
      image({ name: 'imgWheel', width: SIZE, height: SIZE }),
      figure({ name: 'water', x: MIDDLE, y: MIDDLE, type: 1, action: 'animation', body: 'xuyuan/water' }),
      ...prizeWheel(
        { size: SIZE, reach: REACH, plate: 'xuyuan/image_bubble.png' },
        image({ skin: 'xuyuan/carp.png', x: -60, y: -150, width: 120, height: 220 }),
      ),
      entryButton('btnType1', 'stars', '高级许愿', { x: -14, y: -14 }),
      entryButton('btnType2', 'flower', '普通许愿', { x: -14, y: -14 }),
      entryButton('btnExchange', 'shop', '兑换', { x: SIZE - 70, y: -14 }),
      entryButton('btnRecord', 'report', '获得记录', { x: -14, y: SIZE - 92 }),
      entryButton('btnPath', 'ticket', '更多', { x: SIZE - 70, y: SIZE - 92 }),
    ),
    box(
      { left: 0, right: 0, bottom: BAR, height: 190 },
      piece('common/inset_dark.png', { ...at(30, 0, 660, 100) }),
      scrollPanel(
        { name: 'records', ...at(50, 8, 620, 84), elastic: 200, pullsWhenFits: false },
        story({ name: 'txtRecords', width: 620, fontSize: 20, color: '#fffefe', leading: 5 }),
      ),
      piece('common/plate.png', { ...at(30, 120, 300, 46) }),
      mark({ name: 'txtTime', ...at(30, 120, 300, 46), ...middle }),
      box(
        { name: 'refreshCost', x: 372, y: 120, width: 120, height: 46 },
        image({ name: 'iconPri', y: 3, width: 40, height: 40 }),
        mark({ name: 'txtPri', ...at(48, 0, 72, 46), valign: 'middle', fontSize: 26 }),
      ),
      button({ name: 'btnRefresh', tone: 'blue', label: '立即刷新', x: 496, y: 106 }),
    ),
    footBar(BAR - 8),
    signButton('back', { name: 'btnBack', x: 24, bottom: 54 }),
    drawButton('btnOne', { x: 124, bottom: 38, width: 284, label: '许愿1次', tone: 'gold' }),
    drawButton('btnTen', { x: 418, bottom: 38, width: 284, label: '许愿10次', tone: 'red' }),
  ),
);
