/*
 * Lays out the four panels of the tower event as static scenes: the climb, the rewards by floor
 * and two ranking boards. There is no behaviour here. Parts are reached from outside by the names
 * given to them, as the tests do with btnReward, btnRank and boxDone, so a renamed part must be
 * renamed there too. The climb lays its own boxes over the page that towerPage builds, while both
 * boards share one tabbed layout and one line about mail.
 */
import { GridPreset } from '../../../data/GridPreset';
import {
  at,
  box,
  dialog,
  emptyState,
  entryButton,
  image,
  inset,
  lineGrids,
  mark,
  middle,
  piece,
  press,
  raceTabs,
  redDot,
  rewardRows,
  scene,
  several,
  storyTitle,
} from '../../../gamekit/kit';
import { doors, towerPage } from '../../../gamekit/towers/towerPage';

/**
 * Rows start at 42 and are 34 apart, so the third covers 110 to 144 and ends just above txtRank at
 * 146. A fourth row would run into it. The index starts at 0 but the medal pictures at 1.
 */
const first = (i: number) =>
  box(
    { ...at(6, 42 + 34 * i, 250, 34), through: true },
    image({ skin: `common/medal_${i + 1}.png`, width: 30, height: 34 }),
    mark({ name: 'txtName', ...at(31, 0, 142, 34), valign: 'middle', fontSize: 19 }),
    mark({ name: 'txtFloor', ...at(174, 0, 74, 34), valign: 'middle', align: 'right', fontSize: 19, color: '#ffe08a' }),
  );

/**
 * boxDone starts hidden and spans the whole page, so it stays unseen until something sets it
 * visible.
 */
export const FLClimbtowerPanelScene = scene(
  'huanjing/taiping/FLClimbtowerPanel',
  towerPage(
    '太平幻境',
    { guards: 1, guardScale: 0.55, gate: doors(), more: [] },
    box(
      { name: 'boxFirst', ...at(4, 104, 262, 218), solid: true },
      press(),
      piece('common/tip.png', { width: 262, height: 218 }),
      mark({ text: '排行前三', ...at(8, 6, 246, 32), ...middle, fontSize: 20 }),
      several('first', 3, first),
      mark({ name: 'txtRank', ...at(8, 146, 246, 32), ...middle, fontSize: 19, color: '#ffef91' }),
      mark({ name: 'txtEnd', ...at(8, 178, 246, 32), ...middle, fontSize: 19, color: '#9dffc4' }),
    ),
    box(
      { name: 'boxNext', ...at(508, 104, 104, 122), through: true },
      piece('common/tip.png', { width: 104, height: 122 }),
      lineGrids({ name: 'next', x: 12, y: 8, scale: 0.76, type: GridPreset.ITEM1 }),
      redDot({ name: 'redNext', x: 84, y: -6 }),
      mark({ name: 'txtNext', ...at(0, 90, 104, 28), ...middle, fontSize: 18 }),
    ),
    entryButton('btnReward', 'treasure', '奖励', { x: 622, y: 104 }),
    entryButton('btnRank', 'rank', '幻境排行', { x: 622, y: 204 }),
    entryButton('btnCharge', 'ingot', '幻境充值', { x: 622, y: 304 }),
    box(
      { name: 'boxDone', left: 0, right: 0, top: 0, bottom: 0, visible: false, through: true },
      image({ skin: 'fantasy/tower.png', centerX: 0, bottom: 56, width: 400, height: 900 }),
      piece('common/toast.png', { centerX: 0, bottom: 300, width: 640, height: 100 }),
      storyTitle({
        text: '太平幻境已通关',
        centerX: 0,
        bottom: 300,
        width: 600,
        height: 100,
        ...middle,
        fontSize: 56,
        color: '#ffe07a',
      }),
    ),
    box(
      { ...at(124, 0, 580, 88), bottom: 4, through: true },
      mark({ text: '每日排名奖励', ...at(0, 10, 216, 36), valign: 'middle' }),
      mark({ text: '奖励每日0点通过邮件发放', ...at(0, 46, 216, 30), valign: 'middle', fontSize: 17 }),
      lineGrids({ name: 'daily', x: 222, y: 2, scale: 0.76, room: 350, type: GridPreset.ITEM1 }),
    ),
  ),
);

/**
 * Both sizes feed the inset and the list, which keeps the margins in step: the list is 680 - 88 =
 * 592 wide from x 44, leaving 44 on either side, and ends at 80 + 808 = 888, inside the inset that
 * ends at 896.
 */
const WIDTH = 680;
const HEIGHT = 940;

export const FLCtRewardPanelScene = scene(
  'huanjing/taiping/FLCtRewardPanel',
  dialog(
    '层数奖励',
    WIDTH,
    HEIGHT,
    inset(36, 72, WIDTH - 72, HEIGHT - 116),
    rewardRows('list', { x: 44, y: 80, width: WIDTH - 88, height: HEIGHT - 132 }),
    emptyState('empty', '暂无奖励', { centerX: 0, y: 360 }),
  ),
);

const MAIL = '排名奖励活动结束后邮件发放';
/**
 * The order of the tab labels counts, since tabs are addressed by index: tabs.item1 is the second
 * one, the ranking.
 */
export const FLRankPanelScene = scene(
  'huanjing/taiping/FLRankPanel',
  raceTabs('幻境排行', MAIL, ['爬塔奖励', '爬塔排行']),
);
export const FLRankChargePanelScene = scene(
  'huanjing/taiping/FLRankChargePanel',
  raceTabs('幻境充值', MAIL, ['排行奖励', '充值排行']),
);
