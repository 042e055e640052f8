import { eventPage } from '../../../gamekit/events/eventPages';
import { Panel } from '../../../uikit/panel';
import { ChargeActPanel } from './ChargeActPanel';
import { MonthlyTemplate } from './MonthlyTemplate';
import { SumDayGiftPanel } from './SumDayGiftPanel';
import { WorkGiftPanel } from './WorkGiftPanel';

eventPage(() => MonthlyTemplate.instance, {
  ids: [Panel.MONTHLY_TASKS],
  answers: ['GC_MONTHACT_DRUNK_QUERY'],
  home: Panel.WELFARE,
});
eventPage(() => SumDayGiftPanel.instance, {
  ids: [Panel.RECHARGE_DAYS],
  answers: ['GC_JITIANGIFT_QUERY'],
  home: Panel.WELFARE,
});
eventPage(() => WorkGiftPanel.instance, {
  ids: [Panel.WORK_GIFTS, Panel.WORK_GIFTS_264],
  answers: ['GC_WORKGIFT_QUERY', 'GC_WORKGIFT_GET'],
  home: { [Panel.WORK_GIFTS]: Panel.WELFARE, [Panel.WORK_GIFTS_264]: Panel.RECHARGE_EVENTS },
});
eventPage(() => ChargeActPanel.instance, {
  ids: [Panel.DAILY_RECHARGE, Panel.TOTAL_RECHARGE],
  answers: ['GC_TRANSFER_TOPUP_QUERY'],
  home: Panel.RECHARGE_EVENTS,
});
