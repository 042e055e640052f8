import { clock } from '../../engine/clock';
import { store } from '../../engine/store';

/** When what was gained may be shown: whatever it comes out of opens first. */
export const Gains = store(
  class {
    private from = 0;

    waitFor(ms: number) {
      this.from = clock.time + ms;
    }
    /** So many milliseconds from now. */
    get wait() {
      return Math.max(0, this.from - clock.time);
    }
  },
);
