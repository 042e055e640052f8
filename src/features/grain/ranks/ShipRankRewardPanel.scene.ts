/*
 * Lays out four tabs over one area, with the player's own rank and gains below it. Rankings and
 * reward tiers fill the same place, so the panel has to hide one of them.
 */
import { GridPreset } from '../../../data/GridPreset';
import { at, dialog, gold, inset, lineGrids, ranking, rewardTiers, scene, tabRow, text } from '../../../gamekit/kit';

const WIDTH = 700;
const HEIGHT = 1060;
const LIST = 140;
/** The player's rank, and what that brings. */
const OWN = 124;

/**
 * The frame is 1060 - 140 - 124 = 796 high and the lists 780, which leaves 8 above and below.
 */
export const ShipRankRewardPanelScene = scene(
  'ship/ShipRankRewardPanel',
  dialog(
    '运输排行',
    WIDTH,
    HEIGHT,
    tabRow('tabs', { x: 32, y: 62, width: WIDTH - 64 }, '运输排行', '拦截排行', '运输奖励', '拦截奖励'),
    inset(32, LIST - 8, WIDTH - 64, HEIGHT - LIST - OWN),
    ranking('ranks', WIDTH - 84, { x: 42, y: LIST, height: HEIGHT - LIST - OWN - 16 }),
    rewardTiers('tiers', { x: 42, y: LIST, width: WIDTH - 84, height: HEIGHT - LIST - OWN - 16 }),
    text({ name: 'txtRank', ...at(44, HEIGHT - OWN, 300, OWN - 40), valign: 'middle', fontSize: 26, color: gold }),
    lineGrids({ name: 'gains', x: 350, y: HEIGHT - OWN - 4, scale: 0.8, room: 310, type: GridPreset.ITEM1 }),
  ),
);
