/*
 * Lays out the page in layers, where what is listed later lies on top. At the bottom is the map in
 * a scroll panel, then the title bar with counts and times, the side column with ranks and zones,
 * and the foot with its buttons. Inside the map the cities are an empty box that the panel fills,
 * and the player's group comes after it, so he is drawn in front of them. Texts, pictures and
 * visibility are mostly set by DragonLairMainPanel through the names given here.
 */
import {
  at,
  box,
  cells,
  entryButton,
  figure,
  footBar,
  freesPicture,
  group,
  image,
  mark,
  middle,
  piece,
  plate,
  press,
  redDot,
  scene,
  scrollPanel,
  several,
  signButton,
  smallButton,
  storyTitle,
  titleBar,
} from '../../../gamekit/kit';
import { MAP } from './veins';

/**
 * Height of the title bar. The boxes below it are placed from this number, so they move along when
 * it changes.
 */
const HEAD = 84;
/**
 * Width of the side column. Its two panels slide right by their own width, which is this one, and
 * the column clips them, so they vanish completely.
 */
const SIDE = 226;
const small = { labelSize: 18, labelMargin: 3 };
/**
 * Height of one zone row. The list is 4 * 62 = 248 high and so has room for four rows.
 */
const ZONE = 62;
/**
 * The 70 above it is left for the buttons that hide and show the column's panels.
 */
const BEST = { y: 70, height: 190 };
/**
 * Starts 10 below the ranks, at 70 + 190 + 10 = 270. Its height is 248 + 22 = 270, where the 22
 * are the 11 above and below the list, so the whole column is 540 high.
 */
const ZONES = { y: BEST.y + BEST.height + 10, height: 4 * ZONE + 22 };

/**
 * The player's group has no size: its origin is the point he stands on, and ring, figure and label
 * are placed around it. It starts invisible because the panel takes an invisible player as one to
 * be put down, not one to walk.
 */
export const DragonLairMainPanelScene = scene('dragonlair/DragonLairMainPanel', {
  ...box(
    { left: 0, right: 0, top: 0, bottom: 0, solid: true },
    scrollPanel(
      { name: 'bg', left: 0, right: 0, top: 0, bottom: 0, elastic: 0 },
      box(
        { ...MAP, through: true },
        image({ skin: 'dragonlair/bg-ditu.jpg', ...MAP }, freesPicture()),
        figure({
          type: 1,
          body: 'kuangdao_tx',
          action: 'animation',
          x: MAP.width / 2,
          y: MAP.height / 2,
          ghost: true,
        }),
        box({ name: 'cities', ...MAP, through: true }),
        group(
          'me',
          { width: 0, height: 0, ghost: true, visible: false },
          piece('common/ring.png', { ...at(-36, -14, 72, 30) }),
          figure({ name: 'hero', scale: 0.3 }),
          piece('common/plate_red.png', at(-20, -130, 40, 30)),
          mark({ text: '我', ...at(-20, -131, 40, 30), ...middle, fontSize: 18 }),
        ),
      ),
    ),
    titleBar(HEAD),
    storyTitle({ text: '龙脉争夺', ...at(200, 10, 320, 60), ...middle, fontSize: 38 }),
    signButton('help', { name: 'btnHelp', x: 646, y: 10 }),
    box(
      { ...at(14, HEAD + 10, 216, 60), through: true },
      piece('common/tip.png', at(0, 4, 216, 52)),
      image({ name: 'imgIcon', ...at(8, 6, 48, 48) }),
      mark({ name: 'txtIcon', ...at(58, 6, 94, 48), ...middle, fontSize: 26 }),
      signButton('plus', { name: 'btnAdd', x: 156, y: 0 }),
    ),
    mark({ name: 'htmlRefresh', ...at(20, HEAD + 72, 260, 30), valign: 'middle', fontSize: 20, color: '#59dc91' }),
    box(
      { name: 'boxTime', ...at(238, HEAD + 16, 244, 42), ghost: true },
      piece('common/plate.png', { width: 244, height: 42 }),
      mark({ name: 'htmlTime', ...at(6, 0, 232, 40), ...middle, fontSize: 20 }),
    ),
    box(
      { right: 0, top: HEAD + 10, width: SIDE, height: ZONES.y + ZONES.height, clip: true, through: true },
      box(
        { name: 'bgInfo1', ...at(0, BEST.y, SIDE, BEST.height), solid: true },
        piece('common/tip.png', { width: SIDE + 20, height: BEST.height }),
        mark({ text: '排行前三', ...at(10, 10, SIDE - 20, 32), ...middle }),
        several('best', 3, (i) =>
          box(
            { ...at(14, 44 + i * 28, SIDE - 20, 28), through: true },
            piece(`common/medal_${(i + 1) as 1 | 2 | 3}.png`, at(0, 1, 24, 27)),
            mark({ name: 'txtRank', ...at(30, 0, SIDE - 56, 28), valign: 'middle', fontSize: 18 }),
          ),
        ),
        smallButton({ name: 'btnRank', label: '排行', tone: 'gold', x: 48, y: 126 }),
      ),
      box(
        { name: 'bgInfo2', ...at(0, ZONES.y, SIDE, ZONES.height), solid: true },
        piece('common/tip.png', { width: SIDE + 20, height: ZONES.height }),
        cells(
          'list',
          { ...at(10, 11, SIDE - 10, 4 * ZONE), cellWidth: SIDE - 10, cellHeight: ZONE, spacingY: 0 },
          box(
            { name: 'body', ...at(0, 2, SIDE - 14, ZONE - 4), solid: true },
            press({ sound: 'page' }),
            piece('common/plate.png', { name: 'chosen', width: SIDE - 14, height: ZONE - 4 }),
            mark({ name: 'txtLair', ...at(12, 0, 88, ZONE - 4), valign: 'middle' }),
            plate({ name: 'imgMe', label: '我', tone: 'red', ...at(100, 14, 50, 32), ...small }),
            plate({ name: 'boxGuild', tone: 'jade', ...at(152, 14, 56, 32), ...small }),
          ),
        ),
      ),
      signButton('right', { name: 'btnInfoHide', x: SIDE - 64, y: -4 }),
      signButton('left', { name: 'btnInfoShow', x: SIDE - 64, y: -4, visible: false }),
    ),
    footBar(8),
    signButton('back', { name: 'btnClose', left: 22, bottom: 24 }),
    box(
      { bottom: 18, width: 340, height: 92, through: true },
      entryButton('btnMsg', 'report', '信息', { x: 134 }),
      entryButton('btnReward', 'gift', '奖励', { x: 240 }),
    ),
    box(
      { name: 'btnGet', x: 540, bottom: 18, width: 160, height: 136 },
      press(),
      image({ skin: 'dragonlair/chest.png', ...at(26, 0, 108, 92) }),
      piece('common/plate.png', at(0, 84, 160, 48)),
      mark({ name: 'txtGet', text: '收益', ...at(0, 84, 160, 26), ...middle, fontSize: 20 }),
      mark({ name: 'txtGetTime', ...at(0, 106, 160, 26), ...middle, fontSize: 20, color: '#ffe08a' }),
      plate({ name: 'imgFull', label: '满', tone: 'red', ...at(104, 0, 46, 36) }),
      redDot({ name: 'redGet', x: 122, y: 2 }),
    ),
  ),
  kind: 'page',
});
