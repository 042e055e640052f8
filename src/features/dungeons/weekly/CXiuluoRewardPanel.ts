import { showReward } from '../../../gamekit/dialogs/reward';
import { BasePanel, Lang, Msg, only, type ReceivedFields, type WeekactPosuiRewardInfo } from '../../../uikit/panel';
import { Question } from '../../../uikit/Question';
import { CXiuluoRewardPanelScene } from './CXiuluoRewardPanel.scene';

/** What the stages bring on each difficulty: `CXiuluoRewardPanel.instance.show(CXiuluoRewardPanel.XIANFENG)` */
export class CXiuluoRewardPanel extends BasePanel<typeof CXiuluoRewardPanelScene> {
  static readonly XIANFENG = 0;
  static get instance() {
    return only(this);
  }
  readonly scene = CXiuluoRewardPanelScene;
  private readonly tab = this.subject<number>(CXiuluoRewardPanel.XIANFENG);
  private stages: readonly WeekactPosuiRewardInfo[] = [];
  private readonly question = new Question((tab: number) => Msg.CG_WEEKACT_POSUI_REWARD_QUERY(tab + 1));

  show(tab: number) {
    this.tab.wanted = tab;
    this.present();
  }

  protected override query() {
    return this.question.ask(this.tab.wanted);
  }

  /** It does not say for which difficulty. */
  GC_WEEKACT_POSUI_REWARD_QUERY({ rewards }: ReceivedFields['GC_WEEKACT_POSUI_REWARD_QUERY']) {
    if (this.question.answered() !== this.tab.wanted) return;
    this.stages = rewards.toSorted((a, b) => a.lv - b.lv);
    this.answered();
  }

  protected override onFirst() {
    const { tabs } = this.ui;
    this.press('tabs', () => this.show(tabs.selected));
  }

  override onShow() {
    this.ui.tabs.selected = this.tab.shown;
    this.ui.list.about = this.tab.shown;
    this.ui.list.show(this.stages, (row, { lv, reward }) => {
      row.txtStage.text = Lang.getLangArg('第{1}关卡奖励：', [lv]);
      row.rewards.show(reward, ({ cell }, item) => showReward(cell, item));
    });
  }
}
