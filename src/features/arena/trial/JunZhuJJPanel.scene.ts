import { duelsScene } from '../duels/duelsScene';

export const JunZhuJJPanelScene = duelsScene(
  'jingji/junzhu/JunZhuJJPanel',
  'res/image/com/jingji/bg_junzhu.jpg',
  '君主试炼',
);
