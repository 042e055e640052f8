/*
 * Lays out a dialog with two column heads, a list of tiers and a note at the foot, sized from two
 * constants: the list is 660 - 88 = 572 wide and 980 - 214 = 766 high.
 */
import { at, dialog, inset, middle, note, rewardTiers, scene, text } from '../../../gamekit/kit';

const WIDTH = 660;
const HEIGHT = 980;

export const GodsWarRankRewardPanelScene = scene(
  'jingji/godsWar/godsWarDetail/GodsWarRankRewardPanel',
  dialog(
    '巅峰决赛奖励',
    WIDTH,
    HEIGHT,
    text({ text: '排名', ...at(44, 64, 100, 40), ...middle, fontSize: 24 }),
    text({ text: '奖励', ...at(160, 64, 440, 40), ...middle, fontSize: 24 }),
    inset(34, 106, WIDTH - 68, HEIGHT - 194),
    rewardTiers('listPanel', { x: 44, y: 116, width: WIDTH - 88, height: HEIGHT - 214 }),
    note({ text: '比赛结束后奖品邮件发放', ...at(34, HEIGHT - 82, WIDTH - 68, 36), ...middle, fontSize: 20 }),
  ),
);
