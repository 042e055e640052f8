import { CAMPS } from '../../../data/camps';
import {
  allButton,
  at,
  button,
  campFilter,
  campSign,
  cells,
  chenghao,
  dialog,
  group,
  head,
  heroStand,
  image,
  mark,
  middle,
  note,
  piece,
  press,
  rows,
  scene,
  story,
  tabRow,
} from '../../../gamekit/kit';
import { LIST, STAGE } from './sizes';

const CELL = 132;
/** On what the player wears. */
const worn = (x: number, y: number) =>
  image({ name: 'worn', skin: 'cn/roleInfo/img_shiyong.png', x, y, width: 84, height: 36 });

export const ChangeHeadScene = scene(
  'roleInfo/ChangeHead',
  dialog(
    '更换装饰',
    680,
    1120,
    tabRow('tab', { x: 30, y: 64 }, '头像', '形象', '称号', '头像框'),
    // The player as others see them, with what is chosen.
    heroStand({ name: 'heroBox', ...STAGE, headroom: 12 }),
    group(
      'portrait',
      { ...at(STAGE.x + 26, STAGE.y + 96, 160, 220), through: true },
      piece('common/rays.png', { x: -40, y: -46, width: 240, height: 240, alpha: 0.7 }),
      head({ name: 'targetHead', x: 8, y: 2, scale: 1.3 }),
      mark({ name: 'txtName', x: -16, y: 160, width: 192, height: 40, ...middle, fontSize: 24 }),
    ),
    group(
      'honour',
      { ...at(STAGE.x + 396, STAGE.y + 120, 200, 130), through: true },
      chenghao({ name: 'title' }),
      mark({ name: 'none', text: '尚无称号', y: 46, width: 200, height: 36, ...middle, alpha: 0.8 }),
    ),
    group(
      'camps',
      at(40, LIST.top, 600, 60),
      allButton('tabAll', { x: 22 }),
      campFilter('tabCamp', { x: 92 }, ...CAMPS),
    ),
    piece('common/inset.png', { name: 'ground', ...at(34, LIST.top, 612, LIST.bottom - LIST.top) }),
    cells(
      'headPanel',
      {
        ...at(46, LIST.top, 588, LIST.bottom - LIST.top),
        paddingTop: 14,
        cellWidth: CELL,
        cellHeight: CELL,
        spacingX: 20,
        spacingY: 14,
      },
      press(),
      piece('common/card.png', { name: 'card', width: CELL, height: CELL }),
      head({ name: 'head', x: 11, y: 11 }),
      campSign('camp', { x: 3, y: -4, scale: 0.7 }),
      image({ name: 'lock', skin: 'common/lock.png', x: 88, y: 78, width: 40, height: 46 }),
      worn(CELL - 90, -2),
    ),
    rows(
      'titlePanel',
      { ...at(46, LIST.top, 588, LIST.bottom - LIST.top), paddingTop: 10, rowHeight: 128 },
      piece('common/row_on.png', { name: 'chosen', width: 588, height: 128 }),
      press(),
      chenghao({ name: 'title', x: 10, y: 14 }),
      story({ name: 'txtAttrs', x: 186, y: 20, width: 384, fontSize: 22 }),
      note({ name: 'txtDesc', x: 186, y: 72, width: 384, height: 40, valign: 'middle', fontSize: 20 }),
      worn(494, 4),
    ),
    button({ name: 'btnChange', label: '更换', x: 240, y: 1010 }),
    button({ name: 'btnCancel', label: '取消显示', tone: 'blue', x: 240, y: 1010 }),
  ),
);
