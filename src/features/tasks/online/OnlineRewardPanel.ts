import { stop } from '../../../engine/timers';
import { TipRouter } from '../../../gamekit/tips/TipRouter';
import { countdown, momentIn } from '../../../uikit/countdown';
import { keepMagic } from '../../../uikit/figures/playMagic';
import { gain, inkSoft } from '../../../uikit/kit/colours';
import { BasePanel, Msg, type OnlineRewardInfo, only, type ReceivedFields, Toast } from '../../../uikit/panel';
import { toClockHMS } from '../../../uikit/times';
import { OnlineRewardPanelScene } from './OnlineRewardPanel.scene';

const Status = { TAKEN: 0, READY: 1, COMING: 2 } as const;
const SHINE = 10440;

/** What staying online brings, one reward after another. */
export class OnlineRewardPanel extends BasePanel<typeof OnlineRewardPanelScene> {
  static get instance() {
    return only(this);
  }
  readonly scene = OnlineRewardPanelScene;
  private rewards: readonly OnlineRewardInfo[] = [];
  /** When the next one can be taken. */
  private nextAt = 0;
  /** What the player has asked for. */
  private taken?: OnlineRewardInfo;

  protected override query() {
    return Msg.CG_ONLINE_REWARD_QUERY();
  }

  GC_ONLINE_REWARD_DATA({ rewards, leftTime }: ReceivedFields['GC_ONLINE_REWARD_DATA']) {
    this.rewards = rewards;
    this.nextAt = momentIn(leftTime);
    this.answered();
  }

  GC_ONLINE_GET_REWARD() {
    if (this.taken) Toast.showItem([this.taken.item]);
    this.taken = undefined;
    if (this.inStage()) this.answered();
  }

  override onShow() {
    const { list } = this.ui;
    const ready = this.rewards.find(({ status }) => status === Status.READY);
    const next = this.rewards.find(({ status }) => status === Status.COMING);
    const showTime = (left = 0) => {
      const row = next && list.getItemByData(next);
      if (row) row.txtTime.rawText = left ? toClockHMS(left) : '';
    };
    list.show(this.rewards, (row, reward) => {
      const isReady = reward === ready;
      row.cell.setItemData(reward.item);
      row.cell.setGet(reward.status === Status.TAKEN);
      this.ask(row.cell, () => (isReady ? this.claim(reward) : explain(reward)));
      keepMagic(row.shine, 0, 0, isReady ? SHINE : 0);
      row.txtTime.color = isReady ? gain : inkSoft;
      row.txtTime.text = isReady ? '可领取' : '';
    });
    if (next) countdown(this.shown, 'next', this.nextAt, showTime);
    else stop(this.shown, 'next');
  }

  private claim(reward: OnlineRewardInfo) {
    if (!Msg.CG_ONLINE_GET_REWARD(reward.ID)) return false;
    this.taken = reward;
    return true;
  }
}

function explain({ item }: OnlineRewardInfo) {
  TipRouter.show(item);
  return false;
}
