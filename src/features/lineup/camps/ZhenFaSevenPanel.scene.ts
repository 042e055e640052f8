import { scene } from '../../../gamekit/kit';
import { bonusBoard } from './bonusBoard';

export const ZhenFaSevenPanelScene = scene(
  'zhengzhan/ZhenFaSevenPanel',
  bonusBoard('（必须上满6个武将才生效）', '队伍中同阵营武将数量的加成'),
);
