/*
 * Lays out the page of the prize wheel. The middle box stretches between the counter at the bottom
 * and the list of wins at the top, and holds a square of WHEEL by WHEEL in its centre. Embers,
 * prize places, sword and side buttons are placed relative to that square, so they move with it on
 * screens of other heights. The names given here are those by which SGDraw reaches the parts.
 */
import {
  at,
  box,
  drawButton,
  entryButton,
  eventGround,
  figure,
  image,
  moneyItem2,
  piece,
  prizeWheel,
  scene,
  scrollPanel,
  signButton,
  story,
} from '../../../gamekit/kit';
import { WHEEL } from './sizes';

/**
 * The embers are placed at this point on both axes, which is the centre of the wheel's picture.
 */
const MIDDLE = WHEEL / 2;

/**
 * The sword's picture is shifted by -45 and -140, so that the point 45,140 of the drawing, around
 * which it turns, falls on the origin of its holder.
 */
export const SGDrawScene = scene(
  'zhuanpan/SGDraw',
  eventGround(
    { ground: 'zhuanpan/bg.jpg', title: 'cn/zhuanpan/title.png', isEmpty: true },
    piece('common/inset_dark.png', at(446, 16, 258, 152)),
    scrollPanel(
      { name: 'list', ...at(458, 25, 234, 133), elastic: 100, pullsWhenFits: false },
      story({ name: 'txtWins', width: 234, fontSize: 18, color: '#fff6dc', leading: 5 }),
    ),
    box(
      { left: 0, right: 0, top: 174, bottom: 170, through: true },
      box(
        { width: WHEEL, height: WHEEL, centerX: 0, centerY: 0, through: true },
        image({ skin: 'zhuanpan/wheel.png', width: WHEEL, height: WHEEL }),
        figure({ name: 'embers', x: MIDDLE, y: MIDDLE, type: 1, action: 'animation', body: 'zhuanpan/embers' }),
        ...prizeWheel(
          { size: WHEEL, reach: 200, plate: 'zhuanpan/plate.png', from: -90 },
          image({ skin: 'zhuanpan/sword.png', x: -45, y: -140, width: 90, height: 230 }),
        ),
        entryButton('btnPreview', 'gift', '奖励预览', { x: -54, y: 0 }),
        entryButton('btnRecord', 'report', '获得记录', { x: WHEEL - 30, y: 0 }),
        signButton('help', { name: 'btnWenhao', x: -42, y: WHEEL - 70 }),
        signButton('info', { name: 'btnTanhao', x: WHEEL - 18, y: WHEEL - 70 }),
      ),
    ),
    moneyItem2({ name: 'moneyAll', centerX: 0, bottom: 112 }),
    drawButton('btnOne', { x: 48, bottom: 8, label: '转1次', tone: 'gold' }),
    drawButton('btnTen', { x: 372, bottom: 8, label: '转10次', tone: 'red' }),
  ),
);
