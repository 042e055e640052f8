import { heroes } from '../../art/people';

/** One that a hero uses, and two that always work. */
const skillsOf = (id: number) => [id, id + 1, id + 2];

export const files = heroes.flatMap(({ body }) => skillsOf(body).map((id) => `res/image/com/skill/${id}.png`));
