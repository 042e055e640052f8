/*
 * Shows which items the player holds and turns stamina items into stamina. Everything is read from
 * ThreeEliminateData, which keeps it on the device, so the panel holds no counts of its own. After
 * a change itemChange must run to bring the numbers up to date, while clickItem sets the words and
 * the button.
 */
import { SoundManager } from '../../../base/SoundManager';
import { BasePanel, only, Toast } from '../../../uikit/panel';
import { ThreeEliminateBagPanelScene } from './ThreeEliminateBagPanel.scene';
import { ThreeEliminateData } from './ThreeEliminateData';
import { ItemId, itemSkin, Said } from './tables';

const STAMINA = 100;

/** What the player has, and where he gets new strength. */
export class ThreeEliminateBagPanel extends BasePanel<typeof ThreeEliminateBagPanelScene> {
  static get instance() {
    return only(this);
  }
  readonly scene = ThreeEliminateBagPanelScene;

  protected override onFirst() {
    this.setFull();
    this.press('btn_back', () => this.close());
    this.press('btn_use', () => this.onClickUse());
    for (const [i, cell] of this.ui.list.entries()) this.press(cell, () => this.clickItem(i));
  }

  override onShow() {
    this.itemChange();
    // Starts at the first item that is held. Where there is none, findIndex gives -1, which
    // becomes 0, and the first cell is chosen with the words for an empty bag.
    this.clickItem(
      Math.max(
        0,
        ThreeEliminateData.ItemList.findIndex(({ num }) => num),
      ),
    );
  }

  private itemChange() {
    const { list, sp_num } = this.ui;
    // Read once for all cells, since every reading of ItemList parses the stored text again.
    const items = ThreeEliminateData.ItemList;
    sp_num.text = String(ThreeEliminateData.SP);
    list.forEach(({ icon, num }, i) => {
      const item = items[i];
      icon.skin = item?.num ? itemSkin(item) : '';
      num.text = item?.num ? `×${item.num}` : '';
    });
  }

  private clickItem(index: number) {
    const { list, itemName, itemDesc, btn_use, empty } = this.ui;
    const item = ThreeEliminateData.ItemList[index];
    // False both for a cell that has no item and for an item of which none is left.
    const isHeld = !!item?.num;
    list.forEach(({ chosen }, i) => {
      chosen.visible = i === index;
    });
    itemName.text = isHeld ? item.name : '';
    itemDesc.text = isHeld ? item.desc : '';
    empty.visible = !isHeld;
    btn_use.visible = isHeld && item.ID === ItemId.STAMINA;
  }

  /** Only stamina is used here, and its words stay until another cell is chosen. */
  private onClickUse() {
    // Counted again at each press, because the button stays visible after the last one has been
    // used.
    if (!ThreeEliminateData.countOf(ItemId.STAMINA)) {
      Toast.show(Said.zero_prop);
      return;
    }
    ThreeEliminateData.SP += STAMINA;
    ThreeEliminateData.addItem(ItemId.STAMINA, -1);
    SoundManager.playUISound('get');
    Toast.show(Said.sp_add_success);
    this.itemChange();
  }
}
