import { opponentsScene } from '../opponentsScene';

export const JunZhuEnemyPanelScene = opponentsScene('jingji/junzhu/JunZhuEnemyPanel', 3);
