/*
 * Splits the gifts of the flash sale into packs to buy and a free one. The handler keeps the free
 * one for onShow and for the button, and hands the packs to offer.
 */
import { type MiaoshaGiftInfo, only, type ReceivedFields, TogetherPage } from '../../../gamekit/events/page';
import { showDailyGift } from '../../../gamekit/events/showDailyGift';
import { WonderfulGiftPanelScene } from './WonderfulGiftPanel.scene';

/** Three cheap packs for a day, still cheaper together, and one that is free. */
export class WonderfulGiftPanel extends TogetherPage<typeof WonderfulGiftPanelScene> {
  static get instance() {
    return only(this);
  }
  readonly scene = WonderfulGiftPanelScene;
  /** What can't be bought. */
  private free?: MiaoshaGiftInfo;

  GC_OPENACT_MIAOSHA_QUERY({ gifts, allGifts }: ReceivedFields['GC_OPENACT_MIAOSHA_QUERY']) {
    // An empty buyItem means that there is nothing to pay; of several such gifts the last one
    // counts.
    this.free = gifts.findLast(({ buyItem }) => !buyItem.length);
    const packs = gifts.flatMap(({ name, items, isBuy, buyItem: [product] }) =>
      product ? { name, items, left: Number(!isBuy), product } : [],
    );
    // The joint offer stands only while no pack is bought: with left at 1, 1, 0 it is undefined.
    // The length is tested because every() is true of an empty list.
    const hasAll = packs.length > 0 && packs.every(({ left }) => left > 0);
    this.offer(packs, hasAll ? allGifts : undefined);
  }

  protected override onFirst() {
    super.onFirst();
    // Without a free gift the press gives false and nothing is claimed.
    this.ask('btnMianfei', () => !!this.free && this.claim(this.free.id));
  }

  override onShow() {
    const { btnMianfei } = this.ui;
    const isFree = !!this.free && !this.free.isBuy;
    btnMianfei.visible = isFree;
    showDailyGift(btnMianfei, isFree);
    super.onShow();
  }
}
