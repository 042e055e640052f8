import { defineWidgets } from '../../engine/view';
import { receive, receiver } from '../../uikit/panel';
import { ShopTab, shopPage } from '../shop/window/shopTabs';
import { StockPanel } from './bank/StockPanel';
import { StockMemorialGate } from './gate/StockMemorialGate';
import { StockMemorialItem } from './gate/StockMemorialItem';

defineWidgets({ 'module/streetmarket/StockMemorialItem': StockMemorialItem });
shopPage.fill({
  [ShopTab.QIANZHUANG]: () => StockPanel.instance,
  [ShopTab.HONGXIU]: () => StockMemorialGate.instance,
});

receive(receiver(() => StockPanel.instance, 'GC_STOCK_QUERY', 'GC_STOCK_EXCHANGE', 'GC_STOCK_BIGYUEKA_TIP_QUERY'));
receive(receiver(() => StockMemorialGate.instance, 'GC_PAIFANG_QUERY', 'GC_PAIFANG_SELECT', 'GC_PAIFANG_GET'));
