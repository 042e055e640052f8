/*
 * Lays out the fireworks page: title and help above, the battery in the middle, and points, draw
 * buttons and wins below. The names given here are those by which the panel and the tests reach
 * each part.
 */
import {
  box,
  drawButton,
  eventGround,
  figure,
  moneyItem,
  piece,
  pointBoxes,
  scene,
  signButton,
  smallButton,
  winsBoard,
} from '../../../gamekit/kit';

/**
 * The battery's strip begins at 378, just under the upper edge of the inset (248 + 132 = 380), so
 * the rockets seem to stand on it.
 */
export const NDPresentflowersPanelScene = scene(
  'yuying/nationalDay/presentflowers/NDPresentflowersPanel',
  eventGround(
    { ground: 'nationalDay/sky.jpg', title: 'cn/nationalDay/rockets.png', isEmpty: true },
    signButton('help', { name: 'btnRule', x: 640, y: 20 }),
    moneyItem({ name: 'rockets', x: 516, y: 92, width: 190 }),
    smallButton({ name: 'btnReward', label: '奖励', tone: 'gold', x: 570, y: 160 }),
    box(
      { left: 0, right: 0, bottom: 378, height: 10, through: true },
      figure({ name: 'lihua', type: 1, action: 'animation', body: 'fireworks/battery', x: 360, y: 0 }),
    ),
    box(
      { left: 24, right: 24, bottom: 248, height: 132 },
      piece('common/inset.png', { width: 672, height: 132 }),
      pointBoxes('boxes', { x: 18, y: 8, label: '燃放值', count: 4, width: 632 }),
    ),
    drawButton('btnOnce', { label: '燃放1次', tone: 'gold', x: 46, bottom: 140 }),
    drawButton('btnTen', { label: '燃放10次', tone: 'red', x: 374, bottom: 140 }),
    winsBoard('wins', 672, { x: 24, bottom: 12 }),
  ),
);
