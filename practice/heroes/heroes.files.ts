import { heroes } from '../../art/people';
import { empowermentIcons } from './empowerments';

/** One that a hero uses, and three that always work. */
const skillsOf = (id: number) => [id, id + 1, id + 2, id + 3];
/** Stands for any hero where one is asked for. */
const anybody = 'head/801005.png';

export const files = [
  anybody,
  ...[...heroes.flatMap(({ body }) => skillsOf(body)), ...empowermentIcons].map((id) => `skill/${id}.png`),
];
