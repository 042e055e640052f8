import { opponentsScene } from '../opponentsScene';

export const ChooseEnemyPanelScene = opponentsScene('jingji/qunying/ChooseEnemyPanel', 5);
