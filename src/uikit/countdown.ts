import { Lang } from '../base/Lang';
import { clock } from '../engine/clock';
import type { Owner } from '../engine/owner';
import type { Label } from '../engine/text/Label';
import { after, every, stop } from '../engine/timers';
import { ServerDay } from './ServerDay';
import type { Timed } from './timed';
import { toDateTwo } from './times';

/** When so many seconds have passed from now on. Servers tell seconds, which grow old: keep the moment instead. */
export const momentIn = (seconds: number) => clock.now + seconds * 1000;
/** The same where no time at all stands for nothing that ends: then it is 0. */
export const endIn = (seconds: number) => (seconds > 0 ? momentIn(seconds) : 0);
/** Whole seconds until then; 0 when it has passed. */
export const secondsTo = (moment: number) => Math.max(0, Math.ceil((moment - clock.now) / 1000));

/** Servers that round down still know a moment of what is over here. */
const MARGIN = 1000;

/**
 * A panel asks again when the next of these moments has passed: `askAfter(this.shown, 'clocks', this.opensAt, this.endsAt)`
 * Those that are over already have been asked about.
 */
export function askAfter(owner: Owner & Partial<Timed>, name: string, ...moments: readonly number[]) {
  const next = Math.min(...moments.filter((moment) => moment > clock.now));
  // With the day everything is asked anew.
  if (!owner.timeIsUp || !Number.isFinite(next) || ServerDay.pauseAfter(next)) return;
  const question = `after ${name}`;
  every(owner, question, 1000, () => {
    if (clock.now < next + MARGIN) return;
    stop(owner, question);
    owner.timeIsUp?.();
  });
}

/**
 * Shows the seconds that are left until a moment, now and every second. When they have passed, the panel to which it belongs
 * asks again, or does what is said here: `countdown(this.shown, 'end', this.end, (left) => ..., () => this.close())`
 *
 * What is over from the start ends a second later. So whoever asks then, and is told that none is left, does not ask
 * without end.
 */
export function countdown(
  owner: Owner & Partial<Timed>,
  name: string,
  moment: number,
  show: (left: number) => void,
  done?: () => void,
) {
  const tick = () => {
    const left = secondsTo(moment);
    show(left);
    return left;
  };
  every(owner, name, 1000, () => {
    if (tick()) return;
    stop(owner, name);
    const pause = ServerDay.pauseAfter(moment);
    if (done && pause) after(owner, name, pause, done);
    else done?.();
  });
  tick();
  if (!done) askAfter(owner, name, moment);
}

/** Counts down in a line of its own, for what lasts days: "剩余时间：3天2时". */
export const showTimeLeft = (owner: Owner, line: Label, moment: number, done?: () => void) =>
  countdown(
    owner,
    line.name,
    moment,
    (left) => {
      line.rawText = Lang.fill('剩余时间：{1}', [toDateTwo(left)]);
    },
    done,
  );
