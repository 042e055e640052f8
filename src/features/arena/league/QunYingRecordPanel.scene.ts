import { recordsScene } from '../../../gamekit/contests/recordsScene';

export const QunYingRecordPanelScene = recordsScene('jingji/qunying/QunYingRecordPanel');
