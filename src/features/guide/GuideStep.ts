import { set } from '../../engine/set';
import { Msg } from '../../net/Msg';
import type { GuideStepInfo } from '../../net/records';

type Condition = readonly [predicate: string, argument: unknown];
type Behavior = readonly [action: string, args: unknown];

const WAITING = 0;
const DUE = 1;
const FINISHED = 2;

const read = <T>(json: string): T => JSON.parse(json || '[]');

/** The step that the guide is at. There is one record, filled anew by each step. */
export class GuideStep {
  /** 0 waits for its conditions, 1 is to be done, 2 is finished. */
  state: 0 | 1 | 2 = WAITING;
  id = 0;
  conditions: readonly Condition[] = [];
  behavior: Behavior | readonly [] = [];
  sound = 0;
  dialog = 0;
  content = '';
  handid = 0;

  fill({ id, conditions, behavior, sound, dialog, content, handid }: GuideStepInfo) {
    // Read before anything changes: a step that can't be read leaves the last one whole.
    const texts = { conditions: read<Condition[]>(conditions), behavior: read<Behavior>(behavior) };
    set<GuideStep>(this, { id, sound, dialog, content, handid, ...texts, state: WAITING });
  }

  /** True once: when all conditions hold for the first time. */
  begins(holds: (...condition: Condition) => boolean) {
    if (this.state !== WAITING || !this.conditions.every((condition) => holds(...condition))) return false;
    this.state = DUE;
    return true;
  }

  /** The server hears of it once, however often it is said. */
  finish() {
    if (this.state === FINISHED) return;
    this.state = FINISHED;
    Msg.CG_GUIDE_STEP_FINISH(this.id);
  }
}
