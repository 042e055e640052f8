import { Global } from '../../base/Global';
import { Lang } from '../../base/Lang';
import { only } from '../../engine/only';
import { BasePanel } from '../../uikit/BasePanel';
import { noticeQuery, noticesIn } from '../publisherNotices';
import { ServerNoticePanelScene } from './ServerNoticePanel.scene';
import { fetchText } from './texts';

/** What the publisher has to say before the game, on a scroll. */
export class ServerNoticePanel extends BasePanel<typeof ServerNoticePanelScene> {
  static get instance() {
    return only(this);
  }
  readonly scene = ServerNoticePanelScene;
  private text = '';

  show() {
    fetchText(Global.GLOBAL_NOTICE_QUERY, noticeQuery(), (reply) => {
      const notices = noticesIn(reply);
      if (!notices) return false;
      const text = notices.map(({ title, content }) => Lang.getLang(title) + Lang.getLang(content)).join('');
      this.text = text || this.text;
      this.present();
      return true;
    });
  }

  override onShow() {
    this.ui.txtContent.text = this.text;
    this.ui.scroll.toTop();
  }
}
