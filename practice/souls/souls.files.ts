import { icons } from './souls';

export const files = icons.map((icon) => `res/image/com/skill/${icon}.png`);
