import type { Button } from '../../engine/controls/Button';
import type { Node } from '../../engine/Node';
import type { Label } from '../../engine/text/Label';
import type { Wording } from '../../engine/text/written';
import { gain, inkSoft } from '../../uikit/kit/colours';
import { numberFix } from '../../uikit/numbers';
import { showClaim } from '../../uikit/rewards';
import type { Thing } from '../cells/GridDataFactory';
import type { LineGrids } from './LineGrids';

interface Task {
  task: Wording;
  rewards: readonly Thing[];
  /** 0 while there is something to do, 1 when the reward is ready, 2 when it was taken. */
  state: number;
  /** How far it has come, where that can be counted. */
  done?: number;
  of?: number;
  /** What stands there instead, until the reward is ready: when that will be. */
  soon?: Wording;
  /** What the button says when it leads to where the task is done. */
  way?: Wording;
}

export type RewardRow = Node & {
  txtTask: Label;
  txtDone: Label;
  rewards: LineGrids;
  claim: Node & { take: Button; taken: Button };
};

/** Fills a row of `rewardRows`. Its button is `row.claim.take`. */
export function showRewardRow(
  row: Omit<RewardRow, keyof Node>,
  { task, rewards, state, done = 0, of = 0, soon, way }: Task,
) {
  row.txtTask.text = task;
  row.rewards.setDatas(rewards);
  row.txtDone.rawText = of && state < 2 ? `${numberFix(done)}/${numberFix(of)}` : '';
  row.txtDone.color = done < of ? inkSoft : gain;
  if (soon && !state) row.txtDone.text = soon;
  showClaim(row.claim, state, way);
}
