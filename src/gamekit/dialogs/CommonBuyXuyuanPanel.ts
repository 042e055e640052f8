import { GridPreset, GridType } from '../../data/GridPreset';
import { ItemConst } from '../../data/ItemConst';
import { BasePanel, type ItemInfo, Msg, only, Toast } from '../../uikit/panel';
import { itemPicture } from '../../uikit/pictures';
import { ItemBag } from '../bags/ItemBag';
import { GridDataFactory } from '../cells/GridDataFactory';
import { showOnCard } from '../cells/showOnCard';
import { CommonBuyPanelScene } from './CommonBuyPanel.scene';
import { mostFor, showCost } from './prices';

/** The advanced wishes, whose tokens can't be bought. */
const TYPE_GAOJI = 2;
const MOST = 9999;

/** Sells tokens for the wishing well. */
export class CommonBuyXuyuanPanel extends BasePanel<typeof CommonBuyPanelScene> {
  static get instance() {
    return only(this);
  }
  readonly scene = CommonBuyPanelScene;
  private type = 0;
  private pri = 0;
  private item?: ItemInfo;

  show(type: number, price: number, token: ItemInfo) {
    this.type = type;
    this.pri = price;
    this.item = token;
    this.present();
  }

  protected override onFirst() {
    const { grid, numberStep1, price } = this.ui;
    grid.setType(GridPreset.ITEM1 & ~GridType.GRID_TYPE8);
    price.icon.skin = itemPicture(ItemConst.ICON_ZUANSHI);
    numberStep1.change = (count) => showCost(price, this.held, count * this.pri);
    this.ask('btnSure', () => this.buy());
  }

  override onShow() {
    const { item, ui } = this;
    if (!item) return;
    showOnCard(ui, GridDataFactory.getGridData(item), ItemBag.getCountByID(item.id));
    ui.txtLeftCnt.visible = false;
    ui.numberStep1.setMinCount(1);
    ui.numberStep1.setMaxCount(mostFor(this.held, this.pri, MOST) || 1);
    ui.numberStep1.setCount(1);
  }

  /** The server has sold them. */
  GC_BUY_ZHUANPAN_CNT() {
    this.close();
    Toast.show('兑换成功');
  }

  private get held() {
    return ItemBag.getCountByID(ItemConst.ITEM_ZUANSHI);
  }

  private buy() {
    const count = this.ui.numberStep1.getCount();
    if (this.type === TYPE_GAOJI) Toast.show('高级许愿币暂时不可兑换');
    else if (count) return Msg.CG_BUY_ZHUANPAN_CNT(this.type, count);
    else this.close();
    return false;
  }
}
