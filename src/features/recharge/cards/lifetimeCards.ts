import { only } from '../../../uikit/panel';
import { dailyDeed, isBought } from './cardRules';
import {
  CaoyunPanelScene,
  HappyFishPrivilegePanelScene,
  InfinitealCallPanelScene,
  LifeCardPanelScene,
  SdtequanPanelScene,
  TianxuanPanelScene,
} from './cards.scene';
import { LifetimeCard, OnceCard } from './LifetimeCard';

/** Activated for things, it brings something every day. */
export class LifeCardPanel extends LifetimeCard {
  static get instance() {
    return only(this);
  }
  readonly scene = LifeCardPanelScene;
  protected get offer() {
    const { dailyRewards, buyItems, cost, vipExp, state } = this.card;
    return {
      title: '每天登录可获得',
      items: dailyRewards.slice(0, 1),
      vipExp,
      deed: dailyDeed(state, cost),
      product: buyItems[0],
      cost: cost[0],
    };
  }
}

/** Summons for every day. */
export class InfinitealCallPanel extends LifetimeCard {
  static get instance() {
    return only(this);
  }
  readonly scene = InfinitealCallPanelScene;
  protected get offer() {
    const { dailyRewards: items, buyItems, vipExp, state } = this.card;
    return { title: '每日领取', items, vipExp, deed: dailyDeed(state), product: buyItems[0] };
  }
}

/** A pack at once, and then something every day. */
export class TianxuanPanel extends LifetimeCard {
  static get instance() {
    return only(this);
  }
  readonly scene = TianxuanPanelScene;
  protected get offer() {
    const { buyRewards, dailyRewards, buyItems, vipExp, state } = this.card;
    const now = isBought(state) ? { title: '今日奖励', items: dailyRewards } : { title: '特权礼包', items: buyRewards };
    return { ...now, vipExp, deed: dailyDeed(state), product: buyItems[0] };
  }

  override onShow() {
    const { buyRewards, state } = this.card;
    const [best] = isBought(state) ? [] : buyRewards;
    this.ui.first.items.setLRIcons(best ? [{ itemID: best.id }] : [], !!best);
    super.onShow();
  }
}

/** More sweeps of the campaign. */
export class SdtequanPanel extends OnceCard {
  static get instance() {
    return only(this);
  }
  readonly scene = SdtequanPanelScene;
  protected readonly title = '激活立得好礼';
  protected override readonly sellsWhileOpen = true;
}

/** Better ships for the grain. */
export class CaoyunPanel extends OnceCard {
  static get instance() {
    return only(this);
  }
  readonly scene = CaoyunPanelScene;
  protected readonly title = '立即获得';
}

/** Better fish. */
export class HappyFishPrivilegePanel extends OnceCard {
  static get instance() {
    return only(this);
  }
  readonly scene = HappyFishPrivilegePanelScene;
  protected readonly title = '特权礼包';
}
