/*
 * Lays out the dialog of one city: up to three outputs on top, a row for the guild's bonus, and a
 * grid of nine seats. A seat carries the parts for all its states at once, and the panel switches
 * them by visibility. The boxes free and taken overlap at the foot of a seat, so one of them has
 * to be hidden. The box around the seats starts at the dialog's corner, so seats are placed in the
 * dialog's own coordinates, and hiding that one box hides them all.
 */
import {
  at,
  box,
  dialog,
  gold,
  image,
  mark,
  middle,
  piece,
  plate,
  press,
  progress,
  scene,
  several,
  signButton,
  text,
} from '../../../gamekit/kit';
import { HEIGHT } from './sizes';

const WIDTH = 660;
/**
 * Three stand side by side, 7 apart. The last, i of 8, starts at 38 + 2 * 197 = 432 and ends at
 * 622, which leaves 38 on the right as on the left. A change of width has to keep this sum within
 * WIDTH.
 */
const SEAT = { width: 190, height: 222 };
/**
 * Leaves 6 free on either side, 178 of 190, which is why the strips on a seat start at x 6.
 */
const INNER = SEAT.width - 12;

/** A crystal to dig at, and whoever does. */
const seat = (i: number) =>
  box(
    { x: 38 + (i % 3) * (SEAT.width + 7), y: 176 + Math.floor(i / 3) * (SEAT.height + 7), ...SEAT, solid: true },
    press({ downscale: 0.96 }),
    image({ name: 'ground', skin: 'dragonlair/seat.png', ...SEAT }),
    box({ name: 'magicBox', x: SEAT.width / 2, y: 131, ghost: true }),
    image({ name: 'imgFlag', ...at(8, 8, 44, 50) }),
    plate({ name: 'lblSelf', ...at(SEAT.width - 54, 8, 46, 34) }),
    box(
      { name: 'free', ...at(6, 172, INNER, 44), through: true },
      mark({ name: 'txtFree', text: '待占领', width: INNER, height: 44, ...middle, fontSize: 24 }),
    ),
    box(
      { name: 'taken', ...at(6, 124, INNER, 94), through: true },
      piece('common/plate.png', { width: INNER, height: 94 }),
      mark({ name: 'txtName', ...at(10, 7, INNER - 20, 28), ...middle, fontSize: 21 }),
      mark({ name: 'txtGuild', ...at(10, 33, INNER - 20, 26), ...middle, fontSize: 18, color: '#b8f0d0' }),
      mark({ name: 'txtZdl', ...at(10, 58, INNER - 20, 26), ...middle, fontSize: 18, color: '#ffe08a' }),
    ),
    mark({ name: 'lblSvr', ...at(56, 10, 84, 28), ...middle, fontSize: 18 }),
    box(
      { name: 'own', ...at(6, 92, INNER, 32), through: true },
      progress({ name: 'bar', tone: 'gold', width: INNER, height: 30 }),
      mark({ name: 'txtTime', width: INNER, height: 29, ...middle, fontSize: 18 }),
      plate({ name: 'lblFull', label: '满', tone: 'red', ...at(INNER - 42, -34, 42, 32) }),
    ),
  );

/** A city: what it yields, and its seats. */
export const DragonLairListPanelScene = scene(
  'dragonlair/DragonLairListPanel',
  dialog(
    '初级龙脉',
    WIDTH,
    HEIGHT.vein,
    text({ text: '资源产出：', ...at(44, 66, 150, 48), valign: 'middle' }),
    several('outputs', 3, (i) =>
      box(
        at(186 + i * 148, 66, 146, 48),
        image({ name: 'imgReward', ...at(0, 2, 44, 44) }),
        text({ name: 'txtReward', ...at(48, 0, 98, 48), valign: 'middle', fontSize: 20, color: gold }),
      ),
    ),
    box(
      { name: 'boxExtra', ...at(40, 114, 580, 56), through: true },
      piece('common/row_on.png', at(0, 2, 580, 52)),
      text({ name: 'txtUnion', text: '公会增益：', ...at(16, 2, 150, 50), valign: 'middle' }),
      text({ name: 'txtUnionCnt', ...at(168, 2, 110, 50), valign: 'middle', fontSize: 26, color: gold }),
      image({ name: 'imgFlag', ...at(440, 3, 44, 50) }),
      signButton('info', { name: 'btnTip', x: 514, y: -2 }),
    ),
    box({ name: 'listPanel', width: WIDTH, height: HEIGHT.vein, through: true }, several('seats', 9, seat)),
  ),
);
