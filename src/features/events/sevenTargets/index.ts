import { eventPanel } from '../../../gamekit/events/eventPages';
import { Panel } from '../../../uikit/panel';
import { SeventargetPanel } from './SeventargetPanel';

eventPanel(SeventargetPanel, {
  ids: [Panel.SEVEN_DAY_TARGETS],
  /** They name their day themselves. */
  results: ['GC_SEVENDAYTARGET_QUERY', 'GC_SEVENDAYTARGET_DAY_QUERY', 'GC_SEVENDAYTARGET_JIFEN_GET'],
});
