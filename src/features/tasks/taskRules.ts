import type { ChengjiuInfo, DailyTaskInfo } from '../../net/records';
import { byClaim } from '../../uikit/rewards';

/** 0 in progress, 1 to be claimed, 2 taken. */
export const stateOf = ({ isGet, finishCnt, maxCnt }: DailyTaskInfo) => (isGet ? 2 : finishCnt >= maxCnt ? 1 : 0);

const byTaskState = byClaim(stateOf);
const byGroupState = byClaim<ChengjiuInfo>(({ canGet }) => canGet);

export const inTaskOrder = (tasks: readonly DailyTaskInfo[]) =>
  tasks.toSorted((a, b) => byTaskState(a, b) || a.taskID - b.taskID);

export const inGroupOrder = (groups: readonly ChengjiuInfo[]) =>
  groups.toSorted((a, b) => byGroupState(a, b) || a.order - b.order);

/** How many segments of the bar are full, when each leads from one threshold to the next. */
export function filledSegments(thresholds: readonly number[], points: number) {
  const next = thresholds.findIndex((threshold) => threshold >= points);
  if (next < 0) return thresholds.length;
  const from = thresholds[next - 1] ?? 0;
  const to = thresholds[next];
  return next + (points >= to ? Number(to > 0) : Math.max(0, (points - from) / (to - from)));
}
