import { recordsScene } from '../recordsScene';

export const QunYingRecordPanelScene = recordsScene('jingji/qunying/QunYingRecordPanel');
