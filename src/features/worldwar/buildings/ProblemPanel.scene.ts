/*
 * Sets the question as a scrolling text upon the picture, with up to four answers below and the
 * button that sends the chosen one.
 */
import { at, button, choices, dialog, image, longText, scene } from '../../../gamekit/kit';
import { WIDTH } from './townParts';

export const ProblemPanelScene = scene(
  'copy/worldwar/ProblemPanel',
  dialog(
    '文心阁',
    WIDTH,
    800,
    image({ skin: 'worldwar/frame_wendoubishi.jpg', ...at(38, 62, WIDTH - 76, 240) }),
    longText(70, 96, 330, 176),
    choices('answers', 4, { x: 56, y: 326, width: 528 }),
    button({ name: 'btnAnswer', label: '提交答案', x: 210, y: 678, width: 220 }),
  ),
);
