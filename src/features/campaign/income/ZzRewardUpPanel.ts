import { areOffersHeld, arePopupsHeld, PopupQueue } from '../../../data/PopupQueue';
import { after, every, stop } from '../../../engine/timers';
import { font } from '../../../uikit/markup';
import { Lang, only, type ReceivedFields, Toast } from '../../../uikit/panel';
import { topDialog } from '../../../uikit/topDialog';

const QUIET = 300;
/** Wider than the lines below it. */
const TITLE =
  '&nbsp;&nbsp;&nbsp;&nbsp;&nbsp;&nbsp;&nbsp;&nbsp;挂机收益提升&nbsp;&nbsp;&nbsp;&nbsp;&nbsp;&nbsp;&nbsp;&nbsp;';

/** The campaign brings more from now on: a few passing lines, as soon as they lie across nothing else. */
export class ZzRewardUpPanel {
  static get instance() {
    return only(this);
  }
  private raise?: ReceivedFields['GC_BATTLE_REWARD_UP'];

  GC_BATTLE_REWARD_UP(raise: ReceivedFields['GC_BATTLE_REWARD_UP']) {
    this.raise = raise;
    PopupQueue.push(this, PopupQueue.ZZ);
  }

  /** Whatever else has come with the victory, such as a new level, goes first. */
  open() {
    after(this, 'over', 0, () => PopupQueue.closed(this));
    every(this, 'lines', QUIET, () => {
      if (topDialog() || arePopupsHeld() || areOffersHeld() || PopupQueue.isBusy) return;
      stop(this, 'lines');
      this.showLines();
    });
  }

  private showLines() {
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
  }
}
