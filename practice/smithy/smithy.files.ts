import { soulSkills } from '../heroes/refining';

export const files = soulSkills.map(({ icon }) => `skill/${icon}.png`);
