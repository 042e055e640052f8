/*
 * Lays out the fireworks page: the material and help at the top, the count made so far below them,
 * then six reward cells and two buttons for making one or ten.
 */
import {
  at,
  box,
  button,
  drawButton,
  eventGround,
  image,
  mark,
  middle,
  moneyItem,
  piece,
  press,
  scene,
  several,
  signButton,
} from '../../../gamekit/kit';
import { CELL } from './sizes';

/** Three in a line. */
const reward = (i: number) =>
  box(
    { x: 42 + (i % 3) * (CELL.width + 9), y: Math.floor(i / 3) * (CELL.height + 10), ...CELL },
    press(),
    image({ name: 'ground', ...CELL }),
    image({ name: 'picture', ...at(13, 8, 180, 150) }),
    piece('common/tick.png', { name: 'taken', ...at(72, 58, 62, 52) }),
    mark({ name: 'txtScore', ...at(8, 160, CELL.width - 16, 36), ...middle, fontSize: 24 }),
  );

/**
 * Three cells fill a line: the last starts at 42 + 2 * 215 = 472 and ends at 678, leaving 42 on
 * either side of the 720. The second line ends at 214 + 204 = 418, above the buttons at 462. A
 * change of CELL has to keep both true.
 */
export const FireworksPanelScene = scene(
  'nationalDay/FireworksPanel',
  eventGround(
    { ground: 'nationalDay/fireworks.jpg', title: 'cn/nationalDay/fireworks.png' },
    moneyItem({ name: 'material', x: 24, y: 176, width: 180 }),
    signButton('help', { name: 'btnHelp', x: 214, y: 176 }),
    button({ name: 'txtDesc', tone: 'jade', label: '获得说明', x: 288, y: 176, width: 160, height: 60, labelSize: 22 }),
    piece('common/toast.png', at(4, 252, 440, 46)),
    mark({ name: 'txtMakeCnt', ...at(14, 252, 420, 46), ...middle, fontSize: 28, color: '#ffe07a' }),
    // In the middle of what is left below the head.
    box(
      { width: 720, height: 566, centerY: 138 },
      several('rewards', 6, reward),
      drawButton('one', { label: '制作1次', tone: 'gold', x: 46, y: 462 }),
      drawButton('ten', { label: '制作10次', tone: 'red', x: 374, y: 462 }),
    ),
  ),
);
