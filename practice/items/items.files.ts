import { itemPicture } from '../../src/uikit/pictures';
import { catalogue } from './catalogue';

const all = [...catalogue.values()];
const runeSkills = all.flatMap(({ fuwen = [] }) => fuwen.flatMap(({ skills = [] }) => skills));

export const files = [
  ...all.map(({ icon = 0 }) => itemPicture(icon)),
  ...runeSkills.map(({ skillIcon }) => `res/image/com/skill/${skillIcon}.png`),
];
