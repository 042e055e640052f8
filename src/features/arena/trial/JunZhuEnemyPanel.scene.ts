import { rivalsScene } from '../duels/rivalsScene';

export const JunZhuEnemyPanelScene = rivalsScene('jingji/junzhu/JunZhuEnemyPanel', 3);
