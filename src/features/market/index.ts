import { defineWidgets } from '../../engine/view';
import { receive } from '../../uikit/panel';
import { ShopTab, shopPage } from '../shop/window/shopTabs';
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
