import {
  at,
  box,
  drawButton,
  eventGround,
  image,
  mark,
  middle,
  moneyItem2,
  scene,
  scrollPanel,
  several,
  signButton,
  smallButton,
  story,
} from '../../../gamekit/kit';
import { CELLS } from './ring';
import { ringCell } from './ringCell';
import { DIAL, REACH, TRACK, turned } from './sizes';

const MIDDLE = DIAL / 2;

const place = (i: number) => [MIDDLE + Math.sin(turned(i)) * REACH, MIDDLE - Math.cos(turned(i)) * REACH] as const;

export const DragonTreasurePanel2Scene = scene(
  'dragon/DragonTreasurePanel2',
  eventGround(
    { isEmpty: true },
    moneyItem2({ name: 'money1', x: 526, y: 20 }),
    signButton('info', { name: 'btnTanhao', x: 640, y: 92 }),
    box(
      { left: 0, right: 0, top: 166, bottom: 112, through: true },
      box(
        { width: DIAL, height: DIAL, centerX: 0, centerY: 0, through: true },
        image({ name: 'dial', width: DIAL, height: DIAL }),
        box(
          { name: 'comet', x: MIDDLE, y: MIDDLE, through: true },
          image({ skin: 'dragonTreasure/pearl.png', x: -40, y: -TRACK - 40, width: 80, height: 80 }),
        ),
        several('slots', CELLS, (i) => ringCell(...place(i), 0.78)),
        mark({
          name: 'txtDesc',
          text: '奖励丰厚，好运不断',
          ...at(MIDDLE - 150, MIDDLE - 106, 300, 60),
          ...middle,
          wrap: true,
          color: '#ffef91',
        }),
        scrollPanel(
          { name: 'records', ...at(MIDDLE - 147, MIDDLE - 40, 295, 99), elastic: 100, pullsWhenFits: false },
          story({
            name: 'txtHtml',
            width: 295,
            fontSize: 20,
            color: '#fff8e9',
            leading: 6,
            stroke: 4,
            strokeColor: '#393838',
          }),
        ),
        smallButton({ name: 'btnRecord', tone: 'blue', x: MIDDLE - 66, y: MIDDLE + 74 }),
      ),
    ),
    drawButton('btnOnce', { x: 48, bottom: 8, label: '寻宝1次', tone: 'gold' }),
    drawButton('btnTen', { x: 372, bottom: 8, label: '寻宝10次', tone: 'red' }),
  ),
);
