import { BasePanel, EventBus, only } from '../../uikit/panel';
import { RewardPanelScene } from './RewardPanel.scene';
import { type Reward, showReward } from './reward';

const IN_ROW = 5;
const ROW_HEIGHT = 132;
const AROUND_ROWS = 198;
/** For three rows, and half of the next one, which says that there is more. */
const HIGHEST = 660;

/** What can be gained, or what is in a box: `RewardPanel.instance.show(items)`. */
export class RewardPanel extends BasePanel<typeof RewardPanelScene> {
  static get instance() {
    return only(RewardPanel);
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

  protected override onFirst() {
    this.press('btnClose', () => {
      this.close();
      EventBus.event('nextStep');
    });
  }

  override onShow() {
    const { box, gridPanel, txtTitle, txtDesc } = this.ui;
    const count = this.datas.length;
    txtTitle.text = this.title;
    txtDesc.rawText = this.desc;
    box.height = Math.min(AROUND_ROWS + ROW_HEIGHT * Math.ceil(count / IN_ROW), HIGHEST);
    gridPanel.paddingLeft = count < IN_ROW ? (gridPanel.width - count * 124 + 14) / 2 : 3;
    gridPanel.show(this.datas, (row, reward) => showReward(row.grid, reward), 'top');
  }
}
