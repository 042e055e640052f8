import { Panel, panel, receive } from '../../../uikit/panel';
import { KingDetailPanel } from './KingDetailPanel';
import { KingJJPanel } from './KingJJPanel';
import { KingRecordPanel } from './KingRecordPanel';

panel(KingJJPanel, { [Panel.THRONES]: (hall) => hall.open() });
panel(KingRecordPanel, { [Panel.THRONE_RECORDS]: (dialog) => dialog.open() });
receive(KingDetailPanel);
