import { heroes } from '../../art/people';
import { empowermentIcons } from './empowerments';

/** One that a hero uses, and three that always work. */
const skillsOf = (id: number) => [id, id + 1, id + 2, id + 3];

export const files = [...heroes.flatMap(({ body }) => skillsOf(body)), ...empowermentIcons].map(
  (id) => `res/image/com/skill/${id}.png`,
);
