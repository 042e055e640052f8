import { ItemConst } from '../../data/ItemConst';
import type { PartsOf } from '../../engine/scene';
import { owns } from '../../gamekit/bags/owns';
import { Msg, only, type ReceivedFields } from '../../uikit/panel';
import { ChangeNamePanelScene } from './ChangeNamePanel.scene';
import { NamingPanel } from './NamingPanel';

/** Another name for the player, who may write one or take what the server thinks of. */
export class ChangeNamePanel extends NamingPanel<PartsOf<typeof ChangeNamePanelScene>> {
  static get instance() {
    return only(this);
  }
  readonly scene = ChangeNamePanelScene;
  private changeCost = 0;

  protected get lack() {
    return owns(ItemConst.ITEM_ZUANSHI, this.changeCost) ? '' : '元宝不足';
  }

  /** It opens with the price. */
  protected override query() {
    return Msg.CG_ROLE_CHANGE_NAME_QUERY();
  }

  GC_ROLE_CHANGE_NAME_QUERY({ price }: ReceivedFields['GC_ROLE_CHANGE_NAME_QUERY']) {
    this.changeCost = price;
    this.answered();
  }

  override onShow() {
    const { price } = this.ui;
    price.visible = this.changeCost > 0;
    price.setCost(ItemConst.ITEM_ZUANSHI, this.changeCost);
    price.x = (this.ui.box.width - price.width) / 2;
  }
}
