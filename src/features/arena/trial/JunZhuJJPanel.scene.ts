import { duelsScene } from '../duels/duelsScene';

export const JunZhuJJPanelScene = duelsScene('jingji/junzhu/JunZhuJJPanel', 'jingji/bg_junzhu.jpg', '君主试炼');
