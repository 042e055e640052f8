/*
 * Registers pictures of the three event shops and of a single rune offer. Each opens its panel by
 * id and waits for it to appear.
 */
import { Panel } from '../../data/Panel';
import { PanelManager } from '../../uikit/panels/PanelManager';
import { opened, shots } from '../../uikit/shots';
import { ShopBuyPanel } from '../shop/offer/ShopBuyPanel';
import { RuneShopPanel } from '../shop/runes/RuneShopPanel';
import { MergeShopPanel } from './mergeShop/MergeShopPanel';
import { OwnShopPanel } from './ownShop/OwnShopPanel';

shots({
  mergeShop: () => opened(MergeShopPanel.instance, () => PanelManager.open(Panel.MERGE_SHOP_3092), 300),
  runeShop: () => opened(RuneShopPanel.instance, () => PanelManager.open(Panel.RUNE_SHOP), 300),
  // The offer is reached by tapping a row of the rune shop, so the shop has to be open first and
  // the steps are awaited in turn.
  async runeOffer() {
    await opened(RuneShopPanel.instance, () => PanelManager.open(Panel.RUNE_SHOP));
    await opened(ShopBuyPanel.instance, () => RuneShopPanel.instance.ui.goods.rowOf(3)?.emit('tap', {} as never));
  },
  ownShop: () => opened(OwnShopPanel.instance, () => PanelManager.open(Panel.OWN_SHOP), 300),
});
