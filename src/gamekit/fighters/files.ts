import { skeletonFiles } from '../../base/SkeletonResource';
import { SoundManager } from '../../base/SoundManager';
import type { Wanted } from '../../engine/loader';
import type { CombatBufferConfigInfo, CombatSkillConfigInfo } from '../../net/records';
import { getBJEffect, hasCloseUp } from './hits';

/** Without the colour matrix that a body may have behind a "|". */
const idOf = (body: string | number) => String(body).split('|')[0];

export const heroFiles = (bodies: readonly (string | number)[]) =>
  [...new Set(bodies.map(idOf))].filter(Boolean).flatMap((id) => skeletonFiles(`res/spine/hero/${id}`));

/** Numbers, bars, and the signs of what works on somebody: each must be there in its moment. */
export const barFiles = (units: readonly { camp: number }[]) => [
  ...['res/image/com/battle/firstBattle.atlas', 'res/image/com/buff.atlas'],
  ...new Set(units.map(({ camp }) => `common/ck_zhenrong${camp}.png`)),
];

/** A hero as he is seen when he casts his great skill. */
export const closeUpPicture = (body: string) => `battleSkillHero/${idOf(body)}.png`;

const effectTexts = (skill: CombatSkillConfigInfo, isCritical: boolean) => [
  ...(['readyEffect', 'hitEffect', 'flyEffect'] as const).map((look) => getBJEffect(skill, look, isCritical)),
  ...getBJEffect(skill, 'attackEffect', isCritical).split(','),
  ...[skill.largeEffect, skill.fireEffect].flatMap((text) => text.split(';').map((entry) => entry.split(',')[0])),
];

const CLOSE_UP = ['Skill_B', 'Skill_F'];

const shownBy = (skill: CombatSkillConfigInfo, isCritical: boolean) =>
  effectTexts(skill, isCritical).flatMap((text) => text.split(';'));
/** Of effects by their names. */
export const filesOf = (effects: readonly string[]) =>
  [...new Set(effects)].filter(Boolean).flatMap((name) => skeletonFiles(`res/spine/skill/${name}`));

/** All that these skills may show. */
export const effectFiles = (skills: readonly CombatSkillConfigInfo[]) =>
  filesOf([...CLOSE_UP, ...skills.flatMap((skill) => [...shownBy(skill, false), ...shownBy(skill, true)])]);

export const soundFiles = (sounds: readonly (number | string)[]) =>
  sounds.filter(Boolean).map((sound) => SoundManager.fileOf(`skill/${sound}`));

/** What can be seen and heard when a hero with that body, or a beast, uses a skill in that way. */
export const skillFiles = (skill: CombatSkillConfigInfo, body: string, isCritical: boolean): (string | Wanted)[] => [
  ...(body && hasCloseUp(skill, getBJEffect(skill, 'attackAction', isCritical))
    ? [closeUpPicture(body), ...filesOf(CLOSE_UP)]
    : []),
  ...filesOf(shownBy(skill, isCritical)),
  ...soundFiles([skill.fireVoice, skill.fireSound, skill.flySound, ...skill.hitSound]),
];

/** These are shown without an effect. */
const bare = ['shihua', 'beierlanlinghun'];

/** What can be seen and heard while a buffer works on somebody. */
export function buffFiles(buffer: CombatBufferConfigInfo): (string | Wanted)[] {
  const { cmd, keepEffect, hitEffect, validateEffect, dieEffect, hitSound } = buffer;
  const onRole = [hitEffect.split(',')[0], validateEffect.split(',')[0], cmd === 'revive' ? '' : keepEffect];
  const onField = cmd === 'revive' ? [keepEffect, dieEffect] : [];
  return [
    ...onRole.filter((name) => name && !bare.includes(name)).flatMap((name) => skeletonFiles(`res/spine/${name}`)),
    ...filesOf(onField),
    ...soundFiles([hitSound]),
  ];
}
