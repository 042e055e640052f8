import { BasePanel, only, type ReceivedFields } from '../../../uikit/panel';
import { showVerdict } from '../showVerdict';
import { ShenmoEndScene } from './ShenmoEnd.scene';

type Rewards = ReceivedFields['GC_SHENMOHUANJING_COPY_ISWIN']['rewards'];

/** How a stage has ended, and what it has brought. */
export class ShenmoEnd extends BasePanel<typeof ShenmoEndScene> {
  static get instance() {
    return only(this);
  }
  readonly scene = ShenmoEndScene;
  override res = ['won', 'lost'].map((end) => `shenmo/${end}.jpg`);
  private rewards: Rewards = [];
  private seen?: () => void;

  /** `seen` hears that it covers what was there. */
  show(rewards: Rewards, seen?: () => void) {
    this.rewards = rewards;
    this.seen = seen;
    this.open();
  }

  protected override onFirst() {
    this.setFull();
    this.press('btnOk', () => this.close());
  }

  override onShow() {
    const { bg, banner, boxWin, rewards, txtLost } = this.ui;
    const isWon = this.rewards.length > 0;
    bg.skin = `shenmo/${isWon ? 'won' : 'lost'}.jpg`;
    boxWin.visible = isWon;
    txtLost.visible = !isWon;
    rewards.setCenterX(360);
    rewards.setDatas(this.rewards);
    showVerdict(banner, isWon);
  }

  protected override onAppear() {
    this.seen?.();
    this.seen = undefined;
  }
}
