import { eventPanel } from '../../../gamekit/events/eventPages';
import { Panel } from '../../../uikit/panel';
import { TimeChargePanel } from './TimeChargePanel';

eventPanel(() => TimeChargePanel.instance, {
  ids: [Panel.TIMED_RECHARGE],
  answers: ['GC_ABS_ACT_PREMIUM_GIFT_QUERY'],
});
