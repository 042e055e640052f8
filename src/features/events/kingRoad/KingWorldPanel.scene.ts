import { GridPreset } from '../../../data/GridPreset';
import {
  at,
  button,
  campSign,
  cells,
  claim,
  clockLine,
  dialog,
  heroStand,
  image,
  inset,
  lineGrids,
  middle,
  piece,
  redDot,
  scene,
  signButton,
  story,
  text,
} from '../../../gamekit/kit';

const WIDTH = 690;
const TASKS = 566;
const CARD = { width: 192, height: 264 };

export const KingWorldPanelScene = scene(
  'kingworld/KingWorldPanel',
  dialog(
    '王者之路',
    WIDTH,
    TASKS + 456,
    heroStand({ name: 'stand', ...at(36, 52, WIDTH - 72, 506), headroom: 104 }),
    image({ skin: 'cn/kingWorld/image_bwjl.png', ...at(135, 62, 420, 96) }),
    piece('common/toast.png', at(150, 486, 390, 56)),
    campSign('camp', { x: 206, y: 478 }),
    image({ name: 'imgName', ...at(258, 478, 226, 64) }),
    signButton('search', { name: 'btnLook', x: 566, y: 480 }),
    inset(36, TASKS, WIDTH - 72, CARD.height + 24),
    cells(
      'tasks',
      {
        ...at(46, TASKS + 12, WIDTH - 92, CARD.height),
        direction: 'horizontal',
        cellWidth: CARD.width,
        cellHeight: CARD.height,
        spacingX: 11,
      },
      piece('common/row.png', { name: 'ground', ...CARD }),
      text({ name: 'txtTask', ...at(10, 10, CARD.width - 20, 62), ...middle, wrap: true }),
      text({ name: 'txtDone', ...at(10, 70, CARD.width - 20, 30), ...middle, fontSize: 20 }),
      lineGrids({ name: 'rewards', y: 98, scale: 0.8, spaceX: -10, type: GridPreset.ITEM1 }),
      claim('claim', { x: (CARD.width - 132) / 2, y: 194 }),
      redDot({ name: 'dot', x: CARD.width - 48, y: 186 }),
    ),
    story({ name: 'txtHint', ...at(60, TASKS + 302, WIDTH - 120, 34), align: 'center', fontSize: 24 }),
    text({ name: 'txtCount', ...at(110, TASKS + 344, 120, 70), align: 'right', valign: 'middle', fontSize: 28 }),
    button({ name: 'btnGet', label: '领取', x: 245, y: TASKS + 342 }),
    redDot({ name: 'dot', x: 424, y: TASKS + 334 }),
    clockLine({ name: 'txtEnd', ...at(456, TASKS + 362, 196, 30) }),
  ),
);
