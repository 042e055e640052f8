import { beastNames } from '../items/beasts';
import { skillIcons } from './beasts';

export const files = [
  ...Object.keys(beastNames).map((body) => `res/image/com/equipment/${body}.png`),
  ...skillIcons.map((icon) => `res/image/com/skill/${icon}.png`),
];
