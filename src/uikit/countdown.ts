import { Lang } from '../base/Lang';
import { clock } from '../engine/clock';
import type { Owner } from '../engine/owner';
import type { Label } from '../engine/text/Label';
import { every, stop } from '../engine/timers';
import { toDateTwo } from './times';

/** When so many seconds have passed from now on. Servers tell seconds, which grow old: keep the moment instead. */
export const momentIn = (seconds: number) => clock.now + seconds * 1000;
/** Whole seconds until then; 0 when it has passed. */
export const secondsTo = (moment: number) => Math.max(0, Math.ceil((moment - clock.now) / 1000));

/**
 * Shows the seconds that are left until a moment, now and every second, and says when none is left:
 * `countdown(this.shown, 'refresh', this.refreshAt, (left) => ..., () => Msg.CG_SHOP_QUERY(this.type))`
 *
 * What is over from the start ends a second later. So whoever asks then, and is told that none is left, does not ask
 * without end.
 */
export function countdown(owner: Owner, name: string, moment: number, show: (left: number) => void, done?: () => void) {
  const tick = () => {
    const left = secondsTo(moment);
    show(left);
    return left;
  };
  every(owner, name, 1000, () => {
    if (tick()) return;
    stop(owner, name);
    done?.();
  });
  tick();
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
