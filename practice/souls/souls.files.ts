import { icons } from './souls';

export const files = icons.map((icon) => `skill/${icon}.png`);
