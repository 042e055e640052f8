import { skillUp } from '../../../gamekit/kit';

export const HeroTalentUpScene = skillUp('heroSystem/HeroTalentUp', '天赋升级', {
  more: '查看',
  full: '恭喜！已达到满级！',
});
