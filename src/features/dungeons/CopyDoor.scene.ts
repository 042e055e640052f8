import { GridPreset } from '../../data/GridPreset';
import {
  at,
  box,
  cells,
  freesPicture,
  HEAD_ROOM,
  image,
  lineGrids,
  MENU_ROOM,
  mark,
  middle,
  piece,
  press,
  redDot,
  scene,
  storyTitle,
} from '../../gamekit/kit';

const TITLE = 76;
const CARD = { width: 688, height: 224 };

export const CopyDoorScene = scene(
  'copy/CopyDoor',
  box(
    { left: 0, right: 0, top: 0, bottom: 0, solid: true },
    image({ skin: 'copy/frame_bg.jpg', centerY: 0, width: 720, height: 1575 }, freesPicture()),
    piece('common/title.png', { centerX: 0, top: HEAD_ROOM + 4, width: 420, height: 72 }),
    storyTitle({ text: '副本大厅', centerX: 0, top: HEAD_ROOM + 8, width: 260, height: 56, ...middle }),
    cells(
      'list',
      {
        left: 16,
        right: 16,
        top: HEAD_ROOM + TITLE,
        bottom: MENU_ROOM,
        cellWidth: CARD.width,
        cellHeight: CARD.height,
        columns: 1,
        spacingY: 14,
        paddingTop: 8,
        paddingBottom: 16,
      },
      box(
        { name: 'card', ...CARD },
        press({ downscale: 1.02 }),
        image({ name: 'imgBg', ...CARD }),
        storyTitle({ name: 'txtTitle', ...at(26, 14, 360, 52), valign: 'middle', fontSize: 42 }),
        mark({ name: 'txtDesc', ...at(28, 64, 420, 32), valign: 'middle', fontSize: 20 }),
        lineGrids({ name: 'rewards', x: 26, y: 100, scale: 0.68, room: 480, type: GridPreset.ITEM1 }),
        mark({ name: 'txtTime', ...at(28, 184, 420, 30), valign: 'middle', fontSize: 20 }),
        box(
          { name: 'boxLock', ...at(3, 3, CARD.width - 6, CARD.height - 6), ghost: true },
          piece('common/shade.png', { left: 0, right: 0, top: 0, bottom: 0, alpha: 0.45 }),
          piece('common/lock.png', { x: 544, y: 62 }),
          mark({ name: 'txtLock', ...at(420, 122, 292, 36), ...middle, fontSize: 22, color: '#ffd98a' }),
        ),
        redDot({ name: 'imgRed', x: 654, y: 6 }),
      ),
    ),
  ),
);
