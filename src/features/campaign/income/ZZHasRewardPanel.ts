/*
 * Announces that the chest is full and leads the player to it. GC_BATTLE_HANG_TIME_SPILL stores
 * the news and queues the dialog, whose list and running time are filled from it in onShow.
 * GC_BATTLE_HANG_GET clears it, and with that both the waiting dialog and isFollowed lose their
 * ground.
 */
import { PopupQueue } from '../../../data/PopupQueue';
import { clock } from '../../../engine/clock';
import { every } from '../../../engine/timers';
import { showReward } from '../../../gamekit/dialogs/reward';
import { BasePanel, Lang, only, Panel, PanelManager, type ReceivedFields } from '../../../uikit/panel';
import { toClockHMS } from '../../../uikit/times';
import { ZZHasRewardPanelScene } from './ZZHasRewardPanel.scene';

/** From the dialog to the chest, at most. */
const ON_THE_WAY = 5000;

/** Nothing more gathers until the player takes what there is. */
export class ZZHasRewardPanel extends BasePanel<typeof ZZHasRewardPanelScene> {
  static get instance() {
    return only(this);
  }
  readonly scene = ZZHasRewardPanelScene;
  override showLoading = false;
  /** Until the player has taken it. */
  private spill?: ReceivedFields['GC_BATTLE_HANG_TIME_SPILL'];
  private toldAt = 0;
  private wentAt?: number;

  GC_BATTLE_HANG_TIME_SPILL(spill: ReceivedFields['GC_BATTLE_HANG_TIME_SPILL']) {
    this.spill = spill;
    this.toldAt = clock.now;
    // While the dialog is in sight, another message only renews what it counts from.
    if (!this.inStage()) PopupQueue.push(this, PopupQueue.ZZ, this.comeUp);
  }
  GC_BATTLE_HANG_GET() {
    this.spill = undefined;
  }

  /** The player has gone to the full chest, and stands before it. */
  get isFollowed() {
    if (!this.spill || this.wentAt === undefined) return false;
    // The five seconds bridge the time until the campaign is in stage; after them only its
    // presence counts.
    return clock.time - this.wentAt < ON_THE_WAY || !!PanelManager.getPanel(Panel.CAMPAIGN)?.inStage();
  }

  /**
   * The income may have been taken while this waited in the queue, and then nothing opens.
   */
  private readonly comeUp = () => !!this.spill && this.open();

  protected override onFirst() {
    this.press('btnGo', () => {
      this.wentAt = clock.time;
      PanelManager.open(Panel.CAMPAIGN);
      this.close();
    });
  }

  override onShow() {
    this.ui.list.show(this.spill?.items ?? [], ({ cell }, item) => showReward(cell, item), 'top');
    every(this.shown, 'time', 1000, () => this.showTime());
    this.showTime();
  }

  private showTime() {
    const { time = 0, maxTime = 0 } = this.spill ?? {};
    // With a time of 43190, a maxTime of 43200 and 12 seconds since the message, 43190 + 13 is cut
    // to 43200 and reads 12:00:00.
    const passed = 1 + Math.floor((clock.now - this.toldAt) / 1000);
    this.ui.txtTime.rawText = `${Lang.getLang('挂机时间：')}${toClockHMS(Math.min(maxTime, time + passed))}`;
  }
}
