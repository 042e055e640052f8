import { only } from '../../engine/only';
import type { RichText } from '../../engine/text/RichText';
import { RewardCommonYanhuaPanelScene } from './RewardCommonYanhuaPanel.scene';
import { gainedTitle, type PopupView, RewardPopup } from './RewardPopup';
import type { Reward } from './reward';

/** What the player has gained, in small, with a note below: whose fireworks it was. */
export class RewardCommonYanhuaPanel extends RewardPopup<PopupView & { txtDes: RichText }> {
  static get instance() {
    return only(this);
  }
  readonly scene = RewardCommonYanhuaPanelScene;
  protected readonly layout = {
    stepX: 92,
    stepY: 100,
    size: 80,
    itemScale: 0.8,
    heroScale: 0.72,
    rowY: 230,
    rowsY: 205,
    titleY: 140,
  };

  show(rewards: readonly Reward[], _flag = false, note = '', title = gainedTitle(), desc = '') {
    this.add({ rewards, title, desc, note });
  }

  override onShow() {
    const { box, txtDes, panel } = this.ui;
    super.onShow();
    const { note = '' } = this.gain;
    txtDes.visible = !!note;
    txtDes.text = note;
    if (!txtDes.visible) return;
    txtDes.y = panel.y + panel.height + 10;
    box.height += txtDes.textHeight + 10;
  }
}
