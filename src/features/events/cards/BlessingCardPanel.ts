/*
 * Shows and sells a card whose things come partly at once and partly by mail. An answer is kept in
 * card and its time left is passed on, and onShow fills the scene from it. The panelID of the tab
 * picks the pictures and the words. The card is dropped on hiding, so the box stays away until a
 * new answer comes.
 */
import { EventPage, type EventTab, Lang, only, Panel, type ReceivedFields } from '../../../gamekit/events/page';
import { PurchaseFlow } from '../../../gamekit/purchase/PurchaseFlow';
import type { BuyItemInfo } from '../../../net/records';
import { showOldPrice, showPrice } from '../../../uikit/rewards';
import { BlessingCardPanelScene } from './BlessingCardPanel.scene';
import { CARD } from './sizes';

/** Whose things a corner mark is for. */
const [DAILY, AT_ONCE] = [1, 2];
const BOUGHT = 1;

/**
 * What differs between the kinds of card: the words over the two lines, and which price the button
 * bears.
 */
interface Words {
  now: string;
  /** With a place for the number of days, or none. */
  daily: string;
  price(product: BuyItemInfo): string;
}
const blessing: Words = {
  now: '立即获得',
  daily: '{1}天每日登录获得（邮件发送）',
  price: (product) => PurchaseFlow.getPrice(product),
};
/**
 * Shared by the tabs other than the blessing card. Its daily words have no {1}, so the number of
 * days handed over does not show.
 */
const seal: Words = {
  now: '购买立即获得',
  daily: '每日登录可获得（邮件发送）',
  price: (product) => PurchaseFlow.getSourcePrice(product),
};

/** A card that gives something at once, and more by mail on the days that follow. */
export class BlessingCardPanel extends EventPage<typeof BlessingCardPanelScene> {
  static get instance() {
    return only(this);
  }
  readonly scene = BlessingCardPanelScene;
  private card?: ReceivedFields['GC_ABS_ACT_NEW_YEAR_PLAT_CART_QUERY'];

  GC_ABS_ACT_NEW_YEAR_PLAT_CART_QUERY(card: ReceivedFields['GC_ABS_ACT_NEW_YEAR_PLAT_CART_QUERY']) {
    this.card = card;
    this.answered(card.leftTime);
  }

  protected override picturesOf({ panelID }: EventTab) {
    return {
      ground: `nationalDay/card_bg${panelID}.jpg`,
      imgTitle: `cn/nationalDay/card${panelID}.png`,
      card: `nationalDay/card${panelID}.png`,
    };
  }

  protected override onFirst() {
    // Looks the card up at the press, so a press before the answer pays for nothing.
    this.press(this.ui.buy.press, () => this.card && PurchaseFlow.payItem(this.card.gift.buyMsg));
  }

  override onShow() {
    const { ui, card } = this;
    // The pictures hang on the tab alone, so they need not wait for an answer as the box does.
    this.showPictures();
    ui.boxCard.visible = !!card;
    if (!card) return;
    const { gift, dailyItems, cornerMarks, status } = card;
    const words = this.tab?.panelID === Panel.BLESSING_CARD ? blessing : seal;
    const marksOf = (whose: number) => cornerMarks.find(({ id }) => id === whose)?.jiaoBiao ?? [];
    this.showEnd(ui.txtEnd);
    ui.txtNow.text = words.now;
    ui.txtDay.rawText = Lang.getLangArg(words.daily, [gift.cnt]);
    // Ties a line to its things and its marks: the upper one takes the marks with id 2, the lower
    // one those with id 1.
    for (const [line, items, whose] of [
      [ui.grids, gift.item, AT_ONCE],
      [ui.grids2, dailyItems, DAILY],
    ] as const) {
      line.setCenterX(CARD.width / 2);
      line.setLRIcons(marksOf(whose), true);
      line.setDatas(items);
    }
    // Without daily things the second line goes together with its words and its paper.
    ui.boxDaily.visible = dailyItems.length > 0;
    ui.exp.visible = gift.giftVipExp > 0;
    ui.exp.label = Lang.fill('+{1}VIP经验', [gift.giftVipExp]);
    ui.imgBuy.visible = status === BOUGHT;
    ui.buy.visible = status !== BOUGHT;
    // An old price of 0 stays hidden, and so does any other once the card is bought.
    ui.old.visible = status !== BOUGHT && card.oldPrice > 0;
    showPrice(ui.buy, words.price(gift.buyMsg));
    showOldPrice(ui.old, PurchaseFlow.written(card.oldPrice));
  }

  /** Another card may be for sale by the time the player comes back. */
  protected override onHide() {
    this.card = undefined;
  }
}
