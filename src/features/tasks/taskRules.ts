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
