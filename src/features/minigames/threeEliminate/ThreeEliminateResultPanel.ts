/*
 * Asks after a loss whether to spend a revival or to leave the board. It and the game panel import
 * each other, which works because each uses the other only inside methods, when both are loaded.
 */
import { SoundManager } from '../../../base/SoundManager';
import { BasePanel, Lang, only, Toast } from '../../../uikit/panel';
import { ThreeEliminateData } from './ThreeEliminateData';
import { ThreeEliminateGamePanel } from './ThreeEliminateGamePanel';
import { ThreeEliminateResultPanelScene } from './ThreeEliminateResultPanel.scene';
import { ItemId, Said } from './tables';

/** The bar is full: the player saves himself, or gives up. */
export class ThreeEliminateResultPanel extends BasePanel<typeof ThreeEliminateResultPanelScene> {
  static get instance() {
    return only(this);
  }
  readonly scene = ThreeEliminateResultPanelScene;

  protected override onFirst() {
    this.setDialog(false, 0.6);
    // Closes the board too, and its onHide() clears the cards away.
    this.press('btn_cancel', () => {
      this.close();
      ThreeEliminateGamePanel.instance.close();
    });
    this.press('btn_confirm', () => this.onClickConfirm());
  }

  override onShow() {
    const count = ThreeEliminateData.countOf(ItemId.REVIVE);
    this.ui.txtAbout.text = count ? Lang.getLangArg('复活把前三张牌放回牌堆，还有{1}次', [count]) : '商店里能买到复活';
    SoundManager.playUISound('fail');
  }

  private onClickConfirm() {
    // Asked here because rebornGame() takes the item without looking. Without one the dialog stays
    // open, so the player can still give up.
    if (!ThreeEliminateData.countOf(ItemId.REVIVE)) {
      Toast.show(Said.zero_prop);
      return;
    }
    this.close();
    ThreeEliminateGamePanel.instance.rebornGame();
  }
}
