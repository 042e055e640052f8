/*
 * Lays out the ladder's prizes: a picture with the player's rank and score on top, three tabs and
 * the lists below. `tasks` and `tiers` are given the very same place, so whoever fills them has to
 * show one at a time.
 */
import {
  at,
  dialog,
  image,
  inset,
  rewardRows,
  rewardTiers,
  scene,
  storyTitle,
  strokeDark,
  tabRow,
  text,
} from '../../../gamekit/kit';

const WIDTH = 680;
const HEIGHT = 1080;
const TOP = 290;
/** On a picture. */
const line = { valign: 'middle', stroke: 5, strokeColor: strokeDark } as const;
/**
 * Runs from 290 to 1024, inside the inset that spans 284 to 1036. Both follow `TOP` and `HEIGHT`,
 * so they move together.
 */
const list = { x: 44, y: TOP, width: WIDTH - 88, height: HEIGHT - TOP - 56 };

export const KingWarRewardPanelScene = scene(
  'jingji/kingWar/KingWarRewardPanel',
  dialog(
    '巅峰奖励',
    WIDTH,
    HEIGHT,
    image({ skin: 'jingji/kingWar/prizes.png', ...at(36, 62, WIDTH - 72, 150) }),
    image({ name: 'rank', ...at(54, 72, 130, 130) }),
    text({ name: 'txtNow', ...at(200, 70, 300, 28), ...line, fontSize: 20, color: '#fff6dc' }),
    storyTitle({ name: 'txtRank', ...at(200, 94, 300, 46), valign: 'middle', fontSize: 34 }),
    text({ name: 'txtScore', ...at(200, 138, 300, 32), ...line, color: '#ffe07a' }),
    text({ name: 'txtHighest', ...at(200, 170, 320, 28), ...line, fontSize: 20, color: '#fff6dc' }),
    tabRow('tabs', { x: 44, y: 222, width: WIDTH - 88 }, '每日奖励', '段位奖励', '排行奖励'),
    inset(36, TOP - 6, WIDTH - 72, HEIGHT - TOP - 38),
    rewardRows('tasks', list),
    rewardTiers('tiers', list),
  ),
);
