/*
 * Registers the four pages of targets. Two of them have two panel ids: WorkGiftPanel makes no
 * difference between its own, while ChargeActPanel chooses its content by them.
 */
import { eventPage, Panel } from '../../../gamekit/events/page';
import { ChargeActPanel } from './ChargeActPanel';
import { MonthlyTemplate } from './MonthlyTemplate';
import { SumDayGiftPanel } from './SumDayGiftPanel';
import { WorkGiftPanel } from './WorkGiftPanel';

eventPage(MonthlyTemplate, { ids: [Panel.MONTHLY_TASKS] });
eventPage(SumDayGiftPanel, { ids: [Panel.RECHARGE_DAYS] });
eventPage(WorkGiftPanel, { ids: [Panel.WORK_GIFTS, Panel.WORK_GIFTS_264] });
eventPage(ChargeActPanel, { ids: [Panel.DAILY_RECHARGE, Panel.TOTAL_RECHARGE] });
