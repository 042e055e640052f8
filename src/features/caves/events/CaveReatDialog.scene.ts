/*
 * Lays out a 660 by 800 dialog: a picture with its text on the right, then a framed list of heroes
 * and one button. The cells lie 8 units inside the frame at the sides and 6 at top and bottom, so
 * the two rectangles must be changed together.
 */
import { at, button, dialog, heading, image, inset, scene, story } from '../../../gamekit/kit';
import { heroCells } from './heroCells';

export const CaveReatDialogScene = scene(
  'cave/CaveReatDialog',
  dialog(
    '大盘烤鸡',
    660,
    800,
    image({ name: 'meal', ...at(46, 66, 170, 170) }),
    story({ name: 'txtContent', ...at(226, 84, 384, 136), valign: 'middle', fontSize: 23 }),
    heading({ label: '武将列表', x: 90, y: 246, width: 480 }),
    inset(38, 298, 584, 366),
    heroCells(at(46, 304, 568, 354)),
    button({ name: 'btnUse', label: '使用', x: 230, y: 690 }),
  ),
);
