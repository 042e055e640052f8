/*
 * Lays out the dialog of the seven day targets from top to bottom: banner, point chests, days,
 * tabs and a list. The heights build on one another, DAYS to TABS to LIST, so moving the days
 * moves what is below them. Targets and packs take the same place, and the panel shows one of the
 * two.
 */
import {
  at,
  dayTabs,
  dialog,
  grid,
  image,
  inset,
  mark,
  middle,
  oldPrice,
  packRows,
  piece,
  pointBoxes,
  progress,
  redDot,
  rewardRows,
  scene,
  several,
  tabRow,
} from '../../../gamekit/kit';

const WIDTH = 690;
const ROOM = { x: 36, width: WIDTH - 72 };
const DAYS = 336;
/**
 * 336 + 128 = 464, and LIST then lies at 526.
 */
const TABS = DAYS + 128;
const LIST = TABS + 62;
/** Three rows are in sight. */
const list = at(46, LIST + 10, WIDTH - 92, 466);
/**
 * The distance from one tab to the next: (618 + 6) / 4 = 156. The ticks use it, so the first
 * stands at 36 + 156 - 40 = 152, near the right end of its tab.
 */
const TAB = (ROOM.width + 6) / 4;

export const SeventargetPanelScene = scene(
  'seventarget/SeventargetPanel',
  dialog(
    '七日目标',
    WIDTH,
    LIST + 526,
    image({ skin: 'seventarget/banner.jpg', ...at(ROOM.x, 56, ROOM.width, 150) }),
    image({ skin: 'cn/seventarget/slogan.png', ...at(50, 64, 380, 92) }),
    mark({ name: 'txtEnd', ...at(50, 156, 380, 36), ...middle, fontSize: 24, color: '#9dffc4' }),
    pointBoxes('score', { ...ROOM, y: 212, label: '当前积分', count: 5, endsGreat: true }),
    dayTabs('days', { ...ROOM, y: DAYS }, () => [
      grid({ name: 'cell', x: 9, y: 10, scale: 0.6, through: true }),
      redDot({ name: 'dot', x: 58, y: -6 }),
    ]),
    tabRow('tabs', { ...ROOM, y: TABS }, '今日福利', '通天爬塔', '幸运招将', '福利礼包'),
    several('done', 3, (i) => piece('common/tick.png', { x: ROOM.x + TAB * (i + 1) - 40, y: TABS - 8, scale: 0.7 })),
    inset(ROOM.x, LIST, ROOM.width, 486),
    rewardRows('aims', list, progress({ name: 'bar', tone: 'gold', ...at(448, 44, 132, 14) })),
    packRows('packs', { ...list, isNamed: true }, oldPrice('old', { x: 448, y: 24 })),
  ),
);
