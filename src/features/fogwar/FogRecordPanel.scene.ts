import { recordsScene } from '../../gamekit/contests/recordsScene';

export const FogRecordPanelScene = recordsScene('fog/FogRecordPanel');
