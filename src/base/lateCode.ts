import { clock } from '../engine/clock';
import { guard } from '../engine/errors';
import { set } from '../engine/set';
import { store } from '../engine/store';

interface Missed {
  now: number;
  time: number;
  tell: () => void;
  /** It stays true when the connection is lost. */
  lasts: boolean;
}

/**
 * The code of many features comes when the player is in the city already. What is told to everybody meanwhile is kept for
 * them: they hear it when they are there, in the order in which it came.
 */
export const lateCode = store(
  class {
    /** Some features are still missing. Where all code comes at once, none ever are. */
    isAwaited = false;
    private missed: Missed[] = [];

    /** `tell` reaches those who have not heard it the first time. */
    keep(tell: () => void, lasts = false) {
      if (this.isAwaited) this.missed.push({ now: clock.now, time: clock.time, tell, lasts });
    }

    /** Whoever comes now hears nothing of a connection that is gone. */
    forget() {
      this.missed = this.missed.filter(({ lasts }) => lasts);
    }

    /** To be called as soon as they are there, before anything else can be told. */
    hasCome() {
      this.isAwaited = false;
      const { now, time } = clock;
      for (const { tell, ...then } of this.missed.splice(0)) {
        // "In 60 seconds" counts from when it was said.
        set(clock, { now: then.now, time: then.time });
        guard(tell);
      }
      set(clock, { now, time });
    }
  },
);
