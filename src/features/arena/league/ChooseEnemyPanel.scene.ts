import { rivalsScene } from '../duels/rivalsScene';

export const ChooseEnemyPanelScene = rivalsScene('jingji/qunying/ChooseEnemyPanel', 5);
