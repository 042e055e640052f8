import { clock } from '../../../engine/clock';
import { after, afterFrames } from '../../../engine/timers';
import { askForNext } from '../../../gamekit/events/showEventEnd';
import { countdown, momentIn } from '../../../uikit/countdown';
import { BasePanel, Msg, only, PanelManager, type ReceivedFields, Toast } from '../../../uikit/panel';
import { toDateTwo } from '../../../uikit/times';
import { KFCrownADFightPanelScene } from './crown.scene';
import { KFCrownADPrePanel } from './KFCrownADPrePanel';
import { KFCrownEnterPanel } from './KFCrownEnterPanel';

const NOT_STARTED = 1;
const SOON = '稍等一下，活动马上开始了';
/** Clocks differ by a moment: with so few seconds left nothing covers the page, and it asks again after as many. */
const MOMENT = 3;

/** The contest that runs at the moment, and the way there. */
export class KFCrownADFightPanel extends BasePanel<typeof KFCrownADFightPanelScene> {
  static get instance() {
    return only(this);
  }
  readonly scene = KFCrownADFightPanelScene;
  private contest!: ReceivedFields['GC_KFEXTACT_QUERY'];
  /** When it begins, or ends. */
  private moment = 0;

  protected override query() {
    return Msg.CG_KFEXTACT_QUERY();
  }

  GC_KFEXTACT_QUERY(contest: ReceivedFields['GC_KFEXTACT_QUERY']) {
    this.contest = contest;
    this.moment = momentIn(contest.leftTime);
    this.answered();
  }

  private get isRunning() {
    return this.contest.state !== NOT_STARTED;
  }

  protected override onFirst() {
    this.press('btnGo', () => {
      if (this.isRunning) PanelManager.open(this.contest.panelId);
      else Toast.show(SOON);
    });
  }

  override onShow() {
    const { ui, contest } = this;
    const isEnding = this.isRunning && this.moment > clock.now;
    ui.txtOpen.text = contest.openText;
    ui.txtCaption.visible = isEnding || !this.isRunning;
    ui.txtCaption.text = isEnding ? '活动剩余时间：' : SOON;
    ui.txtEnd.visible = isEnding;
    if (isEnding) {
      const showTime = (left: number) => {
        ui.txtEnd.rawText = toDateTwo(left);
      };
      countdown(this.shown, 'end', this.moment, showTime, () => askForNext(this, KFCrownEnterPanel.instance));
    } else if (!this.isRunning) this.waitForStart();
  }

  private waitForStart() {
    const { contest, moment } = this;
    if (moment > momentIn(MOMENT)) {
      // Only over this page, if it is still there.
      afterFrames(this.shown, 'wait', 1, () => KFCrownADPrePanel.instance.show(contest.openText, moment));
    } else after(this.shown, 'again', MOMENT * 1000, () => this.renew());
  }
}
