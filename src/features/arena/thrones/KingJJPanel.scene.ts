import {
  at,
  box,
  freesPicture,
  image,
  middle,
  scene,
  several,
  signButton,
  storyTitle,
  titleBar,
} from '../../../gamekit/kit';
import { seat } from './seat';

/** Where the thrones stand, on a screen of 1280. */
const HEIGHT = 1188;
const seats = [
  { throne: 1, at: { x: 235, y: 40, scale: 1.14 } },
  { throne: 2, at: { x: 14, y: 290 } },
  { throne: 2, at: { x: 486, y: 290 } },
  { throne: 3, at: { x: 22, y: 706 } },
  { throne: 3, at: { x: 250, y: 614 } },
  { throne: 3, at: { x: 478, y: 706 } },
] as const;

export const KingJJPanelScene = scene(
  'jingji/king/KingJJPanel',
  box(
    { left: 0, right: 0, top: 0, bottom: 0, solid: true },
    image({ skin: 'jingji/bg_wangzhezhengba.jpg', centerY: 0, width: 720, height: 1575 }, freesPicture()),
    box(
      { name: 'boxTai', centerY: 46, width: 720, height: HEIGHT, through: true },
      several('seats', seats.length, (i, name) => seat(name, seats[i].throne, seats[i].at)),
    ),
    titleBar(),
    storyTitle({ text: '王者争霸', ...at(160, 14, 400, 60), ...middle, fontSize: 40 }),
    signButton('help', { name: 'btnHlp', x: 640, y: 12 }),
    signButton('back', { name: 'btnClose', left: 24, bottom: 24 }),
  ),
);
