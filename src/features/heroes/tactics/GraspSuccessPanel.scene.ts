import { skillTriumph } from '../../../gamekit/kit';

export const GraspSuccessPanelScene = skillTriumph('heroSystem/tactics/GraspSuccessPanel', '领悟成功');
