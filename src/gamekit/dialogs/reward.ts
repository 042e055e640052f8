import { GridPreset } from '../../data/GridPreset';
import { ItemInfo } from '../../net/records';
import type { Grid } from '../cells/Grid';
import { CellKind, GridData } from '../cells/GridData';
import type { Thing } from '../cells/GridDataFactory';

/** What can be shown as a reward: the record of an item or a hero, or display data. */
export type Reward = Thing | GridData;

export const isItem = (reward: Reward) =>
  reward instanceof GridData ? reward.gridType !== CellKind.HERO : reward instanceof ItemInfo;

/** Fills a cell, whose tap then explains the reward. */
export function showReward(cell: Grid, reward: Reward) {
  cell.setType(isItem(reward) ? GridPreset.ITEM1 : GridPreset.HERO1);
  if (reward instanceof GridData) cell.setData(reward);
  else cell.setItemData(reward);
  const [spirit] = reward instanceof ItemInfo ? reward.qilingItem : [];
  if (spirit) cell.setTopText(`+${spirit.lv}`);
}
