import { eventPanel } from '../../../gamekit/events/eventPages';
import { Panel } from '../../../uikit/panel';
import { OwnShopPanel } from './OwnShopPanel';

eventPanel(OwnShopPanel, { ids: [Panel.OWN_SHOP, Panel.OWN_SHOP_5080] });
