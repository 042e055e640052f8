import { jsonOf, withQuery } from '../../../boot/web';
import { PopupQueue } from '../../../data/PopupQueue';
import { http } from '../../../engine/http';
import { hostIcon } from '../../../gamekit/hostIcon';
import { BasePanel, Global, Lang, only, Panel } from '../../../uikit/panel';
import { KpKFPanelScene } from './KpKFPanel.scene';

/** The codes have pictures of their own for the city, too. */
const ICONS = 900_000;

/** Good customers of a channel get the code of somebody whom they can ask. The channel's own service knows who. */
export class KpKFPanel extends BasePanel<typeof KpKFPanelScene> {
  static get instance() {
    return only(this);
  }
  readonly scene = KpKFPanelScene;
  /** Names the picture of the code. */
  private ewmId = 0;
  private bAutoShow = true;
  private turn = 0;

  /** Asked for by hand, it opens at once. Otherwise it comes by itself, once, and from then on only its icon calls. */
  async show(byHand = true) {
    if (!Global.GLOBAL_ENTRY_DOMAIN) return;
    const turn = ++this.turn;
    const query = { account_name: Global.getAccount(), app_id: Global.GLOBAL_APPID };
    const reply = await http.get(withQuery(`${Global.GLOBAL_ENTRY_DOMAIN}/api/vipConfig.php`, query));
    const { code } = ((reply.ok && jsonOf(reply.text)) || {}) as { code?: unknown };
    if (turn !== this.turn || !Number.isInteger(code)) return;
    this.take(Number(code), byHand);
  }

  private take(code: number, byHand: boolean) {
    if (code < 0) {
      hostIcon(Panel.SERVICE_CODE);
      return;
    }
    this.ewmId = code;
    const isNews = !byHand && !this.bAutoShow;
    hostIcon(Panel.SERVICE_CODE, { name: '专属客服', picture: ICONS + code, isRed: isNews });
    if (byHand) this.present();
    else if (this.bAutoShow) PopupQueue.push(this, PopupQueue.OFFER);
    this.bAutoShow = false;
  }

  override onShow() {
    hostIcon(Panel.SERVICE_CODE, { name: '专属客服', picture: ICONS + this.ewmId });
    this.ui.imgBg.skin = Lang.getPath(`kpkf/${this.ewmId}.png`);
  }
}
