import { clock } from '../../engine/clock';
import type { BarTaskInfo } from '../../net/records';
import { momentIn } from '../../uikit/countdown';

/** From the fifth on they are rare. */
export const grades = [
  { name: '劣质', colour: '#807f7f' },
  { name: '普通', colour: '#767695' },
  { name: '优秀', colour: '#429967' },
  { name: '极品', colour: '#617dca' },
  { name: '稀有', colour: '#9463c2' },
  { name: '史诗', colour: '#c77d24' },
  { name: '传说', colour: '#eb6453' },
] as const;
export const gradeOf = ({ star }: BarTaskInfo) => grades[Math.min(Math.max(star, 1), grades.length) - 1];
const RARE = 5;

/** A task, and when it is done once heroes are on it. */
export interface Bounty extends BarTaskInfo {
  doneAt: number;
}
export const bountyOf = (task: BarTaskInfo): Bounty => ({ ...task, doneAt: momentIn(task.leftTime) });

export const State = { DONE: 0, OPEN: 1, RUNNING: 2 } as const;

export const stateOf = ({ isLock, leftTime, needTime, doneAt }: Bounty) => {
  if (!isLock && leftTime === needTime && leftTime > 0) return State.OPEN;
  return doneAt > clock.now ? State.RUNNING : State.DONE;
};

/** What is done, what can be accepted, what runs; the best first. */
export const inBoardOrder = (tasks: readonly Bounty[]) =>
  tasks.toSorted((a, b) => stateOf(a) - stateOf(b) || b.star - a.star || b.taskID - a.taskID);

const isOpen = ({ isLock }: Bounty) => !isLock;
export const hasRareOpen = (tasks: readonly Bounty[]) => tasks.some((task) => isOpen(task) && task.star >= RARE);

/** Those that a refresh replaces. */
export const openOf = (tasks: readonly Bounty[]) => tasks.filter(isOpen);
