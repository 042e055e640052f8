import { dialog, inset, ranking, scene } from '../../../gamekit/kit';

export const JunZhuRankPanelScene = scene(
  'jingji/junzhu/JunZhuRankPanel',
  dialog('上次排名', 680, 980, inset(30, 70, 620, 864), ranking('ranks', 596, { x: 42, y: 82, height: 840 })),
);
