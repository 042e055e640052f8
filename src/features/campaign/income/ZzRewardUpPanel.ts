import { PopupQueue } from '../../../data/PopupQueue';
import { only } from '../../../engine/only';
import { after } from '../../../engine/timers';
import { font } from '../../../uikit/markup';
import { Lang, type ReceivedFields, Toast } from '../../../uikit/panel';

const OVER = 300;
/** Wider than the lines below it. */
const TITLE =
  '&nbsp;&nbsp;&nbsp;&nbsp;&nbsp;&nbsp;&nbsp;&nbsp;挂机收益提升&nbsp;&nbsp;&nbsp;&nbsp;&nbsp;&nbsp;&nbsp;&nbsp;';

/** The campaign brings more from now on: a few passing lines that wait for their turn like a panel. */
export class ZzRewardUpPanel {
  static get instance() {
    return only(this);
  }
  private raise?: ReceivedFields['GC_BATTLE_REWARD_UP'];

  GC_BATTLE_REWARD_UP(raise: ReceivedFields['GC_BATTLE_REWARD_UP']) {
    this.raise = raise;
    PopupQueue.push(this, PopupQueue.ZZ);
  }

  open() {
    const { raise } = this;
    if (raise) {
      Toast.show(TITLE);
      const rates = [
        [raise.jinbi, raise.oldJinbiRate, raise.newJinbiRate],
        [raise.yinghun, raise.oldYinghunRate, raise.newYinghunRate],
        [raise.exp, raise.oldExpRate, raise.newExpRate],
      ] as const;
      for (const [item, before, now] of rates) {
        Toast.show(item, Lang.getLangArg('{1}/分钟->{2}/分钟', [before, font(now, '#63eb9d', 23)]));
      }
    }
    after(this, 'over', OVER, () => PopupQueue.closed(this));
  }
}
