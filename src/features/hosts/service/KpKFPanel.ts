import { jsonOf, serviceAt, withQuery } from '../../../boot/web';
import { PopupQueue } from '../../../data/PopupQueue';
import { http } from '../../../engine/http';
import { hostIcon } from '../../../gamekit/hostIcon';
import { sayNotOpen } from '../../../uikit/entry';
import { BasePanel, Global, Lang, only, Panel, Toast } from '../../../uikit/panel';
import { KpKFPanelScene } from './KpKFPanel.scene';

/** The codes have pictures of their own for the city, too. */
const ICONS = 900_000;
const NONE = -1;

/** Good customers of a channel get the code of somebody whom they can ask. The channel's own service knows who. */
export class KpKFPanel extends BasePanel<typeof KpKFPanelScene> {
  static get instance() {
    return only(this);
  }
  readonly scene = KpKFPanelScene;
  /** Names the picture of the code; -1 is none. */
  private ewmId = NONE;
  private bAutoShow = true;
  private turn = 0;

  /** Asked for by hand, it opens at once. Otherwise it comes by itself, once, and from then on only its icon calls. */
  async show(byHand = true) {
    if (byHand && this.ewmId !== NONE) {
      this.present();
      return;
    }
    const turn = ++this.turn;
    const isAnswered = await this.askService();
    if (turn !== this.turn) return;
    if (byHand && !isAnswered) Toast.show('暂时联系不上客服，请稍后再试');
    else if (byHand && this.ewmId === NONE) sayNotOpen();
    else if (byHand) this.present();
    else if (isAnswered) this.offer();
  }

  /** Finds out which code the player gets. False when nobody says it. */
  private async askService() {
    if (!Global.GLOBAL_ENTRY_DOMAIN) return true;
    const query = { account_name: Global.getAccount(), app_id: Global.GLOBAL_APPID };
    const reply = await http.get(withQuery(serviceAt('api/vipConfig.php'), query));
    const { code } = ((reply.ok && jsonOf(reply.text)) || {}) as { code?: unknown };
    if (!Number.isInteger(code)) return false;
    this.ewmId = Math.max(Number(code), NONE);
    return true;
  }

  private offer() {
    const isOffered = this.ewmId !== NONE;
    hostIcon(Panel.SERVICE_CODE, isOffered ? { ...this.icon, isRed: !this.bAutoShow } : undefined);
    if (!isOffered) return;
    if (this.bAutoShow) PopupQueue.push(this, PopupQueue.OFFER);
    this.bAutoShow = false;
  }

  private get icon() {
    return { name: '客服二维码', picture: ICONS + this.ewmId };
  }

  override onShow() {
    hostIcon(Panel.SERVICE_CODE, this.icon);
    this.ui.imgBg.skin = Lang.getPath(`kpkf/${this.ewmId}.png`);
  }
}
