/*
 * Lays out the egg page and the dialog of its count boxes. Both are plain descriptions: the names
 * given here (eggs, btnAll, txtNext, tasks and so on) are how panels and tests reach the parts, so
 * a changed name must change there too. The board is built from EGGS by calling egg once for each
 * place, and the fixed measures above it decide where each egg lands.
 */
import { GridPreset } from '../../../data/GridPreset';
import {
  at,
  box,
  dialog,
  drawButton,
  eventGround,
  grid,
  image,
  inset,
  mark,
  middle,
  moneyItem2,
  plate,
  press,
  progress,
  redDot,
  rewardRows,
  scene,
  several,
  signButton,
  smallButton,
  winsBoard,
} from '../../../gamekit/kit';
import { EGGS } from './boxes';

/**
 * Four places make a row, so place 5 is column 1 of row 1 and lands at x 168, y 192.
 */
const IN_ROW = 4;
const EGG = { width: 158, height: 178 };
const STEP = { x: 168, y: 192 };
/**
 * The last egg of a row or column needs its own size and not a full step, so the board is 3 × 168
 * + 158 = 662 wide and 192 + 178 = 370 high. The height allows for two rows, eight places; more
 * would hang out below and put the centring off.
 */
const BOARD = { width: (IN_ROW - 1) * STEP.x + EGG.width, height: STEP.y + EGG.height };

/** An egg on its cushion, or what was in it. */
const egg = (i: number) =>
  box(
    { x: (i % IN_ROW) * STEP.x, y: Math.floor(i / IN_ROW) * STEP.y, ...EGG },
    press(),
    image({ skin: 'quanmin/cushion.png', ...at(4, 106, 150, 70) }),
    box(
      // It stands on its lower end, and rocks there.
      { name: 'egg', ...at(79, 146, 116, 142), anchorX: 0.5, anchorY: 1, through: true },
      image({ name: 'whole', width: 116, height: 142 }),
      image({ name: 'cracks', skin: 'quanmin/cracks.png', width: 116, height: 142 }),
    ),
    image({ name: 'broken', ...at(15, 64, 128, 88) }),
    grid({ name: 'prize', x: 35, y: 26, scale: 0.8, type: GridPreset.ITEM1 }),
    plate({ name: 'txtTap', tone: 'red', ...at(16, 146, 126, 34) }),
  );

export const QMHappyEggPanelScene = scene(
  'yuying/quanmin/happyEgg/QMHappyEggPanel',
  eventGround(
    {
      ground: 'quanmin/eggs.jpg',
      title: 'cn/quanmin/eggs.png',
      about: '惊喜不断，枚枚有奖',
    },
    signButton('help', { name: 'btnGailv', x: 444, y: 24 }),
    moneyItem2({ name: 'hammers', x: 20, y: 178, width: 170 }),
    box(
      { name: 'btnBox', ...at(206, 166, 220, 80) },
      press(),
      image({ skin: 'common/chest.png', ...at(0, 4, 78, 72) }),
      progress({ name: 'bar', tone: 'gold', x: 84, y: 40, width: 132 }),
      mark({ name: 'txtCount', ...at(84, 4, 136, 32), valign: 'middle', fontSize: 20 }),
      mark({ name: 'txtNext', ...at(84, 36, 132, 34), ...middle, fontSize: 20 }),
      redDot({ name: 'boxRed', x: 56, y: -4 }),
    ),
    box(
      { left: 0, right: 0, top: 300, bottom: 258, through: true },
      box({ ...BOARD, centerX: 0, centerY: 0, through: true }, several('eggs', EGGS, egg)),
    ),
    smallButton({ name: 'btnRefresh', label: '刷新', tone: 'jade', x: 30, bottom: 166 }),
    drawButton('btnAll', { label: '全部砸开', tone: 'red', x: 210, bottom: 144 }),
    smallButton({ name: 'btnPreview', label: '奖励', tone: 'gold', x: 558, bottom: 166 }),
    mark({ name: 'txtFree', x: 0, bottom: 230, width: 206, height: 34, ...middle, fontSize: 20, color: '#66ff33' }),
    winsBoard('wins', 660, { x: 30, bottom: 14 }),
  ),
);

const WIDTH = 700;
const HEIGHT = 820;

/**
 * The inset leaves 32 free on either side. The rows start 10 below its top, at 84, and end 10
 * above its bottom, at 768 against 778, so a change of HEIGHT moves both together.
 */
export const QMHappyEggBoxDialogScene = scene(
  'yuying/quanmin/happyEgg/QMHappyEggBoxDialog',
  dialog(
    '达标宝箱',
    WIDTH,
    HEIGHT,
    inset(32, 74, WIDTH - 64, HEIGHT - 116),
    rewardRows('tasks', at(40, 84, 620, HEIGHT - 136)),
  ),
);
