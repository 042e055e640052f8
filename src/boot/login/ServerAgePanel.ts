import { Global } from '../../base/Global';
import { only } from '../../engine/only';
import { BasePanel } from '../../uikit/BasePanel';
import { ServerAgePanelScene } from './ServerAgePanel.scene';
import { fetchText } from './texts';

/** For whom the game is made, and how long they may play. */
export class ServerAgePanel extends BasePanel<typeof ServerAgePanelScene> {
  static get instance() {
    return only(this);
  }
  readonly scene = ServerAgePanelScene;
  private data = '';

  show() {
    const query = { gamePlatform: Global.GAME_PLATFORM, appid: Global.GLOBAL_APPID };
    fetchText(Global.GLOBAL_AGE_QUERY, query, (html) => {
      this.data = html;
      this.present();
    });
  }

  override onShow() {
    this.ui.txtContent.text = this.data;
    this.ui.scroll.toTop();
  }
}
