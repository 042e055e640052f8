import { skillUp } from '../../../gamekit/kit';

export const TacticsUpPanelScene = skillUp('heroSystem/tactics/TacticsUpPanel', '战法升级', {
  more: '遗忘',
  full: '恭喜！战法已达到满级！',
});
