/*
 * Lays out the main dialog of a themed token: a banner with the count and the dates, three tabs,
 * and a list below. The reward levels and the tasks lie in the same place, so one of them has to
 * be hidden while the other is shown.
 */
import {
  at,
  button,
  dialog,
  image,
  inset,
  mark,
  passLevels,
  piece,
  rewardRows,
  scene,
  signButton,
  storyTitle,
  tabRow,
} from '../../../gamekit/kit';

const WIDTH = 704;
const HEIGHT = 1130;
const TOP = 356;
/**
 * Starts at 356 and is 1130 - 356 - 52 = 722 high, so it ends at 1078. The inset reaches from 348
 * to 1086, which leaves 8 above and below.
 */
const list = { x: 40, y: TOP, width: WIDTH - 80, height: HEIGHT - TOP - 52 };

export const ThemeTokenPanelScene = scene(
  'yuying/themeToken/ThemeTokenPanel',
  dialog(
    '主题奖励',
    WIDTH,
    HEIGHT,
    image({ skin: 'themeToken/banner.png', ...at(34, 62, WIDTH - 68, 206) }),
    image({ name: 'token', ...at(50, 78, 84, 84) }),
    storyTitle({ name: 'txtCount', ...at(142, 90, 180, 60), valign: 'middle', fontSize: 44 }),
    signButton('help', { name: 'btnRule', x: 330, y: 88 }),
    mark({ name: 'txtDesc', ...at(54, 166, 400, 32), valign: 'middle', fontSize: 20 }),
    mark({ name: 'txtDate', ...at(54, 198, 400, 28), valign: 'middle', fontSize: 18 }),
    mark({ name: 'txtEnd', ...at(54, 226, 400, 28), valign: 'middle', fontSize: 18, color: '#ffe07a' }),
    button({ name: 'btnSuper', tone: 'gold', label: '超级玩家', x: 458, y: 174, width: 196 }),
    piece('common/lock.png', { name: 'imgLock', ...at(632, 164, 36, 42), through: true }),
    tabRow('tabs', { x: 40, y: 280, width: WIDTH - 80 }, '主题奖励', '每日任务', '每周任务'),
    inset(34, TOP - 8, WIDTH - 68, HEIGHT - TOP - 36),
    passLevels('levels', list),
    rewardRows('tasks', list),
  ),
);
