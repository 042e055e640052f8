import { ItemConst } from '../../../data/ItemConst';
import { ItemBag } from '../../../gamekit/bags/ItemBag';
import type { GridData } from '../../../gamekit/cells/GridData';
import { showOnCard } from '../../../gamekit/cells/showOnCard';
import { numberFix } from '../../../uikit/numbers';
import { BasePanel, ItemInfo, Msg, only, Toast } from '../../../uikit/panel';
import { itemPicture } from '../../../uikit/pictures';
import { BagSalePanelScene } from './BagSalePanel.scene';

/** Where it says so, things are sold for silver, otherwise for ingots. */
const FOR_SILVER = 1;

/** Asks how many of an item to sell: `BagSalePanel.instance.show(item)` */
export class BagSalePanel extends BasePanel<typeof BagSalePanelScene> {
  static get instance() {
    return only(this);
  }
  readonly scene = BagSalePanelScene;
  private data?: GridData;

  show(item: GridData) {
    this.data = item;
    this.present();
  }

  /** Only with something to show. */
  protected override get canOpen() {
    return this.data;
  }

  protected override onFirst() {
    this.ask('btnSale', () => this.sell());
  }

  override onShow() {
    const { data, ui } = this;
    if (!data) return;
    const held = ItemBag.getCountByID(data.id);
    showOnCard(ui, data, held);
    const isForSilver = data.source instanceof ItemInfo && data.source.sellType === FOR_SILVER;
    const money = isForSilver ? ItemConst.ITEM_GOLD : ItemConst.ITEM_ZUANSHI;
    ui.imgCost.skin = itemPicture(money);
    ui.stepper.change = (count) => {
      ui.txtPrice.rawText = numberFix(count * data.price);
    };
    ui.stepper.setMaxCount(held);
  }

  private sell() {
    const { data } = this;
    const count = this.ui.stepper.getCount();
    if (!data) return;
    // The bag may have changed since the dialog opened.
    if (count > 0 && count <= ItemBag.getCountByID(data.id)) Msg.CG_BAG_ITEM_SELL(data.id, count);
    else Toast.show('道具不足');
    this.close();
  }
}
