import {
  at,
  box,
  dialog,
  emptyState,
  image,
  inset,
  middle,
  note,
  rows,
  scene,
  signButton,
  smallButton,
  text,
} from '../../uikit/kit';
import { faces } from './faces';
import { resultMark } from './resultMark';

const WIDTH = 680;
const HEIGHT = 920;

/** A single player stands beside what there is to say of him, a team below its name. */
const places = {
  1: {
    rowHeight: 124,
    buttons: 32,
    faces: { x: 70, y: 16, scale: 0.84 },
    name: at(186, 14, 186, 36),
    time: at(186, 50, 186, 28),
    points: at(186, 82, 64, 30),
    change: at(254, 82, 100, 30),
  },
  3: {
    rowHeight: 144,
    buttons: 64,
    faces: { x: 76, y: 50, scale: 0.78 },
    name: at(72, 8, 230, 34),
    time: at(466, 8, 118, 34),
    points: at(312, 8, 64, 34),
    change: at(378, 8, 80, 34),
  },
} as const;

/** The last fights in a contest, against single players or against teams of three: see `RecordsPanel`. */
export const recordsScene = (path: string, members: keyof typeof places = 1) => {
  const place = places[members];
  return scene(
    path,
    dialog(
      '战斗记录',
      WIDTH,
      HEIGHT,
      inset(32, 70, WIDTH - 64, HEIGHT - 118),
      emptyState('empty', '还没有战斗记录', { centerX: 0, y: 340 }),
      rows(
        'scroll',
        { x: 42, y: 80, width: WIDTH - 84, height: HEIGHT - 138, rowHeight: place.rowHeight },
        resultMark('result', { x: 8, y: place.buttons - 2 }),
        faces('faces', members, place.faces),
        text({ name: 'txtName', ...place.name, valign: 'middle', fontSize: 24 }),
        note({ name: 'txtTime', ...place.time, valign: 'middle' }),
        box(
          { name: 'points', through: true },
          note({ text: '积分', ...place.points, valign: 'middle' }),
          text({ name: 'txtJiFen', ...place.change, valign: 'middle' }),
        ),
        note({ name: 'txtServer', ...place.points, width: 170, valign: 'middle', fontSize: 20 }),
        signButton('play', { name: 'btnRecord', x: 384, y: place.buttons, width: 60, height: 60 }),
        smallButton({ name: 'btnCombat', label: '战斗', x: 456, y: place.buttons }),
        box(
          { name: 'price', ...at(456, place.buttons + 52, 132, 30) },
          image({ name: 'imgIcon', ...at(32, 0, 30, 30) }),
          text({ name: 'txtItemCnt', ...at(66, 0, 50, 30), ...middle, align: 'left', fontSize: 20 }),
        ),
      ),
    ),
  );
};
