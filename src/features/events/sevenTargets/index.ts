/*
 * Registers the panel of the seven day targets with the three answers that it handles by methods
 * of the same names.
 */
import { eventPanel, Panel } from '../../../gamekit/events/page';
import { SeventargetPanel } from './SeventargetPanel';

eventPanel(SeventargetPanel, {
  ids: [Panel.SEVEN_DAY_TARGETS],
  /** They name their day themselves. */
  results: ['GC_SEVENDAYTARGET_QUERY', 'GC_SEVENDAYTARGET_DAY_QUERY', 'GC_SEVENDAYTARGET_JIFEN_GET'],
});
