import { eventPage } from '../../../gamekit/events/eventPages';
import { Panel } from '../../../uikit/panel';
import { FestivalDabiaoPanel } from './FestivalDabiaoPanel';
import { FestivalDayShopPanel, FestivalGiftPanel, FestivalShopPanel } from './festivalShops';

eventPage(() => FestivalDabiaoPanel.instance, {
  ids: [Panel.FESTIVAL_GOALS, Panel.FESTIVAL_GOALS_3772, Panel.FESTIVAL_GOALS_3775, Panel.FESTIVAL_GOALS_3782],
  answers: ['GC_ABS_DABIAO_QUERY'],
  takesOthers: true,
});
eventPage(() => FestivalShopPanel.instance, {
  ids: [
    Panel.FESTIVAL_SHOP,
    Panel.FESTIVAL_SHOP_3774,
    Panel.FESTIVAL_SHOP_3777,
    Panel.FESTIVAL_SHOP_3784,
    Panel.FESTIVAL_SHOP_3787,
  ],
  answers: ['GC_ABS_SHOP_QUERY'],
  takesOthers: true,
});
eventPage(() => FestivalDayShopPanel.instance, { ids: [Panel.FESTIVAL_SHOP_3767], answers: ['GC_ABS_SHOP_QUERY'] });
eventPage(() => FestivalGiftPanel.instance, { ids: [Panel.FESTIVAL_GIFTS], answers: ['GC_ABS_SHOP_QUERY'] });
