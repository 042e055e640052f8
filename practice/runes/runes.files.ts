import { skills, supreme } from './skills';

export const files = [...skills, ...supreme].map(({ skillIcon }) => `skill/${skillIcon}.png`);
