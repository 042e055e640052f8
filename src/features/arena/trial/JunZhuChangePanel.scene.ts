import { button, teamLine } from '../../../gamekit/kit';
import { orderScene } from '../orderScene';

export const JunZhuChangePanelScene = orderScene('jingji/junzhu/JunZhuChangePanel', '防守阵容', teamLine, (y) => [
  button({ name: 'btnAllChange', label: '编辑队伍', tone: 'blue', y }),
  button({ name: 'btnComfire', label: '确定', y }),
]);
