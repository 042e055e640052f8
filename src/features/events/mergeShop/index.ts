import { eventPage, Panel } from '../../../gamekit/events/page';
import { MergeShopPanel } from './MergeShopPanel';

eventPage(MergeShopPanel, { ids: [Panel.MERGE_SHOP, Panel.MERGE_SHOP_3092] });
