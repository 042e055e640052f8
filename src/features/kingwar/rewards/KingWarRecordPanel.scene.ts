/*
 * Uses the common layout for records under this panel's own name.
 */
import { recordsScene } from '../../../gamekit/contests/recordsScene';

export const KingWarRecordPanelScene = recordsScene('jingji/kingWar/KingWarRecordPanel');
