/*
 * Lays out a dialog with a list of reward tiers on an inset and, below it, one golden line for the
 * rank of the player's own guild.
 */
import { at, dialog, gold, inset, rewardTiers, scene, text } from '../../../gamekit/kit';

const WIDTH = 660;
const HEIGHT = 900;

export const DragonLairPreRewardPanelScene = scene(
  'dragonlair/DragonLairPreRewardPanel',
  dialog(
    '排行奖励',
    WIDTH,
    HEIGHT,
    inset(32, 66, WIDTH - 64, HEIGHT - 172),
    rewardTiers('listPanel', { x: 42, y: 76, width: WIDTH - 84, height: HEIGHT - 192 }),
    text({ name: 'textRank', ...at(44, HEIGHT - 96, WIDTH - 88, 44), valign: 'middle', fontSize: 26, color: gold }),
  ),
);
