import { recordsScene } from '../../../gamekit/contests/recordsScene';

export const JunZhuRecordPanelScene = recordsScene('jingji/junzhu/JunZhuRecordPanel');
