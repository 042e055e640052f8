import { clock } from '../../engine/clock';
import type { Owner } from '../../engine/owner';
import { after } from '../../engine/timers';
import { awaitDeed, awaitServer, isWaiting, unlockOf } from '../../uikit/waiting';
import { Gains } from '../dialogs/Gains';

const PAUSE = 1000;

/** Draws cost: the next one waits until the server has dealt with the last, and impatient fingers pay once. */
export class DrawRequest {
  private last = Number.NEGATIVE_INFINITY;
  private readonly payment: Owner = {};

  /** Nobody knows yet what came of it. */
  get isOpen() {
    return isWaiting(this);
  }

  send(ask: () => boolean): boolean {
    if (this.isOpen || isWaiting(this.payment) || clock.time - this.last < PAUSE || !ask()) return false;
    this.last = clock.time;
    Gains.ask(this);
    // Whoever hears the answer may have something to show first.
    awaitServer(this, () => after(this, 'told', 1, () => this.isOpen || Gains.release(this)));
    awaitDeed(this.payment);
    return true;
  }

  /** What is told may be about an earlier one. */
  answered() {
    unlockOf(this);
  }
}
