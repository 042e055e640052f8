import { BasePanel, only } from '../../uikit/panel';
import { RewardPanelScene } from './RewardPanel.scene';
import { type Reward, showRewards } from './reward';

const MOST_ROWS = 3;

/** What can be gained, or what is in a box: `RewardPanel.instance.show(items)`. */
export class RewardPanel extends BasePanel<typeof RewardPanelScene> {
  static get instance() {
    return only(this);
  }
  readonly scene = RewardPanelScene;
  override showLoading = false;
  private datas: readonly Reward[] = [];
  private title = '';
  private desc = '';

  show(rewards: readonly Reward[], title = '奖励预览', desc = '') {
    this.datas = [...rewards];
    this.title = title;
    this.desc = desc;
    this.present();
  }

  /** Only with something to show. */
  protected override get canOpen() {
    return this.title;
  }

  override onShow() {
    const { box, gridPanel, txtTitle, txtDesc } = this.ui;
    txtTitle.text = this.title;
    txtDesc.rawText = this.desc;
    showRewards(box, gridPanel, this.datas, MOST_ROWS);
  }
}
