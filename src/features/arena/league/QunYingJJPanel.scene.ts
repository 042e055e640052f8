import { duelsScene } from '../duels/duelsScene';

export const QunYingJJPanelScene = duelsScene('jingji/qunying/QunYingJJPanel', 'jingji/bg_jingjichang.jpg', '群英联赛');
