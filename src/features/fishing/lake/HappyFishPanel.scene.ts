import {
  at,
  BEYOND,
  box,
  cells,
  entryButton,
  figure,
  footBar,
  freesPicture,
  image,
  largeButton,
  mark,
  middle,
  piece,
  press,
  redDot,
  scene,
  several,
  signButton,
  story,
  storyTitle,
  titleBar,
} from '../../../gamekit/kit';
import { basket } from '../basket';

const HEAD = 84;
const FOOT = 124;
const BASKET = 110;
/** The picture goes on above and below what every screen shows. */
const LAKE = 1575;
/** From the lower edge of the screen to the feet of whoever fishes. */
const JETTY = 280;

export const HappyFishPanelScene = scene('happyFish/HappyFishPanel', {
  ...box(
    { left: 0, right: 0, top: 0, bottom: 0, solid: true },
    image({ skin: 'happyFish/lake.jpg', bottom: -BEYOND, width: 720, height: LAKE }, freesPicture()),
    figure({
      type: 1,
      body: 'happyFish/evening',
      action: 'animation',
      bottom: LAKE - BEYOND,
      width: 0,
      height: 0,
      ghost: true,
    }),
    figure({ name: 'rod', type: 9, x: 470, bottom: JETTY, width: 0, height: 0, ghost: true }),
    box(
      { x: 96, bottom: JETTY + 6, width: 212, height: 40, ghost: true },
      piece('common/plate.png', { width: 212, height: 40 }),
      story({
        name: 'txtFishTime',
        width: 212,
        height: 38,
        ...middle,
        fontSize: 24,
        stroke: 2,
        strokeColor: '#000000',
        wrap: false,
      }),
    ),
    titleBar(HEAD),
    storyTitle({ text: '渔场风云', ...at(200, 10, 320, 60), ...middle, fontSize: 38 }),
    signButton('help', { name: 'btnHelp', x: 646, y: 10 }),
    box(
      { name: 'boxRank', ...at(16, HEAD + 14, 400, 150) },
      press({ downscale: 0.97 }),
      piece('common/tip.png', { width: 400, height: 150 }),
      several('best', 3, (i) =>
        box(
          { ...at(14, 10 + i * 44, 372, 42), through: true },
          piece(`common/medal_${(i + 1) as 1 | 2 | 3}.png`, at(0, 2, 34, 38)),
          mark({ name: 'txtNam', ...at(44, 0, 206, 42), valign: 'middle' }),
          mark({ name: 'txtJiFen', ...at(252, 0, 118, 42), align: 'right', valign: 'middle', color: '#ffe08a' }),
        ),
      ),
    ),
    mark({ name: 'txtTime', ...at(24, HEAD + 166, 384, 36), valign: 'middle', fontSize: 22 }),
    cells(
      'list',
      { ...at(16, HEAD + 206, 470, 116), cellWidth: 470, cellHeight: 36, spacingY: 4, elastic: 40 },
      piece('common/toast.png', { width: 470, height: 36 }),
      story({
        name: 'txtDesc',
        ...at(10, 0, 450, 36),
        ...middle,
        fontSize: 20,
        color: '#ffffff',
        stroke: 3,
        wrap: false,
      }),
    ),
    box(
      { x: 622, y: HEAD + 14, width: 84, height: 312, through: true },
      entryButton('btnRecord', 'report', '我的记录', { y: 0 }),
      entryButton('btnFormation', 'shield', '布阵', { y: 104 }),
      entryButton('btnTequan', 'fish', '钓竿特权', { y: 208 }),
    ),
    footBar(FOOT),
    piece('common/tip.png', { x: 10, bottom: FOOT - 6, width: 700, height: BASKET + 6 }),
    basket('rewards', { x: 24, bottom: FOOT, width: 672 }),
    mark({ name: 'txtEmpty', text: '鱼篓还是空的', x: 24, bottom: FOOT, width: 672, height: BASKET, ...middle }),
    signButton('back', { name: 'btnClose', x: 24, bottom: 24 }),
    largeButton({ name: 'btnGrab', label: '抢鱼', x: 392, bottom: 10 }),
    redDot({ name: 'redGrab', x: 662, bottom: 80 }),
  ),
  kind: 'page',
});
