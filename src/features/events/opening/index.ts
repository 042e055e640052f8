import { eventPage, Panel } from '../../../gamekit/events/page';
import { KFArriveGiftPanel } from './KFArriveGiftPanel';
import { QMFuLi } from './QMFuLi';

eventPage(KFArriveGiftPanel, { ids: [Panel.OPENING_GOALS, Panel.OPENING_GOALS_418, Panel.OPENING_GOALS_419] });
eventPage(QMFuLi, {
  ids: [Panel.OPENING_TARGETS, Panel.LEVEL_GIFTS],
  about: {
    GC_ABS_ACT_QUANMING_TARGET_QUERY: ({ ad }) => ({ panelId: Panel.OPENING_TARGETS, ad }),
    GC_ABS_ACT_LV_GIFT_QUERY: ({ ad }) => ({ panelId: Panel.LEVEL_GIFTS, ad }),
  },
});
