/*
 * Registers the daily, weekly and monthly packs, whose pages share one kind of answer.
 */
import { eventPage, Panel, type ReceivedFields } from '../../../gamekit/events/page';
import { LimitDayPanel, LimitMonthPanel, LimitWeekPanel } from './limitPacks';

/** By the type of the packs. */
const pages = [undefined, Panel.DAILY_PACKS, Panel.WEEKLY_PACKS, Panel.MONTHLY_PACKS];
const about = {
  // Type 2 leads to the weekly page; type 0, or one beyond the list, gives panel id 0.
  GC_RICHANGLIBAO_QUERY: ({ type }: ReceivedFields['GC_RICHANGLIBAO_QUERY']) => ({ panelId: pages[type] ?? 0 }),
};

eventPage(LimitDayPanel, { ids: [Panel.DAILY_PACKS], about });
eventPage(LimitWeekPanel, { ids: [Panel.WEEKLY_PACKS], about });
eventPage(LimitMonthPanel, { ids: [Panel.MONTHLY_PACKS], about });
