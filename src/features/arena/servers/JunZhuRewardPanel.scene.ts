/*
 * Lays out the season reward dialog: the player's rank, a fixed line about the rules, and the list
 * of tiers below.
 */
import { at, dialog, gold, inset, note, rewardTiers, scene, text } from '../../../gamekit/kit';

const WIDTH = 660;
const HEIGHT = 980;
/**
 * Top of the list; the frame is derived from it and reaches 8 units beyond the list above and
 * below.
 */
const LIST = 160;

export const JunZhuRewardPanelScene = scene(
  'jingji/junzhu/JunZhuRewardPanel',
  dialog(
    '奖励',
    WIDTH,
    HEIGHT,
    text({ name: 'txtRank', ...at(44, 64, 572, 40), valign: 'middle', fontSize: 26, color: gold }),
    note({
      name: 'txtDesc',
      text: '赛季结束根据排名发放奖励，奖励规则如下：',
      ...at(44, 106, 572, 34),
      valign: 'middle',
      fontSize: 20,
    }),
    inset(34, LIST - 8, WIDTH - 68, HEIGHT - LIST - 36),
    rewardTiers('tiers', { x: 44, y: LIST, width: WIDTH - 88, height: HEIGHT - LIST - 52 }),
  ),
);
