import { recordsScene } from '../recordsScene';

export const JunZhuRecordPanelScene = recordsScene('jingji/junzhu/JunZhuRecordPanel');
