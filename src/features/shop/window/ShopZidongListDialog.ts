import { numberFix } from '../../../uikit/numbers';
import { BasePanel, Msg, only, type ReceivedFields } from '../../../uikit/panel';
import { itemPicture } from '../../../uikit/pictures';
import { tickedIn, toggled } from './autoBuying';
import { ShopBuyRecordDialog } from './ShopBuyRecordDialog';
import { ShopZidongListDialogScene } from './ShopZidongListDialog.scene';

/** What the server shall buy for the player as soon as a shop has it. */
export class ShopZidongListDialog extends BasePanel<typeof ShopZidongListDialogScene> {
  static get instance() {
    return only(this);
  }
  readonly scene = ShopZidongListDialogScene;
  private type = 0;
  private items: ReceivedFields['GC_SHOP_AUTO_LIST_QUERY']['items'] = [];
  private ticked: readonly number[] = [];

  show(type: number) {
    this.type = type;
    this.present();
  }

  protected override query() {
    return Msg.CG_SHOP_AUTO_LIST_QUERY(this.type);
  }

  GC_SHOP_AUTO_LIST_QUERY({ items, shopType }: ReceivedFields['GC_SHOP_AUTO_LIST_QUERY']) {
    if (shopType !== this.type) return;
    this.items = items;
    this.ticked = tickedIn(items);
    this.answered();
  }

  protected override onFirst() {
    this.press('btnRecord', () => ShopBuyRecordDialog.instance.show(this.type));
    this.press('btnSure', () => {
      // More than a message holds is told to the player, who can take some off the list.
      if (Msg.CG_SHOP_AUTO_LIST_SELECT(this.ticked.join(), this.type)) this.close();
    });
  }

  override onShow() {
    this.ui.list.show(this.items, (row, { item, shopIndex, needItemID, price }) => {
      row.cell.setItemData(item);
      row.txtName.text = item.name;
      row.icon.skin = itemPicture(needItemID);
      row.txtPrice.rawText = numberFix(price);
      row.btnSelet.selected = this.ticked.includes(shopIndex);
      this.press(row.tick, () => {
        this.ticked = toggled(this.ticked, shopIndex);
        row.btnSelet.selected = this.ticked.includes(shopIndex);
      });
    });
  }
}
