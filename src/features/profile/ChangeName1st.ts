import { PlatformManager } from '../../boot/PlatformManager';
import { ItemConst } from '../../data/ItemConst';
import type { PartsOf } from '../../engine/scene';
import { owns } from '../../gamekit/bags/owns';
import { EventBus, Global, Lang, Msg, only, type ReceivedFields } from '../../uikit/panel';
import { ChangeName1stScene } from './ChangeName1st.scene';
import { NamingPanel } from './NamingPanel';

/** The first name of a new player. */
export class ChangeName1st extends NamingPanel<PartsOf<typeof ChangeName1stScene>> {
  static get instance() {
    return only(this);
  }
  readonly scene = ChangeName1stScene;
  override showLoading = false;
  private price = 0;
  private isGuide = false;

  protected get lack() {
    const isShort = !owns(ItemConst.ITEM_ZUANSHI, this.price);
    return isShort ? Lang.getLangArg('{1}不足', [Lang.getLang(Global.isFlindor() ? '钻石' : '元宝')]) : '';
  }

  /** Nobody gets on without a name. */
  showByGuide() {
    this.isGuide = true;
    this.open();
  }

  /** Some channels have named the player already. */
  override open() {
    if (!Global.CREATE_ROLE_BY_PLATFORM) {
      super.open();
      return;
    }
    PlatformManager.reportChangeName();
    if (this.isGuide) EventBus.event('nextStep');
    this.isGuide = false;
  }

  GC_ROLE_CHANGE_NAME_QUERY({ price }: ReceivedFields['GC_ROLE_CHANGE_NAME_QUERY']) {
    this.price = price;
  }

  override onShow() {
    this.setCloseDialogOnSide(!this.isGuide);
    this.ui.btnClose.visible = !this.isGuide;
  }

  protected override onAppear() {
    super.onAppear();
    Msg.CG_ROLE_CHANGE_NAME_QUERY();
  }

  protected override onLeft() {
    this.isGuide = false;
  }
}
