import { EventBus } from '../../data/eventBus';
import { ItemConst } from '../../data/itemConst';
import { only } from '../../engine/only';
import { Msg } from '../../net/msg';
import { ItemInfo } from '../../net/records';
import { BasePanel } from '../../uikit/basePanel';
import { numberFix } from '../../uikit/numbers';
import { itemPicture } from '../../uikit/pictures';
import { Toast } from '../../uikit/toast';
import type { GridData } from '../grid/GridData';
import { showOnCard } from '../grid/showOnCard';
import { BagSaleScene } from './BagSalePanel.scene';
import { ItemBag } from './ItemBag';

/** Where it says so, things are sold for silver, otherwise for ingots. */
const FOR_SILVER = 1;

/** Asks how many of an item to sell: `BagSalePanel.instance.show(item)` */
export class BagSalePanel extends BasePanel<typeof BagSaleScene> {
  static get instance() {
    return only(BagSalePanel);
  }
  readonly scene = BagSaleScene;
  private data?: GridData;

  show(item: GridData) {
    this.data = item;
    this.present();
  }

  protected override onFirst() {
    this.press('btnSale', () => this.sell());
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
    EventBus.event('nextStep');
  }
}
