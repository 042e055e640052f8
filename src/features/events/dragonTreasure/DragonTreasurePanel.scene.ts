import {
  at,
  box,
  drawButton,
  eventGround,
  image,
  moneyItem2,
  piece,
  poser,
  scene,
  scrollPanel,
  several,
  signButton,
  smallButton,
  story,
} from '../../../gamekit/kit';
import { CELLS } from './ring';
import { ringCell } from './ringCell';

const BOARD = 568;
const STEP = 108;
const SIDE = 4;

/** Around a square, from its top left corner on. */
const place = (i: number) => {
  const along = i % SIDE;
  const [x, y] = [
    [along, 0],
    [SIDE, along],
    [SIDE - along, SIDE],
    [0, SIDE - along],
  ][Math.floor(i / SIDE)];
  return [BOARD / 2 + (x - 2) * STEP, BOARD / 2 + (y - 2) * STEP] as const;
};

export const DragonTreasurePanelScene = scene(
  'dragon/DragonTreasurePanel',
  eventGround(
    {
      ground: 'dragonTreasure/BG_longlingduobao.jpg',
      title: 'cn/dragonTreasure/113.png',
      isEmpty: true,
    },
    signButton('help', { name: 'btnWenhao', x: 448, y: 20 }),
    signButton('info', { name: 'btnTanhao', x: 448, y: 94 }),
    moneyItem2({ name: 'balls', x: 526, y: 20 }),
    moneyItem2({ name: 'points', x: 526, y: 94 }),
    box(
      { left: 0, right: 0, top: 168, bottom: 196, through: true },
      box(
        { width: BOARD, height: BOARD, centerX: 0, centerY: 0, through: true },
        image({ skin: 'dragonTreasure/board.png', width: BOARD, height: BOARD }),
        box({ name: 'glow', x: BOARD / 2, y: BOARD / 2 }),
        poser({ name: 'dragon', x: BOARD / 2 - 8, y: BOARD / 2 + 112, scale: 0.92 }),
        several('slots', CELLS, (i) => ringCell(...place(i), 0.92)),
      ),
    ),
    box(
      { left: 30, right: 30, bottom: 118, height: 76 },
      piece('common/inset_dark.png', { width: 660, height: 76 }),
      scrollPanel(
        { name: 'records', ...at(18, 13, 490, 52), elastic: 100, pullsWhenFits: false },
        story({ name: 'txtHtml', width: 490, fontSize: 20, color: '#fff8e9', leading: 6 }),
      ),
      smallButton({ name: 'btnRecord', tone: 'blue', x: 516, y: 8 }),
    ),
    drawButton('btnOnce', { x: 16, bottom: 10, width: 224, label: '寻宝1次', tone: 'gold' }),
    drawButton('btnFive', { x: 248, bottom: 10, width: 224, label: '寻宝5次', tone: 'gold' }),
    drawButton('btnTen', { x: 480, bottom: 10, width: 224, label: '寻宝10次', tone: 'red' }),
  ),
);
