import { Panel } from '../../data/Panel';
import { Shop } from '../../data/Shop';
import { RewardCommonPanel } from '../../gamekit/dialogs/RewardCommonPanel';
import { Msg } from '../../net/Msg';
import { PanelManager } from '../../uikit/panels/PanelManager';
import { opened, passed, shots } from '../../uikit/shots';
import { ExchangeShopPanel } from './exchange/ExchangeShopPanel';
import { ShopBuyRecordDialog } from './window/ShopBuyRecordDialog';
import { ShopPanel } from './window/ShopPanel';
import { ShopZidongListDialog } from './window/ShopZidongListDialog';

shots({
  grocery: () => opened(ShopPanel.instance, () => PanelManager.open(Panel.SHOP), 600),
  tactics: () => opened(ShopPanel.instance, () => PanelManager.open(Panel.TACTICS_SHOP), 600),
  async autoBuying() {
    await opened(ShopPanel.instance, () => PanelManager.open(Panel.TACTICS_SHOP));
    await opened(ShopZidongListDialog.instance, (list) => list.show(Shop.TACTICS));
  },
  async autoBought() {
    await opened(ShopPanel.instance, () => PanelManager.open(Panel.TACTICS_SHOP));
    Msg.CG_SHOP_AUTO_BUY_ACTIVE(1, Shop.TACTICS);
    Msg.CG_SHOP_AUTO_LIST_SELECT('1,2,5', Shop.TACTICS);
    await passed(500);
    RewardCommonPanel.instance.close();
    await opened(ShopBuyRecordDialog.instance, (records) => records.show(Shop.TACTICS), 300);
  },
  exchange: () => opened(ExchangeShopPanel.instance, (shops) => shops.show(Shop.DISCOUNT), 600),
  exchangeArena: () => opened(ExchangeShopPanel.instance, (shops) => shops.show(Shop.ARENA), 600),
});
