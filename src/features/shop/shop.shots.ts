import { Panel } from '../../data/Panel';
import { Shop } from '../../data/Shop';
import { PanelManager } from '../../uikit/panels/PanelManager';
import { opened, shots } from '../../uikit/shots';
import { ExchangeShopPanel } from './exchange/ExchangeShopPanel';
import { ShopPanel } from './window/ShopPanel';

shots({
  grocery: () => opened(ShopPanel.instance, () => PanelManager.open(Panel.SHOP), 600),
  tactics: () => opened(ShopPanel.instance, () => PanelManager.open(Panel.TACTICS_SHOP), 600),
  exchange: () => opened(ExchangeShopPanel.instance, (shops) => shops.show(Shop.DISCOUNT), 600),
  exchangeArena: () => opened(ExchangeShopPanel.instance, (shops) => shops.show(Shop.ARENA), 600),
});
