import { Panel } from '../../data/Panel';
import { Shop } from '../../data/Shop';
import { PanelManager } from '../../uikit/panels/PanelManager';
import { opened, shots } from '../../uikit/shots';
import { ExchangeShopPanel } from './exchange/ExchangeShopPanel';
import { ShopPanel } from './window/ShopPanel';
import { ShopZidongListDialog } from './window/ShopZidongListDialog';

shots({
  grocery: () => opened(ShopPanel.instance, () => PanelManager.open(Panel.SHOP), 600),
  tactics: () => opened(ShopPanel.instance, () => PanelManager.open(Panel.TACTICS_SHOP), 600),
  async autoBuying() {
    await opened(ShopPanel.instance, () => PanelManager.open(Panel.TACTICS_SHOP));
    await opened(ShopZidongListDialog.instance, (list) => list.show(Shop.TACTICS));
  },
  exchange: () => opened(ExchangeShopPanel.instance, (shops) => shops.show(Shop.DISCOUNT), 600),
  exchangeArena: () => opened(ExchangeShopPanel.instance, (shops) => shops.show(Shop.ARENA), 600),
});
