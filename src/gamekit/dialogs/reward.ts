import { GridPreset } from '../../data/GridPreset';
import type { Node } from '../../engine/Node';
import { ItemInfo } from '../../net/records';
import { centerCells } from '../../uikit/places';
import type { ScrollViewRoll } from '../../uikit/scroll/ScrollViewRoll';
import type { Grid } from '../cells/Grid';
import { CellKind, GridData } from '../cells/GridData';
import type { Thing } from '../cells/GridDataFactory';

/** What can be shown as a reward: the record of an item or a hero, or display data. */
export type Reward = Thing | GridData;

export const isItem = (reward: Reward) =>
  reward instanceof GridData ? reward.gridType !== CellKind.HERO : reward instanceof ItemInfo;

export const asItem = (reward: Reward) => (reward instanceof ItemInfo || reward instanceof GridData ? [reward] : []);

/** Fills a cell, whose tap then explains the reward. */
export function showReward(cell: Grid, reward: Reward) {
  cell.setType(isItem(reward) ? GridPreset.ITEM1 : GridPreset.HERO1);
  if (reward instanceof GridData) cell.setData(reward);
  else cell.setItemData(reward);
  const [spirit] = reward instanceof ItemInfo ? reward.qilingItem : [];
  if (spirit) cell.setTopText(`+${spirit.lv}`);
}

/**
 * Fills the cells of a dialog that is as high as they need, or shows half a row more than `rows` of them: that says that
 * there are others. The list hangs between the top and the bottom of the dialog's box.
 */
export function showRewards(
  box: Node,
  list: ScrollViewRoll<Node & { grid: Grid }>,
  rewards: readonly Reward[],
  rows: number,
) {
  const needed = Math.max(1, Math.ceil(rewards.length / list.columns));
  centerCells(list, rewards.length);
  box.height += (needed > rows ? rows + 0.5 : needed) * (list.cellHeight + list.spacingY) - list.height;
  list.show(rewards, (row, reward) => showReward(row.grid, reward), 'top');
}
