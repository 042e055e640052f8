import { Panel, panels, receive, receiver } from '../../../uikit/panel';
import { KingDetailPanel } from './KingDetailPanel';
import { KingJJPanel } from './KingJJPanel';
import { KingRecordPanel } from './KingRecordPanel';

panels({
  [Panel.THRONES]: () => KingJJPanel.instance,
  [Panel.THRONE_RECORDS]: () => KingRecordPanel.instance,
});
receive({
  ...receiver(() => KingJJPanel.instance, 'GC_THE_STARS_QUERY'),
  ...receiver(() => KingDetailPanel.instance, 'GC_THE_STARS_THRONE_QUERY'),
  ...receiver(() => KingRecordPanel.instance, 'GC_THE_STARS_RECORD_QUERY'),
});
