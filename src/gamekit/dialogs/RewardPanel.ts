import { BasePanel, EventBus, only } from '../../uikit/panel';
import { RewardPanelScene } from './RewardPanel.scene';
import { type Reward, showReward } from './reward';

const IN_ROW = 5;
/** With one row of rewards. */
const LOWEST = 430;
const AROUND_CELLS = 201;

/** What can be gained, or what is in a box: `RewardPanel.instance.show(items)`. */
export class RewardPanel extends BasePanel<typeof RewardPanelScene> {
  static get instance() {
    return only(RewardPanel);
  }
  readonly scene = RewardPanelScene;
  private datas: readonly Reward[] = [];
  private title = '';
  private desc = '';
  private bgHeight = LOWEST;

  show(rewards: readonly Reward[], title = '奖励预览', desc = '', height = LOWEST) {
    this.datas = [...rewards];
    this.title = title;
    this.desc = desc;
    this.bgHeight = height;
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
    const isOneRow = count <= IN_ROW;
    txtTitle.text = this.title;
    txtDesc.rawText = this.desc;
    box.height = isOneRow ? LOWEST : Math.max(this.bgHeight, LOWEST);
    gridPanel.y = isOneRow ? 150 : 102;
    gridPanel.height = isOneRow ? 120 : box.height - AROUND_CELLS;
    gridPanel.paddingLeft = isOneRow ? (gridPanel.width - count * 124 + 14) / 2 : 3;
    gridPanel.show(this.datas, (row, reward) => showReward(row.grid, reward), 'top');
  }
}
