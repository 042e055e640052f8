/*
 * Shows one gift pack sold for money and starts its payment. The query's answer stores the first
 * gift and passes the time left to the base page; `onShow` then draws from that stored gift.
 * Title, background and outline colours depend on the tab's panel id, so they can be shown before
 * any answer.
 */
import { EventPage, type EventTab, Lang, only, Panel, type ReceivedFields, set } from '../../../gamekit/events/page';
import { PurchaseFlow } from '../../../gamekit/purchase/PurchaseFlow';
import { turnForever } from '../../../uikit/motion';
import { showPrice } from '../../../uikit/rewards';
import { GeneralsGiftScene } from './dragonJade.scene';

const BLUE = { time: '#445194', limit: '#645f9b' };
const PURPLE = { time: '#7360af', limit: '#645f9b' };
/**
 * Panels listed here get the blue outlines; others, or a missing tab, get the purple ones.
 */
const blue: readonly number[] = [Panel.GENERAL_GIFT_3085, Panel.GENERAL_GIFT_4306];

/** A pack for money, and the general who brings it. */
export class GeneralsGift extends EventPage<typeof GeneralsGiftScene> {
  static get instance() {
    return only(this);
  }
  readonly scene = GeneralsGiftScene;
  private gift?: ReceivedFields['GC_ABS_ACT_PREMIUM_GIFT_QUERY']['gifts'][number];

  GC_ABS_ACT_PREMIUM_GIFT_QUERY({ gifts, leftTime }: ReceivedFields['GC_ABS_ACT_PREMIUM_GIFT_QUERY']) {
    // Just the first gift is kept, and an empty list leaves none.
    [this.gift] = gifts;
    this.answered(leftTime);
  }

  protected override picturesOf({ panelID }: EventTab) {
    return {
      ground: `dragonTreasure/general_${panelID}.jpg`,
      imgTitle: Lang.getPath(`dragonTreasure/${panelID}.png`),
    };
  }

  protected override onFirst() {
    // The gift is read at the press, so the button pays for the latest answer and does nothing
    // before the first.
    this.press(this.ui.buy.press, () => this.gift && PurchaseFlow.payItem(this.gift.buyMsg));
  }

  protected override onAppear() {
    turnForever(this.shown, this.ui.rays);
  }

  override onShow() {
    const { ui, gift, tab } = this;
    const colours = blue.includes(tab?.panelID ?? 0) ? BLUE : PURPLE;
    this.showPictures();
    this.showEnd(ui.txtEnd);
    set(ui.txtEnd, { strokeColor: colours.time });
    set(ui.txtLimit, { strokeColor: colours.limit });
    if (!gift) return;
    const { item, cnt, giftVipExp, buyMsg, model } = gift;
    ui.role.greet(model);
    ui.txtVip.label = Lang.fill('VIP经验 +{1}', [giftVipExp]);
    ui.items.setDatas(item);
    // A count below zero reads as 0, and the button is disabled for both.
    ui.txtLimit.rawText = Lang.fill('限购{1}次', [Math.max(0, cnt)]);
    ui.buy.press.disabled = cnt <= 0;
    showPrice(ui.buy, PurchaseFlow.getPrice(buyMsg));
  }
}
