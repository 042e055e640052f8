import { ItemBag } from '../../../gamekit/bags/ItemBag';
import type { GridData } from '../../../gamekit/cells/GridData';
import { showOnCard } from '../../../gamekit/cells/showOnCard';
import { BasePanel, type ItemInfo, only } from '../../../uikit/panel';
import { ItemInfoPanel } from '../item/ItemInfoPanel';
import { BagPanel } from '../page/BagPanel';
import { BoxDetailPanelScene } from './BoxDetailPanel.scene';
import { offersOf, showCamps } from './boxChoice';
import { showOffer } from './offerCells';

/** Whom the player can choose from a hero box, before it is opened. */
export class BoxDetailPanel extends BasePanel<typeof BoxDetailPanelScene> {
  static get instance() {
    return only(this);
  }
  readonly scene = BoxDetailPanelScene;
  private data?: GridData;
  private datas: readonly ItemInfo[] = [];

  show(offers: readonly ItemInfo[], box: GridData) {
    this.datas = offers;
    this.data = box;
    this.present();
  }

  protected override onFirst() {
    this.ui.btnSubTab.on('choose', this, () => this.showOffers());
    this.press('btnUse', () => {
      this.close();
      if (this.data) ItemInfoPanel.instance.useItem(this.data);
    });
  }

  override onShow() {
    const { data, ui } = this;
    if (!data) return;
    showOnCard(ui, data, ItemBag.getCountByID(data.id));
    ui.btnUse.visible = BagPanel.instance.inStage();
    showCamps(ui.btnSubTab, this.datas);
    this.showOffers();
  }

  private showOffers() {
    const { list, btnSubTab } = this.ui;
    list.about = btnSubTab.selected;
    list.show(offersOf(btnSubTab, this.datas), showOffer);
  }
}
