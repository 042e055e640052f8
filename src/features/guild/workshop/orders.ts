import type { UnionMillTaskInfo } from '../../../net/records';
import { momentIn } from '../../../uikit/countdown';

/** How the server says that an order has not begun. */
const NOT_STARTED = 70_000;

export interface Order {
  task: UnionMillTaskInfo;
  /** When it is done, by the game's clock; nothing before it has begun. */
  doneAt?: number;
}

/** Only what has just come says whether it has begun: a long order has as many seconds left at some time. */
export const orderOf = (task: UnionMillTaskInfo): Order => ({
  task,
  doneAt: task.taskLeftTime === NOT_STARTED ? undefined : momentIn(task.taskLeftTime),
});

/** Seconds, or nothing before it has begun. */
export const timeLeft = ({ doneAt }: Order, now: number) =>
  doneAt === undefined ? undefined : Math.max(0, Math.ceil((doneAt - now) / 1000));
