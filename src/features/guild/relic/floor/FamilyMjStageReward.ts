import { playMagicOnce } from '../../../../uikit/figures/playMagic';
import { BasePanel, only, type ReceivedFields } from '../../../../uikit/panel';
import { isOnFloor, Relic } from '../Relic';
import { FamilyMjStageRewardScene } from './FamilyMjStageReward.scene';

const BURST = 10210;
/** Where the rewards stand, with and without a word above them. */
const BELOW = 120;
const ABOVE = 92;

/** What a floor has brought that lies behind the player now, also to his guild. */
export class FamilyMjStageReward extends BasePanel<typeof FamilyMjStageRewardScene> {
  static get instance() {
    return only(this);
  }
  readonly scene = FamilyMjStageRewardScene;
  private told!: ReceivedFields['GC_UNION_TERR_RELIC_NEXT_LAYER_REWARD'];

  GC_UNION_TERR_RELIC_NEXT_LAYER_REWARD(told: ReceivedFields['GC_UNION_TERR_RELIC_NEXT_LAYER_REWARD']) {
    Relic.turned.answered();
    this.told = told;
    if (isOnFloor()) this.present();
  }

  protected override onFirst() {
    this.setDialog();
    this.press('boxmain', () => this.close());
  }

  override onShow() {
    const { ui } = this;
    const { energy, state, rewards } = this.told;
    ui.clearedLevel.visible = state === 1;
    ui.spReward.visible = energy === 1;
    ui.energy.visible = energy > 0;
    ui.txtEnergy.rawText = `+${energy}`;
    ui.rewards.y = state === 1 ? BELOW : ABOVE;
    ui.rewards.setCenterX(ui.boxmain.width / 2);
    ui.rewards.setDatas(rewards);
  }

  protected override onAppear() {
    const { boxmain } = this.ui;
    playMagicOnce(boxmain, boxmain.width / 2, 60, BURST);
  }
}
