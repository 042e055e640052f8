import { EventPage, type EventTab, Msg, only, Panel, type ReceivedFields, Toast } from '../../../gamekit/events/page';
import { showDailyOffer } from '../../../gamekit/events/showDailyGift';
import { byLeft, showPack } from '../../../gamekit/widgets/showPack';
import type { PremiumGiftInfo } from '../../../net/records';
import { Claim } from '../../../uikit/rewards';
import { PremiumGiftPanelScene } from './PremiumGiftPanel.scene';

/** The great events of the season bring pictures of their own each time. */
const seasonal: readonly number[] = [Panel.PREMIUM_GIFTS_5002, Panel.PREMIUM_GIFTS_5052];
/** Others have a place of their own. */
const places: Readonly<Record<number, string>> = {
  [Panel.PREMIUM_GIFTS_3082]: '1',
  [Panel.PREMIUM_GIFTS_4303]: '1',
  [Panel.OPENING_PACKS]: '2',
  [Panel.NATIONAL_DAY_SHOP]: '3',
  [Panel.MERGE_GIFTS]: '4',
  [Panel.MERGE_GIFTS_3094]: '5',
  [Panel.MERGE_GIFTS_3095]: '6',
};
/** There, what is sold out stands last. */
const leftFirst: readonly number[] = [Panel.MERGE_GIFTS, Panel.MERGE_GIFTS_3094, Panel.MERGE_GIFTS_3095];

export const packsInOrder = (packs: readonly PremiumGiftInfo[], page?: number) =>
  packs.toSorted(page && leftFirst.includes(page) ? byLeft(({ cnt }) => cnt) : (a, b) => a.id - b.id);

export function premiumPictures({ panelID, icon }: Pick<EventTab, 'panelID' | 'icon'>) {
  const own = seasonal.includes(panelID) ? `${panelID}_${icon}` : '';
  const ground = own || `shangcheng_bg${places[panelID] ?? ''}`;
  return {
    ground: `limitHero/${ground}.jpg`,
    imgTitle: `cn/yunying/shangCheng/${own || panelID}.png`,
  };
}

/** Packs for money while an event runs, and a box that is free each day. */
export class PremiumGiftPanel extends EventPage<typeof PremiumGiftPanelScene> {
  static get instance() {
    return only(this);
  }
  readonly scene = PremiumGiftPanelScene;
  private shop?: ReceivedFields['GC_ABS_ACT_PREMIUM_GIFT_QUERY'];

  GC_ABS_ACT_PREMIUM_GIFT_QUERY(shop: ReceivedFields['GC_ABS_ACT_PREMIUM_GIFT_QUERY']) {
    this.shop = shop;
    this.answered(shop.leftTime);
  }

  protected override picturesOf(event: EventTab) {
    return premiumPictures(event);
  }

  protected override onFirst() {
    this.ask('daily', () => this.takeDaily());
  }

  override onShow() {
    const { shop, ui } = this;
    if (!shop) return;
    this.showPictures();
    this.showEnd(ui.txtEnd);
    const [reward] = shop.dailyItems;
    ui.dailyOffer.visible = !!reward;
    if (reward) showDailyOffer(ui, shop.dailyStatus === Claim.READY, reward);
    const marks = new Map(shop.cornerMarks.map(({ id, jiaoBiao }) => [id, jiaoBiao]));
    ui.packs.show(packsInOrder(shop.gifts, this.tab?.panelID), (row, { id, item, cnt, buyMsg }) => {
      row.items.setLRIcons(marks.get(id) ?? [], true);
      showPack(row, { items: item, left: cnt, product: buyMsg });
      // What was in it once.
      for (const [i, { cnt }] of item.entries()) row.items.getItemListByIndex(i)[2]?.setChoose(!cnt);
    });
  }

  private takeDaily() {
    // It may belong to another event than the packs.
    if (this.shop?.dailyStatus === Claim.READY) return Msg.CG_ABS_ACT_GET(this.shop.activityId, 0, 0, 0);
    Toast.show('该奖励已领取');
    return false;
  }
}
