/*
 * Shows the goods of one market building and hands the chosen one to a second dialog to be bought.
 * The server's stock is kept in `told`, from which the list is drawn; a purchase changes that same
 * object and then refreshes the panel.
 */
import { ItemConst } from '../../../data/ItemConst';
import { followBag } from '../../../gamekit/cells/heldCounts';
import { RewardCommonPanel } from '../../../gamekit/dialogs/RewardCommonPanel';
import { showOffer } from '../../../gamekit/widgets/showGoods';
import { numberFix } from '../../../uikit/numbers';
import { BasePanel, only, type ReceivedFields } from '../../../uikit/panel';
import { itemPicture } from '../../../uikit/pictures';
import { ShopBuyPanel } from '../../shop/offer/ShopBuyPanel';
import { WorldWarData } from '../WorldWarData';
import { WarMarketPanelScene } from './WarMarketPanel.scene';

const { ITEM_ZUANSHI, ITEM_WORLDMARKET } = ItemConst;

/** Traders who take the coins of the war. */
export class WarMarketPanel extends BasePanel<typeof WarMarketPanelScene> {
  static get instance() {
    return only(this);
  }
  readonly scene = WarMarketPanelScene;
  /**
   * Undefined until the first stock arrives, in spite of the `!`; hence the `?.` in the handlers
   * and the check in `canOpen`.
   */
  private told!: ReceivedFields['GC_WORLDWAR_BUILD_SHOP'];

  GC_WORLDWAR_BUILD_SHOP(told: ReceivedFields['GC_WORLDWAR_BUILD_SHOP']) {
    const isVisited = WorldWarData.isVisited(told.buildId);
    // Stock of a building that is neither visited nor held is dropped. For the held one it is
    // replaced, but the dialog is not brought up.
    if (!isVisited && told.buildId !== this.told?.buildId) return;
    this.told = told;
    if (isVisited) this.present();
  }

  /** What was bought is sold out until the market opens again. */
  GC_WORLDWAR_SHOP_BUY({ buildId, slot, items }: ReceivedFields['GC_WORLDWAR_SHOP_BUY']) {
    // Slots count from 1, so slot 3 is `goods[2]`. A purchase in another building marks nothing
    // here, yet its reward is still shown.
    const goods = buildId === this.told?.buildId ? this.told.goods[slot - 1] : undefined;
    if (goods) goods.buyCnt = goods.buyCntMax;
    this.refresh();
    if (ShopBuyPanel.instance.isOpened) ShopBuyPanel.instance.close();
    RewardCommonPanel.instance.show(items);
  }

  /** Only with something to show. */
  protected override get canOpen() {
    return this.told;
  }

  protected override onFirst() {
    const { diamonds, coins, txtDes } = this.ui;
    diamonds.init(() => ItemConst.CG_ITEM_PATH(ITEM_ZUANSHI));
    coins.init(() => ItemConst.CG_ITEM_PATH(ITEM_WORLDMARKET), undefined, itemPicture(ITEM_WORLDMARKET));
    txtDes.text = '这里收全战币哦~快去攻城拔寨赚取全战币吧！';
    followBag(this);
  }

  override onShow() {
    const { buildId, goods } = this.told;
    this.updateNeedNum();
    // Row `i` is offered as slot `i + 1`. Once its count has reached the limit, a touch opens
    // nothing.
    this.ui.listPanel.show(goods, (card, one, i) => {
      const { item, costItem, buyCnt: bought, buyCntMax: limit, zhe: off } = one;
      showOffer(card, { item, bought, limit, off }, numberFix(costItem.cnt), itemPicture(costItem.icon), () => {
        if (bought !== limit) ShopBuyPanel.instance.show(one, buildId, [i + 1]);
      });
    });
  }

  /** The bag or money has changed. */
  updateNeedNum() {
    this.ui.diamonds.showHeld(ITEM_ZUANSHI);
    this.ui.coins.showHeld(ITEM_WORLDMARKET);
  }
}
