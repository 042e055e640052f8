import type { Scene } from '../../engine/scene';
import type { Label } from '../../engine/text/Label';
import type { Wording } from '../../engine/text/written';
import type { ItemInfo } from '../../net/records';
import { byClaim } from '../../uikit/rewards';
import type { ScrollViewRoll } from '../../uikit/scroll/ScrollViewRoll';
import { type RewardRow, showRewardRow } from '../widgets/showRewardRow';
import { EventPage } from './EventPage';

export interface EventTask {
  id: number;
  task: Wording;
  rewards: readonly ItemInfo[];
  /** 0 while there is something to do, 1 when the reward is ready, 2 when it was taken. */
  state: number;
  /** How far it has come, where that can be counted. */
  done?: number;
  of?: number;
  /** Or when the reward will be ready. */
  soon?: Wording;
  /** Where it is done, and what the button calls that. */
  go?: () => void;
  way?: string;
  /** It can't be done any more. */
  isMissed?: boolean;
}

type Standing = Pick<EventTask, 'id' | 'state'>;
const byState = byClaim<Standing>(({ state }) => state);
/** What can be taken first, what has been taken last. */
export const readyFirst = (a: Standing, b: Standing) => byState(a, b) || a.id - b.id;
/** The same, and else as the server has told them. */
export const readyFirstAsTold = byState;
/** In their order, but for what has been taken. */
export const takenLast = (a: Standing, b: Standing) => Number(a.state > 1) - Number(b.state > 1) || a.id - b.id;

export type TasksScene = Scene<{ tasks: ScrollViewRoll<RewardRow>; txtEnd?: Label }>;

/** A page of `eventTasks`. Its message says what there is to do: `this.tell(tasks.map(...), leftTime)` */
export abstract class TasksPage<S extends TasksScene = TasksScene> extends EventPage<S> {
  protected tasks: readonly EventTask[] = [];
  protected readonly order: (a: Standing, b: Standing) => number = readyFirst;

  protected tell(tasks: readonly EventTask[], leftTime = 0) {
    this.tasks = tasks.toSorted(this.order);
    this.answered(leftTime);
  }

  /** The server has told only that. */
  protected markTaken(id: number) {
    this.tasks = this.tasks.map((one) => (one.id === id ? { ...one, state: 2 } : one)).sort(this.order);
    this.refresh();
  }

  /** Takes what a task brings. */
  protected take(id: number) {
    return this.claim(id);
  }

  override onShow() {
    const { tasks, txtEnd } = this.ui;
    if (txtEnd) this.showEnd(txtEnd);
    tasks.show(this.tasks, (row, one) => {
      const { id, state, go, way = '前往', isMissed } = one;
      showRewardRow(row, { ...one, way: isMissed ? '已过期' : go && way });
      row.rewards.setChoose(state > 1);
      row.claim.take.disabled ||= !!isMissed;
      if (state) this.ask(row.claim.take, () => this.take(id));
      else this.press(row.claim.take, () => go?.());
    });
  }
}
