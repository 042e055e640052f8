/*
 * Sells the pass of a themed token and shows what it brings. Two answers are needed: the rewards
 * tell whether it is bought and what all tiers give, the offer tells the items and the price.
 * Nothing is drawn without the offer, and both are forgotten when the panel hides.
 */
import { merged } from '../../../gamekit/draws/TakenApart';
import { EventPage, type EventTab, type ItemInfo, Msg, only, type ReceivedFields } from '../../../gamekit/events/page';
import { PurchaseFlow } from '../../../gamekit/purchase/PurchaseFlow';
import { showPrice } from '../../../uikit/rewards';
import { ThemeJHSPanelScene } from './ThemeJHSPanel.scene';

/** What clients ask for. */
const [TRACK, OFFER] = [1, 4];
/**
 * Any other value of buyJHS counts as not bought.
 */
const BOUGHT = 1;
/**
 * Equals the width of the dialog in the scene, and has to change with it for the rows to stay
 * centred.
 */
const WIDTH = 640;

/** Buys the pass that opens the other half of the rewards. */
export class ThemeJHSPanel extends EventPage<typeof ThemeJHSPanelScene> {
  static get instance() {
    return only(this);
  }
  readonly scene = ThemeJHSPanelScene;
  private offer?: ReceivedFields['GC_THEMETOKEN_JHS_QUERY'];
  /** Nobody buys before this is known. */
  private isBought?: boolean;
  /** What all tiers together give to whoever has the pass. */
  private inAll: readonly ItemInfo[] = [];

  /**
   * The second question goes out only if the first one was sent.
   */
  protected override askAbout({ id }: EventTab) {
    return Msg.CG_THEMETOKEN_QUERY(id, TRACK) && Msg.CG_THEMETOKEN_QUERY(id, OFFER);
  }

  GC_THEMETOKEN_REWARD_QUERY({ buyJHS, rewards }: ReceivedFields['GC_THEMETOKEN_REWARD_QUERY']) {
    this.isBought = buyJHS === BOUGHT;
    // Gathers the locked rewards of all tiers into one list and merges it.
    this.inAll = merged(rewards.flatMap(({ rewardLock }) => rewardLock));
    this.refresh();
  }
  GC_THEMETOKEN_JHS_QUERY(offer: ReceivedFields['GC_THEMETOKEN_JHS_QUERY']) {
    this.offer = offer;
    this.answered();
  }
  /**
   * Changes the stored answer without asking again, so the stamp replaces the button.
   */
  GC_THEMETOKEN_JHS_BUY() {
    this.isBought = true;
    this.refresh();
  }

  protected override onFirst() {
    this.setDialog();
    this.press(this.ui.buy.press, () => this.offer && PurchaseFlow.payItem(this.offer.buyItem));
  }

  override onShow() {
    const { ui, offer, isBought } = this;
    if (!offer) return;
    const [first] = offer.items;
    // Only the first item gets a corner; with no items an empty map is set.
    ui.grids.setCorners(new Map(first ? [[first.id, '超值']] : []));
    for (const [line, items] of [
      [ui.grids, offer.items],
      [ui.grids2, this.inAll],
    ] as const) {
      line.setCenterX(WIDTH / 2);
      line.setDatas(items);
    }
    // Compared with false on purpose: while it is undefined, neither the button nor the stamp is
    // seen.
    ui.buy.visible = isBought === false;
    ui.imgBuy.visible = !!isBought;
    showPrice(ui.buy, PurchaseFlow.getPrice(offer.buyItem));
  }

  /**
   * The next opening must not offer a purchase on the strength of an old answer.
   */
  protected override onHide() {
    this.offer = undefined;
    this.isBought = undefined;
  }
}
