import { eventPanel } from '../../../gamekit/events/eventPages';
import { Panel } from '../../../uikit/panel';
import { OwnShopPanel } from './OwnShopPanel';

eventPanel(() => OwnShopPanel.instance, {
  ids: [Panel.OWN_SHOP, Panel.OWN_SHOP_5080],
  answers: ['GC_OWNSHOP_QUERY', 'GC_OWNSHOP_DAY_REWARD'],
});
