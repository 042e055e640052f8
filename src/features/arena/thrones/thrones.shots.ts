import { set, TheStarsThroneInfo } from '../../../uikit/panel';
import { opened, shots } from '../../../uikit/shots';
import { KingDetailPanel } from './KingDetailPanel';
import { KingJJPanel } from './KingJJPanel';
import { KingRecordPanel } from './KingRecordPanel';

const throne = set(new TheStarsThroneInfo(), { id: 2, vestId: 'throne2' });

shots({
  thrones: () => opened(KingJJPanel.instance, (hall) => hall.open(), 600),
  throne: () => opened(KingDetailPanel.instance, (dialog) => dialog.show(throne), 600),
  throneRecords: () => opened(KingRecordPanel.instance, (dialog) => dialog.show('throne2'), 600),
});
