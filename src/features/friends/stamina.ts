import { clock } from '../../engine/clock';
import type { Owner } from '../../engine/owner';
import { store } from '../../engine/store';
import type { Label } from '../../engine/text/Label';
import { after, stop } from '../../engine/timers';
import { countdown, momentIn } from '../../uikit/countdown';
import { Lang, Msg, type ReceivedFields } from '../../uikit/panel';
import { toClockHMS } from '../../uikit/times';

export const MOST_STAMINA = 10;

/** What every attempt at a friend's boss costs. */
export const Stamina = store(
  class {
    tili = 0;
    /** When the next point comes, and when the next boss can be looked for. */
    private refillAt = 0;
    searchAt = 0;

    GC_FRIEND_BOSS_QUERY({ tili, leftTime, searchTime }: ReceivedFields['GC_FRIEND_BOSS_QUERY']) {
      this.tili = tili;
      this.refillAt = momentIn(leftTime);
      this.searchAt = momentIn(searchTime);
    }

    get isResting() {
      return this.searchAt > clock.now;
    }

    show(count: Label) {
      count.rawText = `${this.tili}/${MOST_STAMINA}`;
    }

    /** Counts down to the next point, and asks for it then: once, wherever it is shown. */
    showRefill(owner: Owner, line: Label) {
      line.visible = this.tili < MOST_STAMINA;
      if (!line.visible) {
        stop(owner, 'refill');
        return;
      }
      const show = (left: number) => {
        line.rawText = Lang.fill('下一次体力恢复时间：{1}', [toClockHMS(left)]);
      };
      countdown(owner, 'refill', this.refillAt, show, () => after(this, 'refill', 0, () => Msg.CG_FRIEND_BOSS_QUERY()));
    }
  },
);
