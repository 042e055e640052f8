/*
 * Lists what each range of places in the invitation ranking earns. `show` presents the panel, the
 * answer to `query` replaces `tiers`, and `onShow` draws them.
 */
import { showTiers } from '../../../gamekit/widgets/showTiers';
import { BasePanel, Msg, only, type ReceivedFields } from '../../../uikit/panel';
import { WxRankRewardPanelScene } from './WxRankRewardPanel.scene';

/** What the places of those who have invited most bring. */
export class WxRankRewardPanel extends BasePanel<typeof WxRankRewardPanelScene> {
  static get instance() {
    return only(this);
  }
  readonly scene = WxRankRewardPanelScene;
  private tiers: ReceivedFields['GC_ABS_SHARE_PLATFORM_BOARD_REWARD']['rewards'] = [];

  show() {
    this.present();
  }

  protected override query() {
    return Msg.CG_ABS_SHARE_PLATFORM_BOARD_REWARD();
  }
  GC_ABS_SHARE_PLATFORM_BOARD_REWARD({ rewards }: ReceivedFields['GC_ABS_SHARE_PLATFORM_BOARD_REWARD']) {
    this.tiers = rewards;
    this.answered();
  }

  override onShow() {
    // `showTiers` gets the rewards under the name `items`; the other fields of a tier, which tell
    // its places, pass through unchanged.
    showTiers(
      this.ui.tiers,
      this.tiers.map(({ rewards: items, ...places }) => ({ ...places, items })),
    );
  }
}
