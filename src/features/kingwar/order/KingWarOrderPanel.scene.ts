/*
 * Lays out the order's dialog: picture, token, level, progress and button on top, and below them
 * three column headings over the list of levels. The headings take their places from
 * `PASS_COLUMNS` of the kit, offset by the list's `x`, so they move along with the list. Button
 * and stamp share nearly the same spot, and the panel shows one or the other.
 */
import {
  at,
  button,
  dialog,
  image,
  inset,
  mark,
  middle,
  PASS_COLUMNS,
  passLevels,
  progress,
  scene,
  stamp,
  storyTitle,
  text,
} from '../../../gamekit/kit';

const WIDTH = 704;
const HEIGHT = 1120;
/**
 * The headings end at 272 + 44 = 316, which leaves room for the inset's edge at 322.
 */
const TOP = 330;
const LIST = { x: 40, width: WIDTH - 80 };

/**
 * The inset reaches 8 beyond the list at top and bottom: it spans 322 to 1076, the list 330 to
 * 1068. Both heights are derived from `HEIGHT` and `TOP`, so changing either keeps this frame.
 */
export const KingWarOrderPanelScene = scene(
  'jingji/kingWar/warorder/KingWarOrderPanel',
  dialog(
    '巅峰战令',
    WIDTH,
    HEIGHT,
    image({ skin: 'jingji/kingWarling/order.png', ...at(36, 62, WIDTH - 72, 200) }),
    image({ name: 'token', ...at(54, 84, 110, 110) }),
    storyTitle({ name: 'txtLv', ...at(176, 84, 130, 50), valign: 'middle', fontSize: 38 }),
    progress({ name: 'bar', tone: 'gold', x: 176, y: 140, width: 270, height: 34 }),
    mark({ name: 'txtPoints', ...at(176, 139, 270, 34), ...middle, fontSize: 20 }),
    mark({ text: '巅峰之战中挑战互动都可以获得经验', ...at(56, 200, 420, 30), valign: 'middle', fontSize: 18 }),
    mark({ name: 'txtLeft', ...at(56, 228, 420, 28), valign: 'middle', fontSize: 18, color: '#ffe07a' }),
    button({ name: 'btnUnlock', tone: 'red', x: 462, y: 172, width: 196 }),
    stamp({ name: 'unlocked', label: '已解锁', x: 570, y: 214, scale: 1.2 }),
    text({ text: '等级', ...at(LIST.x + PASS_COLUMNS.level, 272, 80, 44), ...middle }),
    text({ text: '普通', ...at(LIST.x + PASS_COLUMNS.free, 272, 116, 44), ...middle }),
    text({ name: 'txtKing', text: '高级', ...at(LIST.x + PASS_COLUMNS.bought, 272, 226, 44), ...middle }),
    inset(LIST.x - 6, TOP - 8, LIST.width + 12, HEIGHT - TOP - 36),
    passLevels('levels', { ...LIST, y: TOP, height: HEIGHT - TOP - 52 }),
  ),
);
