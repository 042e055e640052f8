import { GridPreset } from '../../../data/GridPreset';
import {
  at,
  box,
  button,
  costLine,
  dialog,
  emptyState,
  group,
  image,
  inset,
  lineGrids,
  mark,
  middle,
  note,
  piece,
  progress,
  ranking,
  rows,
  scene,
  smallButton,
  starRow,
  tabRow,
  text,
} from '../../../gamekit/kit';

const ROW = 136;
const TOP = 322;

const level = <const N extends string>(name: N, x: number) =>
  group(
    name,
    { ...at(x, 396, 250, 190) },
    piece('common/card.png', { width: 250, height: 190 }),
    text({ name: 'txtLv', ...at(10, 16, 230, 46), ...middle, fontSize: 32 }),
    text({ name: 'txtOdds', ...at(10, 76, 230, 40), ...middle }),
    text({ name: 'txtCount', ...at(10, 122, 230, 40), ...middle }),
  );

export const UnionWorkshopScene = scene(
  'union/UnionWorkshop',
  dialog(
    '订单',
    680,
    1110,
    image({ skin: 'unionTec/gongfang.jpg', ...at(36, 60, 608, 190) }),
    tabRow('tabs', { x: 40, y: 258, width: 600 }, '订单', '升级', '排行'),
    box(
      { name: 'boxOrder', width: 680, height: 1110, through: true },
      inset(36, TOP, 608, 660),
      rows(
        'orders',
        { x: 44, y: TOP + 8, width: 592, height: 644, rowHeight: ROW },
        image({ name: 'imgType', ...at(14, 8, 84, 84) }),
        box({ x: 56, y: 92, scale: 0.8 }, starRow({ name: 'stars' })),
        note({ name: 'txtTime', ...at(112, 8, 150, 32), valign: 'middle', fontSize: 20 }),
        lineGrids({ name: 'rewards', x: 112, y: 42, scale: 0.74, room: 176, type: GridPreset.ITEM1, spaceX: -4 }),
        smallButton({ name: 'btnUp', label: '可升级', tone: 'gold', x: 296, y: 62 }),
        smallButton({ name: 'btnStart', label: '开始', tone: 'jade', x: 446, y: 62 }),
        smallButton({ name: 'btnGet', label: '领取', x: 446, y: 62 }),
        group(
          'running',
          at(300, 70, 278, 48),
          progress({ name: 'bar', width: 278, height: 34 }),
          mark({ name: 'txtLeft', ...at(0, 0, 278, 34), ...middle, fontSize: 20 }),
        ),
      ),
      emptyState('imgNoOrder', '当前没有订单，请获取订单', { centerX: 0, y: 560 }),
      text({ name: 'lblOrderCnt', ...at(60, 1000, 170, 60), valign: 'middle' }),
      button({ name: 'btnGetOrder', label: '获取订单', x: 230, y: 994, width: 220 }),
      text({ name: 'txtOrderTime', ...at(464, 1000, 160, 60), valign: 'middle', fontSize: 26 }),
    ),
    box(
      { name: 'boxLvup', width: 680, height: 1110, through: true },
      piece('common/row.png', { ...at(36, TOP, 608, 652) }),
      level('now', 70),
      piece('common/arrow_right.png', { name: 'arrow', ...at(321, 472, 38, 38) }),
      level('next', 360),
      progress({ name: 'upBar', tone: 'gold', x: 100, y: 650, width: 480, height: 36 }),
      mark({ name: 'upDataTxt', ...at(100, 650, 480, 34), ...middle }),
      text({ text: '捐赠一次：', ...at(120, 760, 190, 50), align: 'right', valign: 'middle', fontSize: 24 }),
      costLine({ name: 'needGold', x: 326, y: 764 }),
      text({ text: '你的银两：', ...at(120, 830, 190, 50), align: 'right', valign: 'middle', fontSize: 24 }),
      costLine({ name: 'ownGold', x: 326, y: 834 }),
      button({ name: 'btnDonate', label: '捐赠', tone: 'gold', x: 110, y: 994, width: 220 }),
      button({ name: 'btnDonate10', label: '捐赠十次', x: 350, y: 994, width: 220 }),
    ),
    box(
      { name: 'boxRank', width: 680, height: 1110, through: true },
      inset(28, TOP, 624, 738),
      ranking('ranks', 608, { x: 36, y: TOP + 8, height: 722 }),
    ),
  ),
);
