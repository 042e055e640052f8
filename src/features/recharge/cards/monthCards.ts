import { ItemConst } from '../../../data/ItemConst';
import { Lang, type MonthCardInfo, only, Panel, PanelManager, type ReceivedFields } from '../../../uikit/panel';
import { CardPage } from './CardPage';
import { MonthCard1PanelScene, MonthCard2PanelScene } from './cards.scene';

/** It brings something at once, and more on every day on which the player comes. */
abstract class MonthCard extends CardPage {
  private card!: MonthCardInfo;

  GC_TEQUAN_CARD_QUERY({ card }: ReceivedFields['GC_TEQUAN_CARD_QUERY']) {
    this.card = card;
    this.answered();
  }

  protected get offer() {
    const {
      yueKaReward: items,
      dailyGift: daily,
      giftVipExp,
      buyItem: product,
      buyCnt,
      priceOrg: oldPrice,
    } = this.card;
    const deed = buyCnt === 1 ? ('bought' as const) : ('buy' as const);
    return { title: '购买立即获得', items, daily, vipExp: giftVipExp.cnt, deed, product, oldPrice };
  }
  protected activate() {
    return false;
  }

  override onShow() {
    const { daily } = this.ui;
    const ingots = this.card.dailyGift.find(({ id }) => id === ItemConst.ITEM_ZUANSHI)?.cnt ?? 0;
    daily.visible = ingots > 0;
    daily.label = Lang.fill('每日可领取{1}元宝', [ingots]);
    super.onShow();
  }
}

/** The supreme card, which other places reward as well. */
export class MonthCard2Panel extends MonthCard {
  static get instance() {
    return only(this);
  }
  readonly scene = MonthCard2PanelScene;

  protected override onFirst() {
    const { btnVip } = this.ui;
    super.onFirst();
    btnVip.visible = true;
    btnVip.label = Lang.getLangArg('VIP玩家可获得{1}加成', [Lang.getLang('额外奖励')]);
    this.press(btnVip, () => PanelManager.open(Panel.VIP));
  }
}

/** The card of honour. */
export class MonthCard1Panel extends MonthCard {
  static get instance() {
    return only(this);
  }
  readonly scene = MonthCard1PanelScene;
}
