import { skills, supreme } from './skills';

export const files = [...skills, ...supreme].map(({ skillIcon }) => `res/image/com/skill/${skillIcon}.png`);
