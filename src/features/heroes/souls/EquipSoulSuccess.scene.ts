import { skillTriumph } from '../../../gamekit/kit';

export const EquipSoulSuccessScene = skillTriumph('heroSystem/EquipSoulSuccess', '技能提升');
