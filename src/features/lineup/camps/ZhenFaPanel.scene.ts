import { scene } from '../../../gamekit/kit';
import { bonusBoard } from './bonusBoard';

export const ZhenFaPanelScene = scene(
  'zhengzhan/ZhenFaPanel',
  bonusBoard('（必须上满6个英雄才生效）', '队伍中同阵营英雄数量的加成'),
);
