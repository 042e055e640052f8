import { eventPage } from '../../../gamekit/events/eventPages';
import { Panel, type ReceivedFields } from '../../../uikit/panel';
import { LimitDayPanel, LimitMonthPanel, LimitWeekPanel } from './limitPacks';

/** By the type of the packs. */
const pages = [undefined, Panel.DAILY_PACKS, Panel.WEEKLY_PACKS, Panel.MONTHLY_PACKS];
const panelOf = ({ type }: ReceivedFields['GC_RICHANGLIBAO_QUERY']) => pages[type] ?? 0;
const home = Panel.WELFARE;

eventPage(() => LimitDayPanel.instance, {
  ids: [Panel.DAILY_PACKS],
  answers: ['GC_RICHANGLIBAO_QUERY'],
  panelOf,
  home,
});
eventPage(() => LimitWeekPanel.instance, {
  ids: [Panel.WEEKLY_PACKS],
  answers: ['GC_RICHANGLIBAO_QUERY'],
  panelOf,
  home,
});
eventPage(() => LimitMonthPanel.instance, {
  ids: [Panel.MONTHLY_PACKS],
  answers: ['GC_RICHANGLIBAO_QUERY'],
  panelOf,
  home,
});
