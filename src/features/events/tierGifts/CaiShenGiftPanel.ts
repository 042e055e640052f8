import { type EventTab, only, type ReceivedFields, TogetherPage } from '../../../gamekit/events/page';
import { CaiShenGiftPanelScene } from './CaiShenGiftPanel.scene';
import { splitOffer } from './oneKey';

/** Three packs for small, good and great purses, which are there again every day. */
export class CaiShenGiftPanel extends TogetherPage<typeof CaiShenGiftPanelScene> {
  static get instance() {
    return only(this);
  }
  readonly scene = CaiShenGiftPanelScene;

  GC_ABS_ACT_PREMIUM_GIFT_QUERY(shop: ReceivedFields['GC_ABS_ACT_PREMIUM_GIFT_QUERY']) {
    const { packs, all } = splitOffer(shop.gifts, shop.oneKeyGiftId);
    const marks = new Map(shop.cornerMarks.map(({ id, jiaoBiao }) => [id, jiaoBiao]));
    this.offer(
      packs.map(({ id, item: items, cnt: left, buyMsg: product }) => ({ items, left, product, marks: marks.get(id) })),
      all,
    );
  }

  protected override picturesOf({ panelID }: EventTab) {
    return {
      ground: `caishen/packs${panelID}.jpg`,
      imgTitle: `cn/caishen/packs${panelID}.png`,
    };
  }

  override onShow() {
    this.showPictures();
    super.onShow();
  }
}
