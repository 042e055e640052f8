import { settings } from '../../../boot/platform/settings';
import { hostIcon } from '../../../gamekit/hostIcon';
import { Money } from '../../../gamekit/widgets/moneySources';
import { font } from '../../../uikit/markup';
import {
  BasePanel,
  Global,
  Lang,
  Msg,
  only,
  Panel,
  PanelManager,
  type ReceivedFields,
  RoleData,
} from '../../../uikit/panel';
import { VipServicePanelScene } from './VipServicePanel.scene';

const icon = { name: '专属客服', picture: 10317 };
const LABEL = '#dc814a';

/** What is promised: a name for it, and what it is. */
const promises = [
  ['1.专属服务：', '美女客服1对1贴心服务,优先解决您的疑问和需求'],
  ['2.专属礼包：', '立即赠送高价值大礼包，尽享节日福利等更多特权'],
] as const;

/** Somebody of the publisher's whom only good customers can ask. */
export class VipServicePanel extends BasePanel<typeof VipServicePanelScene> {
  static get instance() {
    return only(this);
  }
  readonly scene = VipServicePanelScene;
  /** What the page says: 1 offers the service, -1 is nothing yet. */
  private state = -1;
  private contact = '';
  private charge!: ReceivedFields['GC_FENNICK_VIPQQ_QUERY'];

  onShowVipService(state: number, contact: string) {
    this.state = state;
    this.contact = contact;
    hostIcon(Panel.VIP_SERVICE, state === 1 ? icon : undefined);
    this.refresh();
  }

  show() {
    if (this.state >= 0) this.present();
  }

  protected override query() {
    return Msg.CG_FENNICK_VIPQQ_QUERY();
  }
  GC_FENNICK_VIPQQ_QUERY(charge: ReceivedFields['GC_FENNICK_VIPQQ_QUERY']) {
    this.charge = charge;
    this.answered();
  }

  protected override onFirst() {
    this.ui.money1.setType(Money.JINBI);
    this.ui.money2.setType(Money.ZUANSHI);
    this.press('btnCharge', () => PanelManager.open(Panel.RECHARGE));
    this.ui.txtDesc.text = promises
      .map(([label, text]) => font(Lang.getLang(label), LABEL, 20) + Lang.getLang(text))
      .join('<br/>');
  }

  override onShow() {
    const { ui } = this;
    const { needCharge: needed, nowCharge: paid } = this.charge;
    const isOpen = paid >= needed;
    ui.txtAccount.rawText = Lang.fill('账号：{1}', [Global.GLOBAL_ACCOUNT]);
    ui.txtName.rawText = Lang.fill('主公：{1}', [RoleData.roleBase.name]);
    ui.txtNeed.label = Lang.getLangArg('累计充值{1}元开启', [needed]);
    ui.imgHer.value = isOpen ? 1 : paid / needed;
    ui.txtHer.rawText = Lang.getLangArg('{1}/{2}元', [paid, needed]);
    ui.txtQQ.rawText = isOpen ? settings.vipServiceContact || this.contact : '******';
  }
}
