/*
 * Announces whether a bet was won or lost and what it brought or cost. The server's message does
 * not open the panel at once but joins PopupQueue. When its turn comes, the result is stored and
 * the panel opens; onShow() fills it in and onAppear() plays the matching effect.
 */
import { PopupQueue } from '../../../../data/PopupQueue';
import { playMagicOnce } from '../../../../uikit/figures/playMagic';
import { gain, lack } from '../../../../uikit/kit/colours';
import { BasePanel, ItemInfo, Lang, only, type ReceivedFields, set } from '../../../../uikit/panel';
import { getRoundName } from '../stages';
import { GodsWarGuessWinRewardPanelScene } from './GodsWarGuessWinRewardPanel.scene';

type Told = ReceivedFields['GC_KINGWAR_GOD_JINGCAI_WIN'];

/**
 * Index 0 is a lost bet, 1 a won one. Any result other than 1 counts as lost.
 */
const outcomes = [
  { title: '竞猜失败', text: '很遗憾，您在{1}竞猜中押注失败，您本次失去竞猜币', sign: '-', color: lack, effect: 10213 },
  { title: '竞猜成功', text: '恭喜您在{1}竞猜中押注成功', sign: '+', color: gain, effect: 10210 },
] as const;

/** What a bet has brought. It comes by itself, in its turn. */
export class GodsWarGuessWinRewardPanel extends BasePanel<typeof GodsWarGuessWinRewardPanelScene> {
  static get instance() {
    return only(this);
  }
  readonly scene = GodsWarGuessWinRewardPanelScene;
  override showLoading = false;
  private told!: Told;

  GC_KINGWAR_GOD_JINGCAI_WIN(told: Told) {
    PopupQueue.push(this, PopupQueue.GAIN, () => {
      // Stored in the callback and not on arrival, so that a second result that is still waiting
      // does not overwrite the one on display.
      this.told = told;
      this.open();
    });
  }

  protected override onFirst() {
    this.closeOnTap();
    // A tap on the item closes the panel as well.
    this.ui.reward.setClick(() => this.close());
  }

  override onShow() {
    const { ui, told } = this;
    const { title, text, sign, color } = outcomes[told.result === 1 ? 1 : 0];
    ui.txtResult.text = title;
    ui.txtState.rawText = Lang.getLangArg(text, [getRoundName(told.state)]);
    // The number stands below it.
    ui.reward.setItemData(set(new ItemInfo(), { ...told.item, cnt: 1 }));
    // The sign is text in front of the number: 50 coins become -50 or +50.
    ui.txtCnt.rawText = sign + told.item.cnt;
    ui.txtCnt.color = color;
  }

  protected override onAppear() {
    playMagicOnce(this.ui.box, 365, 60, outcomes[this.told.result === 1 ? 1 : 0].effect);
  }
}
