import {
  at,
  box,
  dialog,
  emptyState,
  head,
  image,
  inset,
  middle,
  note,
  rows,
  scene,
  signButton,
  smallButton,
  text,
} from '../../gamekit/kit';
import { resultMark } from './marks';

const WIDTH = 680;
const HEIGHT = 920;

/** The player's last fights in a contest. */
export const recordsScene = (path: string) =>
  scene(
    path,
    dialog(
      '战斗记录',
      WIDTH,
      HEIGHT,
      inset(32, 70, WIDTH - 64, HEIGHT - 118),
      emptyState('empty', '还没有战斗记录', { centerX: 0, y: 340 }),
      rows(
        'scroll',
        { x: 42, y: 80, width: WIDTH - 84, height: HEIGHT - 138, rowHeight: 124 },
        resultMark('result', { x: 8, y: 30 }),
        head({ name: 'head', x: 70, y: 16, scale: 0.84 }),
        text({ name: 'txtName', ...at(186, 14, 186, 36), valign: 'middle', fontSize: 24 }),
        note({ name: 'txtTime', ...at(186, 50, 186, 28), valign: 'middle' }),
        note({ text: '积分', ...at(186, 82, 64, 30), valign: 'middle' }),
        text({ name: 'txtJiFen', ...at(254, 82, 100, 30), valign: 'middle' }),
        signButton('play', { name: 'btnRecord', x: 384, y: 32, width: 60, height: 60 }),
        smallButton({ name: 'btnCombat', label: '战斗', x: 456 }),
        box(
          { name: 'price', ...at(456, 84, 132, 30) },
          image({ name: 'imgIcon', ...at(32, 0, 30, 30) }),
          text({ name: 'txtItemCnt', ...at(66, 0, 50, 30), ...middle, align: 'left', fontSize: 20 }),
        ),
      ),
    ),
  );
