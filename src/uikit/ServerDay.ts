import { gameLoaded, newDay } from '../base/moments';
import { System } from '../data/System';
import { clock } from '../engine/clock';
import { store } from '../engine/store';
import { every } from '../engine/timers';
import type { ReceivedFields } from '../net/generated/received';
import { Msg } from '../net/Msg';
import { ReceiveOrder, receive } from '../net/receive';
import { SystemOpen } from './panels/SystemOpen';

const SECOND = 1000;
const MINUTE = 60 * SECOND;
const HOUR = 60 * MINUTE;
const DAY = 24 * HOUR;
/** The kind of tasks that begin anew with the day. */
const DAILY = 1;
/** Not all players ask in the same second. */
const LONGEST_PAUSE = 6 * SECOND;
/** Servers tell whole seconds. */
const BLUR = 2 * SECOND;

/** The day of the server, which may live in another time zone than the player, and whose clock is another one. */
export const ServerDay = store(
  class {
    /** When it ends, on this device's clock; 0 as long as nobody has asked. */
    private end = 0;
    private pause = 0;
    private isTold = false;
    private isAsked = false;

    follow() {
      this.pause = SECOND + clock.random() * (LONGEST_PAUSE - SECOND);
      every(this, 'end', SECOND, () => this.watch());
      every(this, 'question', MINUTE * (1 + clock.random()), () => this.ask());
    }

    /** Until the server has told how long its day lasts, it is the one on this device. */
    private get endsAt() {
      this.end ||= new Date(clock.now).setHours(24, 0, 0, 0);
      return this.end;
    }

    /** What ends with the day does so for everybody, who then wait for so long before they ask what comes next. */
    pauseAfter(moment: number) {
      return Math.abs(moment - this.endsAt) < BLUR ? this.pause : 0;
    }

    /** When it is so late there today: `ServerDay.at(12)` for noon. */
    at(hour: number) {
      return this.endsAt - DAY + hour * HOUR;
    }

    GC_DAILYTASK_QUERY({ kind, leftTime }: ReceivedFields['GC_DAILYTASK_QUERY']) {
      if (kind !== DAILY) return;
      const end = clock.now + leftTime * SECOND;
      const isAnotherDay = this.isTold && end > this.end + HOUR;
      this.end = end;
      this.isTold = true;
      if (isAnotherDay) newDay.come();
    }

    private ask() {
      if (this.isTold || this.isAsked || !SystemOpen.isOpen(System.DAILY_TASKS, false)) return;
      this.isAsked = Msg.CG_DAILYTASK_QUERY(DAILY);
    }

    private watch() {
      if (!Msg.isConnect || clock.now < this.endsAt + this.pause) return;
      while (this.end <= clock.now) this.end += DAY;
      this.isTold = this.isAsked = false;
      newDay.come();
    }
  },
);

receive(ServerDay, ReceiveOrder.STORES);
gameLoaded.add(() => ServerDay.follow());
