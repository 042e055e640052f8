import { defineWidgets } from '../../engine/view';
import { ShopTab, shopPage } from '../../gamekit/shop/shopTabs';
import { receive } from '../../uikit/panel';
import { StockPanel } from './bank/StockPanel';
import { StockMemorialGate } from './gate/StockMemorialGate';
import { StockMemorialItem } from './gate/StockMemorialItem';

defineWidgets({ 'module/streetmarket/StockMemorialItem': StockMemorialItem });
shopPage.fill({
  [ShopTab.QIANZHUANG]: () => StockPanel.instance,
  [ShopTab.HONGXIU]: () => StockMemorialGate.instance,
});

receive(StockPanel);
receive(StockMemorialGate);
