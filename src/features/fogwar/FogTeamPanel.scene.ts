import { lineupScene } from '../../gamekit/lineup/lineupScene';

export const FogTeamPanelScene = lineupScene('fog/FogTeamPanel');
