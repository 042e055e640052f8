/*
 * Registers the festival pages with the panel ids they serve; several ids share one page class,
 * which tells them apart by its tab.
 */
import { eventPage, Panel } from '../../../gamekit/events/page';
import { FestivalDabiaoPanel } from './FestivalDabiaoPanel';
import { FestivalDayShopPanel, FestivalGiftPanel, FestivalShopPanel } from './festivalShops';

// The matcher is empty, so an answer is not held against the id of the open tab.
eventPage(FestivalDabiaoPanel, {
  ids: [Panel.FESTIVAL_GOALS, Panel.FESTIVAL_GOALS_3772, Panel.FESTIVAL_GOALS_3775, Panel.FESTIVAL_GOALS_3782],
  // Whichever panel id it names.
  about: { GC_ABS_DABIAO_QUERY: () => ({}) },
});
eventPage(FestivalShopPanel, {
  ids: [
    Panel.FESTIVAL_SHOP,
    Panel.FESTIVAL_SHOP_3774,
    Panel.FESTIVAL_SHOP_3777,
    Panel.FESTIVAL_SHOP_3784,
    Panel.FESTIVAL_SHOP_3787,
  ],
  takesOthers: true,
});
// The daily shop and the gift page serve one id each.
eventPage(FestivalDayShopPanel, { ids: [Panel.FESTIVAL_SHOP_3767] });
eventPage(FestivalGiftPanel, { ids: [Panel.FESTIVAL_GIFTS] });
