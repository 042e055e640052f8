/*
 * Lays out the schedule as a dialog with two column heads over a list of rows.
 */
import { at, dialog, image, inset, middle, rows, scene, text } from '../../../gamekit/kit';

const WIDTH = 640;
const HEIGHT = 920;

/**
 * The head for the time spans two cells: inside the list at x 42 they run from 42 + 50 = 92 to 42
 * + 274 = 316, where the head ends too. Moving the list means moving the heads.
 */
export const KWDFSaichengDialogScene = scene(
  'jingji/kingWar/KWDFSaichengDialog',
  dialog(
    '赛程总览',
    WIDTH,
    HEIGHT,
    text({ text: '时间', ...at(76, 66, 240, 40), ...middle, fontSize: 24 }),
    text({ text: '赛程', ...at(340, 66, 220, 40), ...middle, fontSize: 24 }),
    inset(32, 108, WIDTH - 64, HEIGHT - 156),
    rows(
      'listMingRank',
      { x: 42, y: 118, width: WIDTH - 84, height: HEIGHT - 176, rowHeight: 72, spacingY: 8 },
      image({ name: 'arrow', skin: 'common/arrow_right.png', ...at(8, 20, 36, 30) }),
      text({ name: 'txtTip', ...at(50, 0, 130, 72), ...middle, fontSize: 24 }),
      text({ name: 'txtTime', ...at(184, 0, 90, 72), ...middle, fontSize: 24 }),
      text({ name: 'txtDes', ...at(300, 0, 240, 72), ...middle, fontSize: 24 }),
    ),
  ),
);
