/*
 * Shows the client gift and runs its one button, which either claims the gift or starts the
 * download. `show` first stores which of the two applies and then presents the panel. The answer
 * to `query` fills `items`, which `onShow` draws, and the answer to a claim closes the panel.
 */
import { PlatformManager } from '../../../boot/PlatformManager';
import { BasePanel, type ItemInfo, Msg, only, type ReceivedFields } from '../../../uikit/panel';
import { showPerks } from '../showPerks';
import { H5DownloadPanelScene } from './H5DownloadPanel.scene';

/** The game has a client for computers. Whoever has it is rewarded, once. */
export class H5DownloadPanel extends BasePanel<typeof H5DownloadPanelScene> {
  static get instance() {
    return only(this);
  }
  readonly scene = H5DownloadPanelScene;
  private hasClient = false;
  private items: readonly ItemInfo[] = [];

  show(hasClient: boolean) {
    this.hasClient = hasClient;
    this.present();
  }

  protected override query() {
    return Msg.CG_WEIDUAN_DOWNLOAD_REWARD_QUERY();
  }
  GC_WEIDUAN_DOWNLOAD_REWARD_QUERY({ items }: ReceivedFields['GC_WEIDUAN_DOWNLOAD_REWARD_QUERY']) {
    this.items = items;
    this.answered();
  }
  GC_WEIDUAN_DOWNLOAD_REWARD_GET() {
    this.close();
  }

  protected override onFirst() {
    this.ask('btnDo', () => {
      // Only the claim is a request to the server. Without the client the download starts, the
      // panel closes, and `false` tells that nothing was sent.
      if (this.hasClient) return Msg.CG_WEIDUAN_DOWNLOAD_REWARD_GET();
      PlatformManager.startH5Download();
      this.close();
      return false;
    });
  }

  override onShow() {
    showPerks(this.ui, this.items, false);
    this.ui.btnDo.label = this.hasClient ? '领取' : '点击下载微端';
  }
}
