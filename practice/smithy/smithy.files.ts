import { soulSkills } from '../heroes/refining';

export const files = soulSkills.map(({ icon }) => `res/image/com/skill/${icon}.png`);
