import { clock } from '../../engine/clock';
import { awaitServer, isWaiting, unlockOf } from '../../uikit/waiting';

const PAUSE = 1000;

/** Draws cost: the next one waits until the server has answered, and impatient fingers pay once. */
export class DrawRequest {
  private last = Number.NEGATIVE_INFINITY;

  /** Nobody knows yet what came of it. */
  get isOpen() {
    return isWaiting(this);
  }

  send(ask: () => boolean): boolean {
    if (this.isOpen || clock.now - this.last < PAUSE || !ask()) return false;
    this.last = clock.now;
    awaitServer(this, this, () => {});
    return true;
  }

  answered() {
    unlockOf(this);
  }
}
