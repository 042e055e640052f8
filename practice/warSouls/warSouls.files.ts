import { icons } from './warSouls';

export const files = icons.map((icon) => `res/image/com/skill/${icon}.png`);
