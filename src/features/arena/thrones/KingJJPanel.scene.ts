import {
  at,
  BEYOND,
  box,
  freesPicture,
  image,
  middle,
  piece,
  scene,
  signButton,
  storyTitle,
} from '../../../gamekit/kit';
import { seat } from './seat';

/** Where the thrones stand, on a screen of 1280. */
const HEIGHT = 1188;

export const KingJJPanelScene = scene(
  'jingji/king/KingJJPanel',
  box(
    { left: 0, right: 0, top: 0, bottom: 0, solid: true },
    image({ skin: 'res/image/com/jingji/bg_wangzhezhengba.jpg', centerY: 0, width: 720, height: 1575 }, freesPicture()),
    box(
      { name: 'boxTai', centerY: 46, width: 720, height: HEIGHT, through: true },
      seat('item1', 1, { x: 235, y: 40, scale: 1.14 }),
      seat('item2', 2, { x: 14, y: 290 }),
      seat('item3', 2, { x: 486, y: 290 }),
      seat('item4', 3, { x: 22, y: 706 }),
      seat('item5', 3, { x: 250, y: 614 }),
      seat('item6', 3, { x: 478, y: 706 }),
    ),
    piece('common/title_page.png', { width: 720, y: -BEYOND, height: 92 + BEYOND }),
    storyTitle({ text: '王者争霸', ...at(160, 14, 400, 60), ...middle, fontSize: 40 }),
    signButton('help', { name: 'btnHlp', x: 640, y: 12 }),
    signButton('back', { name: 'btnClose', left: 24, bottom: 24 }),
  ),
);
