import { eventPage } from '../../../gamekit/events/eventPages';
import { Panel } from '../../../uikit/panel';
import { MergeShopPanel } from './MergeShopPanel';

eventPage(MergeShopPanel, { ids: [Panel.MERGE_SHOP, Panel.MERGE_SHOP_3092] });
