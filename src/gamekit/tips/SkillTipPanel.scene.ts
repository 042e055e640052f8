import { scene } from '../../uikit/kit';
import { skillGrid } from '../cells/parts';
import { skillTip } from './skillTips';

export const SkillTipPanelScene = scene(
  'tip/SkillTipPanel',
  skillTip(skillGrid({ name: 'grid', x: 40, y: 42, isTip: false })),
);
