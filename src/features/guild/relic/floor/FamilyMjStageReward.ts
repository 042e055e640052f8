/*
 * Shows the rewards for a floor that has been cleared, once the server reports them. The message
 * is kept first, and the sheet is then laid out from it, in one row or two. A tap on the sheet
 * closes it.
 */
import { playMagicOnce } from '../../../../uikit/figures/playMagic';
import { BasePanel, only, type ReceivedFields } from '../../../../uikit/panel';
import { isOnFloor, Relic } from '../Relic';
import { FamilyMjStageRewardScene } from './FamilyMjStageReward.scene';
import { SHEET } from './sizes';

const BURST = 10210;
/** Where the rewards stand, with and without a word above them. */
const BELOW = 120;
/**
 * Without the word about the finished day, the rewards move up by 28.
 */
const ABOVE = 92;
/** More of them stand in two rows. */
const IN_ROW = 5;
/**
 * Both the distance of the second row from the first and the height the sheet gains for it.
 */
const ROW = 124;

/** What a floor has brought that lies behind the player now, also to his guild. */
export class FamilyMjStageReward extends BasePanel<typeof FamilyMjStageRewardScene> {
  static get instance() {
    return only(this);
  }
  readonly scene = FamilyMjStageRewardScene;
  private told!: ReceivedFields['GC_UNION_TERR_RELIC_NEXT_LAYER_REWARD'];

  /**
   * The report also answers the player's touch, so the stones are released even when he has left
   * the floor and nothing is shown. It is stored before present, because onShow reads it.
   */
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
    // Up to five rewards stay in one row. Seven are split into 4 and 3: the upper row takes the
    // odd one, and the second row adds its height.
    const first = rewards.length > IN_ROW ? Math.ceil(rewards.length / 2) : rewards.length;
    const extra = first < rewards.length ? ROW : 0;
    const top = state === 1 ? BELOW : ABOVE;
    for (const [row, y, items] of [
      [ui.rewards, top, rewards.slice(0, first)],
      [ui.more, top + ROW, rewards.slice(first)],
    ] as const) {
      row.y = y;
      row.setCenterX(ui.boxmain.width / 2);
      row.setDatas(items);
    }
    ui.paper.height = SHEET.height + extra;
    ui.foot.y = SHEET.foot + extra;
    ui.boxmain.height = ui.foot.y + ui.foot.height;
  }

  protected override onAppear() {
    const { boxmain } = this.ui;
    playMagicOnce(boxmain, boxmain.width / 2, 60, BURST);
  }
}
