import { set } from '../../engine/set';
import { Msg } from '../../net/Msg';
import type { GuideStepInfo } from '../../net/records';

type Condition = readonly [predicate: string, argument: unknown];
type Behavior = readonly [action: string, args: unknown];

const WAITING = 0;
const DUE = 1;
const FINISHED = 2;

/** Pairs that begin with a word; nothing when the text is something else. */
function pairIn(value: unknown): Condition | undefined {
  return Array.isArray(value) && typeof value[0] === 'string' ? [value[0], value[1]] : undefined;
}
function read(json: string): unknown {
  try {
    return JSON.parse(json || '[]');
  } catch {
    return undefined;
  }
}

/** The step that the guide is at. */
export class GuideStep {
  /** 0 waits for its conditions, 1 is to be done, 2 is finished. */
  state: 0 | 1 | 2 = WAITING;
  id = 0;
  conditions: readonly Condition[] = [];
  /** Empty when nobody can read what the server wants. */
  behavior: Behavior | readonly [] = [];
  sound = 0;
  dialog = 0;
  content = '';
  handid = 0;

  constructor({ id, conditions, behavior, sound, dialog, content, handid }: GuideStepInfo) {
    set<GuideStep>(this, { id, sound, dialog, content, handid });
    const list = read(conditions);
    const pairs = Array.isArray(list) ? list.map(pairIn) : [undefined];
    const action = pairIn(read(behavior));
    if (!action || pairs.includes(undefined)) return;
    this.conditions = pairs.flatMap((pair) => (pair ? [pair] : []));
    this.behavior = action;
  }

  get isWaiting() {
    return this.state === WAITING;
  }
  get isFinished() {
    return this.state === FINISHED;
  }

  /** True once: when all conditions hold for the first time. */
  begins(holds: (...condition: Condition) => boolean) {
    if (this.state !== WAITING || !this.conditions.every((condition) => holds(...condition))) return false;
    this.state = DUE;
    return true;
  }

  /** The player was taken elsewhere in the middle of it. */
  beginAnew() {
    if (this.state === DUE) this.state = WAITING;
  }

  /** The server hears of it once, however often it is said, and not before it has begun. */
  finish() {
    if (this.state === DUE) this.report();
  }

  /** It can't be done at all, and the server waits for it. */
  giveUp() {
    if (this.state !== FINISHED) this.report();
  }

  private report() {
    this.state = FINISHED;
    Msg.CG_GUIDE_STEP_FINISH(this.id);
  }
}
