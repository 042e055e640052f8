import type { Wanted } from '../../engine/loader';
import type { CombatSkillConfigInfo } from '../../net/records';

/** A skeleton and the sheet with its parts. */
const skeleton = (path: string): Wanted[] => [
  { url: `res/spine/${path}.sk`, type: 'bytes' },
  { url: `res/spine/${path}.png` },
];

/** Bodies may have a colour matrix behind a "|". */
export const heroFiles = (bodies: readonly (string | number)[]): Wanted[] =>
  [...new Set(bodies.map((body) => String(body).split('|')[0]))]
    .filter(Boolean)
    .flatMap((id) => skeleton(`hero/${id}`));

const effectTexts = (skill: CombatSkillConfigInfo) => [
  ...[skill.readyEffect, skill.hitEffect, skill.flyEffect, skill.readyEffectBJ, skill.hitEffectBJ, skill.flyEffectBJ],
  ...[...skill.attackEffect.split(','), ...skill.attackEffectBJ.split(',')],
  ...[skill.largeEffect, skill.fireEffect].flatMap((text) => text.split(';').map((entry) => entry.split(',')[0])),
];

/** All that these skills show. */
export const effectFiles = (skills: readonly CombatSkillConfigInfo[]): Wanted[] =>
  [...new Set(skills.flatMap(effectTexts).flatMap((text) => text.split(';')))]
    .filter(Boolean)
    .flatMap((name) => skeleton(`skill/${name}`));
