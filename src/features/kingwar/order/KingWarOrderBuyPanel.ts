/*
 * Asks the server what the order would bring, shows it and starts the purchase. The answer is
 * sorted and stored before `answered` is called, and `onShow` draws from the stored fields alone.
 * Paying is left to `PurchaseFlow`; the panel closes when the server reports the purchase.
 */
import { PurchaseFlow } from '../../../gamekit/purchase/PurchaseFlow';
import { BasePanel, type BuyItemInfo, type ItemInfo, Lang, Msg, only, type ReceivedFields } from '../../../uikit/panel';
import { KingWarOrderBuyPanelScene } from './KingWarOrderBuyPanel.scene';

/** The rarest first. */
const byWorth = (a: ItemInfo, b: ItemInfo) => b.rare - a.rare || a.id - b.id;

/** What the war order gives to whoever buys it now. */
export class KingWarOrderBuyPanel extends BasePanel<typeof KingWarOrderBuyPanelScene> {
  static get instance() {
    return only(this);
  }
  readonly scene = KingWarOrderBuyPanelScene;
  private items: readonly ItemInfo[] = [];
  private kingItems: readonly ItemInfo[] = [];
  private offer?: BuyItemInfo;

  protected override query() {
    return Msg.CG_KINGBATTLE_WARORDER_BUY_QUERY();
  }

  GC_KINGBATTLE_WARORDER_BUY_QUERY({ items, kingItems, buyItems }: ReceivedFields['GC_KINGBATTLE_WARORDER_BUY_QUERY']) {
    // `toSorted` makes a new list and leaves the message as it came. Equal rarity goes by the
    // lower id: rarities 3, 5, 5 with ids 9, 7, 2 come out as 2, 7, 9.
    this.items = items.toSorted(byWorth);
    this.kingItems = kingItems.toSorted(byWorth);
    // Undefined if nothing is for sale; then the button is hidden and has no price to show.
    this.offer = buyItems[0];
    this.answered();
  }

  /** It was paid for. */
  GC_KINGBATTLE_WARORDER_BUY_OK() {
    this.close();
  }

  protected override onFirst() {
    this.setDialog();
    // The offer is looked up at the tap, since each answer replaces it.
    this.press('btnUnlock', () => this.offer && PurchaseFlow.payItem(this.offer));
  }

  override onShow() {
    const { ui, offer } = this;
    ui.items.show(this.items, (row, item) => row.item.setItemData(item));
    ui.kingItems.show(this.kingItems, (row, item) => row.item.setItemData(item));
    ui.empty.visible = !this.kingItems.length;
    ui.btnUnlock.visible = !!offer;
    ui.btnUnlock.label = offer ? Lang.fill('{1}解锁', [PurchaseFlow.getPrice(offer)]) : '';
  }
}
