import { RewardCommonPanel } from '../../../gamekit/dialogs/RewardCommonPanel';
import { turnForever } from '../../../uikit/motion';
import { BasePanel, type ItemInfo, Msg, only, type ReceivedFields } from '../../../uikit/panel';
import { SmithyRewardPanelScene } from './SmithyRewardPanel.scene';

export const REWARD_AT = 1000;

/** What the player earns by melting runes. */
export class SmithyRewardPanel extends BasePanel<typeof SmithyRewardPanelScene> {
  static get instance() {
    return only(this);
  }
  readonly scene = SmithyRewardPanelScene;
  private RLVal = 0;
  private reward!: ItemInfo;

  show(smeltValue: number) {
    this.RLVal = smeltValue;
    this.present();
  }

  protected override query() {
    return Msg.CG_FUWEN_EXCHANGE_QUERY();
  }
  GC_FUWEN_EXCHANGE_QUERY({ item }: ReceivedFields['GC_FUWEN_EXCHANGE_QUERY']) {
    this.reward = item;
    this.answered();
  }

  protected override onFirst() {
    this.ask('btnGet', () => Msg.CG_FUWEN_EXCHANGE());
  }
  protected override onAppear() {
    turnForever(this.shown, this.ui.rays);
  }

  override onShow() {
    const { grid, btnGet } = this.ui;
    grid.setItemData(this.reward);
    grid.setCount(0);
    btnGet.disabled = this.RLVal < REWARD_AT;
  }

  GC_FUWEN_EXCHANGE({ item }: ReceivedFields['GC_FUWEN_EXCHANGE']) {
    this.close();
    RewardCommonPanel.instance.show([item]);
  }
}
