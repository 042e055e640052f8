import { skills } from './skills';

export const files = skills.map(({ skillIcon }) => `res/image/com/skill/${skillIcon}.png`);
