import { scene } from '../../uikit/kit';
import { skillGrid1 } from '../cells/parts';
import { skillTip } from './skillTips';

export const Skill1TipPanelScene = scene(
  'tip/Skill1TipPanel',
  skillTip(skillGrid1({ name: 'grid', x: 40, y: 42, isTip: false })),
);
