/*
 * Registers shots of seven welfare pages. Each pairs the instance of a page with the panel id that
 * opens it, and the two have to belong together.
 */
import { Panel } from '../../data/Panel';
import { PanelManager } from '../../uikit/panels/PanelManager';
import { opened, shots } from '../../uikit/shots';
import { CDKeyPanel } from './code/CDKeyPanel';
import { WonderfulGiftPanel } from './flash/WonderfulGiftPanel';
import { LimitDayPanel } from './packs/limitPacks';
import { ChargeActPanel } from './targets/ChargeActPanel';
import { MonthlyTemplate } from './targets/MonthlyTemplate';
import { SumDayGiftPanel } from './targets/SumDayGiftPanel';
import { WorkGiftPanel } from './targets/WorkGiftPanel';

// The openings are wrapped in functions, so listing them here opens nothing yet.
shots({
  giftCode: () => opened(CDKeyPanel.instance, () => PanelManager.open(Panel.GIFT_CODE), 300),
  flashSale: () => opened(WonderfulGiftPanel.instance, () => PanelManager.open(Panel.FLASH_SALE), 300),
  // Of the three pack pages, this is the one whose rows carry the mark.
  dailyPacks: () => opened(LimitDayPanel.instance, () => PanelManager.open(Panel.DAILY_PACKS), 300),
  // This id stands for the daily tab; TOTAL_RECHARGE would open the same page with the total.
  rechargeWeek: () => opened(ChargeActPanel.instance, () => PanelManager.open(Panel.DAILY_RECHARGE), 300),
  monthlyTasks: () => opened(MonthlyTemplate.instance, () => PanelManager.open(Panel.MONTHLY_TASKS), 300),
  rechargeDays: () => opened(SumDayGiftPanel.instance, () => PanelManager.open(Panel.RECHARGE_DAYS), 300),
  workGifts: () => opened(WorkGiftPanel.instance, () => PanelManager.open(Panel.WORK_GIFTS), 300),
});
