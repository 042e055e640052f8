import { beastNames } from '../items/beasts';
import { skillIcons } from './beasts';

export const files = [
  ...Object.keys(beastNames).map((body) => `equipment/${body}.png`),
  ...skillIcons.map((icon) => `skill/${icon}.png`),
];
