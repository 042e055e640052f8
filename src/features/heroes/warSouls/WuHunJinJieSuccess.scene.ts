import { skillTriumph } from '../../../gamekit/kit';

export const WuHunJinJieSuccessScene = skillTriumph('heroSystem/wuhun/WuHunJinJieSuccess', '命星圆满');
