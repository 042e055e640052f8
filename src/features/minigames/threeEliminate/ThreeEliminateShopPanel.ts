/*
 * Sells items for gold. Row i of the scene stands for items[i], both when it is filled and when
 * its button is pressed, so the order of that table decides what a row sells. A purchase changes
 * the shared data and then refreshes the page.
 */
import { SoundManager } from '../../../base/SoundManager';
import { BasePanel, only, Toast } from '../../../uikit/panel';
import { ThreeEliminateData } from './ThreeEliminateData';
import { ThreeEliminateShopPanelScene } from './ThreeEliminateShopPanel.scene';
import { type Item, itemSkin, items, Said } from './tables';

/** Whatever helps with the cards, for gold. */
export class ThreeEliminateShopPanel extends BasePanel<typeof ThreeEliminateShopPanelScene> {
  static get instance() {
    return only(this);
  }
  readonly scene = ThreeEliminateShopPanelScene;

  protected override onFirst() {
    this.setFull();
    this.press('btn_back', () => this.close());
    for (const [i, { btnBuy }] of this.ui.itemList.entries()) this.press(btnBuy, () => this.onClickBuy(items[i]));
  }

  override onShow() {
    const { itemList, dp_num } = this.ui;
    const held = ThreeEliminateData.ItemList;
    dp_num.text = String(ThreeEliminateData.gold);
    itemList.forEach((row, i) => {
      const item = items[i];
      // With fewer items than rows the rest are hidden and left unfilled.
      row.visible = !!item;
      if (!item) return;
      row.icon.skin = itemSkin(item);
      row.txtName.text = item.name;
      row.title.text = String(item.cost);
      row.desc.text = item.desc;
      // An item that was never bought may have no entry, and counts as 0.
      row.num.text = `×${held.find(({ ID }) => ID === item.ID)?.num ?? 0}`;
    });
  }

  /** Nothing here earns gold: whoever has spent it may take items all the same. */
  private onClickBuy({ ID, cost }: Item) {
    ThreeEliminateData.addItem(ID, 1);
    ThreeEliminateData.gold -= cost;
    SoundManager.playUISound('get');
    Toast.show(Said.buy_item_success);
    this.refresh();
  }
}
