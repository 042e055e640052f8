import { eventPanel, Panel } from '../../../gamekit/events/page';
import { OwnShopPanel } from './OwnShopPanel';

eventPanel(OwnShopPanel, { ids: [Panel.OWN_SHOP, Panel.OWN_SHOP_5080] });
