import type { PartsOf } from '../../../engine/scene';
import { revealCells } from '../../../gamekit/dialogs/revealCells';
import { showReward } from '../../../gamekit/dialogs/reward';
import { Msg, only, type ReceivedFields } from '../../../uikit/panel';
import { GainPanel } from '../income/GainPanel';
import { ZhengZhanPanel } from '../page/ZhengZhanPanel';
import { ZzSdPanel } from './ZzSdPanel';
import { ZzSdRewardPanelScene } from './ZzSdRewardPanel.scene';

/** What a sweep has brought. */
export class ZzSdRewardPanel extends GainPanel<
  PartsOf<typeof ZzSdRewardPanelScene>,
  ReceivedFields['GC_BATTLE_MOPUP_FIGHT']
> {
  static get instance() {
    return only(this);
  }
  readonly scene = ZzSdRewardPanelScene;

  /** Sweeps. */
  show() {
    return this.claim(() => Msg.CG_BATTLE_MOPUP_FIGHT());
  }

  GC_BATTLE_MOPUP_FIGHT(gain: ReceivedFields['GC_BATTLE_MOPUP_FIGHT']) {
    this.hear(gain);
    ZzSdPanel.instance.onSwept();
    ZhengZhanPanel.instance.onIncomeTaken();
  }

  override onShow() {
    super.onShow();
    const { gain, ui } = this;
    if (gain) revealCells(this.shown, ui.list, gain.items, showReward);
  }
}
