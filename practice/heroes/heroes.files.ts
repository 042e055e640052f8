import { heroes } from '../../art/people';
import { greatSkillOf } from '../fight/skills';
import { empowermentIcons } from './empowerments';
import { learned } from './heroes';

const icons = [
  ...heroes.map((hero) => greatSkillOf(hero, 1).icon),
  ...learned.map(({ icon }) => icon),
  ...empowermentIcons,
];
/** Stands for any hero where one is asked for. */
const anybody = 'head/801005.png';

export const files = [anybody, ...[...new Set(icons)].map((id) => `skill/${id}.png`)];
