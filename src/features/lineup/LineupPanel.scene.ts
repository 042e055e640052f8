import { lineupScene } from '../../gamekit/lineup/lineupScene';

export const LineupPanelScene = lineupScene('zhengzhan/ZZTeamShapePanel');
