/*
 * Three shop pages share one path: the answer to the shop query is stored, its packs are sorted,
 * and showing the page fills the rows from them. A middle class adds the daily gift for the two
 * shops that have one. The subclasses differ in scene, in the label of a sold out pack and in how
 * the end is told.
 */
import { type AbsShopGiftInfo, EventPage, only, type ReceivedFields } from '../../../gamekit/events/page';
import { showDailyOffer } from '../../../gamekit/events/showDailyGift';
import { byLeft, showPack } from '../../../gamekit/widgets/showPack';
import { FestivalDayShopPanelScene, FestivalGiftPanelScene, FestivalShopPanelScene } from './festival.scene';

type Shop = ReceivedFields['GC_ABS_SHOP_QUERY'];
const READY = 0;

/** Packs of a festival, each of them for so many times. */
abstract class FestivalPacks<S extends typeof FestivalGiftPanelScene> extends EventPage<S> {
  /**
   * Unset until the first answer arrives. DailyShop reads it when shown and when the gift is
   * pressed, so neither may happen before that.
   */
  protected shop!: Shop;
  private packs: readonly AbsShopGiftInfo[] = [];
  protected readonly soldOut: string = '已售罄';
  protected readonly showsTime: boolean = true;

  GC_ABS_SHOP_QUERY(shop: Shop) {
    this.shop = shop;
    // Sorts a copy, so the list inside the stored message keeps the server's order.
    this.packs = shop.gifts.toSorted(byLeft(({ leftCnt }) => leftCnt));
    this.answered(shop.leftTime);
  }

  override onShow() {
    const { packs, txtEnd } = this.ui;
    // The explicit 0 replaces the end that showEnd would otherwise use, for a page that shows no
    // time.
    this.showEnd(txtEnd, this.showsTime ? undefined : 0);
    packs.show(this.packs, (row, { name, items, leftCnt: left, buyItem: product }) => {
      showPack(row, { name, items, left, product });
      // Comes after showPack so that the page's own wording is the one that stays.
      row.soldOut.label = this.soldOut;
    });
  }
}

/** Besides, it gives something away each day. */
abstract class DailyShop extends FestivalPacks<typeof FestivalShopPanelScene> {
  protected override onFirst() {
    // The state is read at the time of the press, so a gift already taken sends no claim. The gift
    // goes by id 0.
    this.ask('daily', () => this.shop.dailyState === READY && this.claim(0));
  }

  override onShow() {
    const { dailyState, dailyItems } = this.shop;
    // Only the first of the daily items is shown.
    showDailyOffer(this.ui, dailyState === READY, dailyItems[0]);
    super.onShow();
  }
}

export class FestivalShopPanel extends DailyShop {
  static get instance() {
    return only(this);
  }
  readonly scene = FestivalShopPanelScene;
}

/** The shop whose packs are there again every day. */
export class FestivalDayShopPanel extends DailyShop {
  static get instance() {
    return only(this);
  }
  readonly scene = FestivalDayShopPanelScene;
  protected override readonly showsTime = false;

  /** Of the event. Its message may tell when the packs are there again. */
  protected override get end() {
    // Taken from the tab rather than from the answer's leftTime; 0 when there is no tab.
    return this.tab?.end ?? 0;
  }
}

export class FestivalGiftPanel extends FestivalPacks<typeof FestivalGiftPanelScene> {
  static get instance() {
    return only(this);
  }
  readonly scene = FestivalGiftPanelScene;
  protected override readonly soldOut = '已购买';
}
