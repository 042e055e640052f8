import { duelsScene } from '../duels/duelsScene';

export const QunYingJJPanelScene = duelsScene(
  'jingji/qunying/QunYingJJPanel',
  'res/image/com/jingji/bg_jingjichang.jpg',
  '群英联赛',
);
