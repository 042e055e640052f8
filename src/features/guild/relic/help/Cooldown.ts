import { clock } from '../../../../engine/clock';
import type { Owner } from '../../../../engine/owner';
import type { Label } from '../../../../engine/text/Label';
import { stop } from '../../../../engine/timers';
import { countdown, momentIn } from '../../../../uikit/countdown';
import { toClockHMS } from '../../../../uikit/times';

const PAUSE = 10;

/** Nobody asks the whole guild for help again and again. It runs on while nobody looks. */
export class Cooldown {
  private until = 0;

  get isOver() {
    return clock.now >= this.until;
  }

  ask(send: () => boolean) {
    if (this.isOver && send()) this.until = momentIn(PAUSE);
  }

  /** Runs down in a line of its own, which goes when it is over, or when nobody needs to ask any more. */
  show(owner: Owner, line: Label, isNeeded = true) {
    const name = `cooldown ${line.parent?.name}`;
    line.visible = isNeeded && !this.isOver;
    stop(owner, name);
    if (!line.visible) return;
    const tell = (left: number) => {
      line.rawText = toClockHMS(left);
      line.visible = left > 0;
    };
    countdown(owner, name, this.until, tell);
  }
}
