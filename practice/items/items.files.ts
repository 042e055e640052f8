import { itemPicture } from '../../src/uikit/pictures';
import { catalogue } from './catalogue';
import { curios } from './hall';

const all = [...catalogue.values()];
const runeSkills = all.flatMap(({ fuwen = [] }) => fuwen.flatMap(({ skills = [] }) => skills));

export const files = [
  ...all.map(({ icon = 0 }) => itemPicture(icon)),
  ...curios.map(({ icon }) => `qiwu/${icon}.png`),
  ...runeSkills.map(({ skillIcon }) => `skill/${skillIcon}.png`),
];
