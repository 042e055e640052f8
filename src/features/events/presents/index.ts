import { eventPanel, Panel } from '../../../gamekit/events/page';
import { MergePresentPanel } from './MergePresentPanel';
import { SevenPresent2Panel } from './SevenPresent2Panel';
import { SevenPresentPanel } from './SevenPresentPanel';

eventPanel(SevenPresentPanel, {
  ids: [Panel.LOGIN_GIFTS, Panel.LOGIN_GIFTS_62],
  results: ['GC_PRESENT_SEVENDAY_LOGIN_GIFT'],
});
eventPanel(SevenPresent2Panel, { ids: [Panel.DAY_GIFTS], results: ['GC_SEVENDAYGIFT_UPDATE'] });
eventPanel(MergePresentPanel, {
  ids: [Panel.MERGE_PRESENTS, Panel.MERGE_LOGIN_GIFTS, Panel.MERGE_DAY_GIFTS],
  about: {
    GC_MERGE_SEVENDAY_LOGIN_QUERY: () => ({ panelId: Panel.MERGE_LOGIN_GIFTS }),
    GC_MERGE_SEVENDAYGIFT_QUERY: () => ({ panelId: Panel.MERGE_DAY_GIFTS }),
  },
  results: ['GC_MERGE_SEVENDAY_LOGIN_GIFT'],
});
