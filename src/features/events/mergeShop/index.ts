import { eventPage } from '../../../gamekit/events/eventPages';
import { Panel } from '../../../uikit/panel';
import { MergeShopPanel } from './MergeShopPanel';

eventPage(() => MergeShopPanel.instance, {
  ids: [Panel.MERGE_SHOP, Panel.MERGE_SHOP_3092],
  answers: ['GC_ABS_ACT_ITEM_EXCHANGE_QUERY'],
});
