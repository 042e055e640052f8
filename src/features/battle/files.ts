import { skeletonFiles } from '../../base/SkeletonResource';
import type { Wanted } from '../../engine/loader';
import type { CombatSkillConfigInfo } from '../../net/records';

/** Without the colour matrix that a body may have behind a "|". */
const idsOf = (bodies: readonly (string | number)[]) =>
  [...new Set(bodies.map((body) => String(body).split('|')[0]))].filter(Boolean);

export const heroFiles = (bodies: readonly (string | number)[]) =>
  idsOf(bodies).flatMap((id) => skeletonFiles(`res/spine/hero/${id}`));

/** The signs of all that can work on a fighter. */
export const stateSigns: Wanted = { url: 'res/image/com/buff.atlas' };

/** A hero as he is seen when he casts his great skill. */
export const closeUpPicture = (body: string) => `res/image/com/battleSkillHero/${body}.png`;
export const closeUpPictures = (bodies: readonly string[]) => idsOf(bodies).map(closeUpPicture);

const effectTexts = (skill: CombatSkillConfigInfo) => [
  ...[skill.readyEffect, skill.hitEffect, skill.flyEffect, skill.readyEffectBJ, skill.hitEffectBJ, skill.flyEffectBJ],
  ...[...skill.attackEffect.split(','), ...skill.attackEffectBJ.split(',')],
  ...[skill.largeEffect, skill.fireEffect].flatMap((text) => text.split(';').map((entry) => entry.split(',')[0])),
];

const CLOSE_UP = ['Skill_B', 'Skill_F'];

/** All that these skills show. */
export const effectFiles = (skills: readonly CombatSkillConfigInfo[]) =>
  [...new Set([...CLOSE_UP, ...skills.flatMap(effectTexts).flatMap((text) => text.split(';'))])]
    .filter(Boolean)
    .flatMap((name) => skeletonFiles(`res/spine/skill/${name}`));
