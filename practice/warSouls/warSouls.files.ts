import { icons } from './warSouls';

export const files = icons.map((icon) => `skill/${icon}.png`);
